/*
 * The buyer's part of the ticket screen: the contact fields and the consent to terms. Both
 * components get the whole `Order` and keep nothing themselves. Fields show `order.contact` and
 * send edits to `order.editContact`, which makes the getter yield the new text and the observer
 * redraw. The consent lives in `order.state`, where the check before payment reads it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Checkbox, Colors, Fonts, PhoneInputField, Text, TextInputBlock, Touchable } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';

import { look } from './look';
import type { Order } from './Order';

/** A member's details are the account's; only a guest types them here. */
export const PersonalDetails = observer(function PersonalDetails({ order }: { order: Order }) {
  const { name, email, phone } = order.contact;
  // `!!` turns a missing flag into false, so the fields are locked unless the account is marked as
  // a guest's.
  const editable = !!UserStore.account.is_guest;
  // Shared by the name and email inputs. The phone field takes `disabled` instead, and picking
  // another country there empties the number, as the old one belonged to the previous country.
  const entry = { editable, inputStyle: !editable && styles.fixed };
  return (
    <View style={look.section}>
      <Text role="heading" style={look.title}>
        {t('reservation.personal')}
      </Text>
      <View>
        <TextInputBlock
          {...entry}
          label={t('reservation.name')}
          autoCapitalize="words"
          inputProps={{ value: name, autoComplete: 'name' }}
          onChangeText={(text) => order.editContact({ name: text })}
        />
        <TextInputBlock
          {...entry}
          label={t('first.email_label')}
          keyboardType="email-address"
          inputProps={{ value: email, autoComplete: 'email', autoCorrect: false }}
          onChangeText={(text) => order.editContact({ email: text })}
        />
        <PhoneInputField
          input={phone}
          label={{ color: 'royal' }}
          disabled={!editable}
          onChangePhoneNumber={(text) => order.editContact({ phone: text })}
          onSelectCountry={() => order.editContact({ phone: '' })}
        />
      </View>
    </View>
  );
});

export const Terms = observer(function Terms({ order: { cart, state } }: { order: Order }) {
  const nav = useNav();
  // Doubles as condition and content: the same value is passed on to the terms screen. Without
  // terms nothing is drawn, and the order doesn't ask for consent either.
  const terms = cart.hasTerms;
  if (!terms) return null;

  // One tour item of the `tavo` kind is enough to choose that type for the whole cart.
  const type = cart.hasTavoTourItems ? 'tavo' : 'rayna';
  return (
    <View style={styles.terms}>
      <Checkbox
        label={t('rayna.terms_agree').trim()}
        aria-label={t('rayna.terms_agree') + t('rayna.terms_and_conditions')}
        labelBefore={false}
        checked={state.agreesToTerms}
        checkedCallback={() => state.set({ agreesToTerms: !state.agreesToTerms })}
        styles={{ labelStyle: styles.small }}
      />
      <Touchable
        role="link"
        onPress={() => nav.open('ModalNavigator', { screen: 'RaynaTerms', params: { terms, type } })}
        style={styles.link}
      >
        <Text style={[styles.small, styles.linkText]}>{t('rayna.terms_and_conditions')}</Text>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  fixed: { backgroundColor: Colors.stable },
  terms: { flexDirection: 'row', gap: 4, marginTop: -6, marginBottom: 4 },
  small: { fontSize: Fonts.s },
  link: { justifyContent: 'center' },
  linkText: { color: Colors.positivedarker, textDecorationLine: 'underline' },
});
