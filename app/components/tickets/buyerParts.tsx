import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import type { Buyer, TicketsStore } from '@/stores';
import { Colors, Fonts } from '@/theme';

import { Checkbox } from '../forms/choices';
import { PhoneInputField } from '../forms/phoneFields';
import { TextInputBlock } from '../forms/TextInputBlock';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { OrderSection } from './orderParts';

/** A member's details are the account's; only a guest types them here. */
export const ContactFields = observer(function ContactFields({ buyer }: { buyer: Buyer }) {
  const { name, email, phone } = buyer.contact;
  const editable = buyer.kind !== 'member';
  const entry = { editable, inputStyle: !editable && styles.fixed };
  return (
    <OrderSection title={t('reservation.personal')}>
      <View>
        <TextInputBlock
          {...entry}
          label={t('reservation.name')}
          autoCapitalize="words"
          inputProps={{ value: name, autoComplete: 'name' }}
          onChangeText={(text) => buyer.editContact({ name: text })}
        />
        <TextInputBlock
          {...entry}
          label={t('first.email_label')}
          keyboardType="email-address"
          inputProps={{ value: email, autoComplete: 'email', autoCorrect: false }}
          onChangeText={(text) => buyer.editContact({ email: text })}
        />
        <PhoneInputField
          input={phone}
          label={{ color: 'royal' }}
          disabled={!editable}
          onChangePhoneNumber={(text) => buyer.editContact({ phone: text })}
          onSelectCountry={() => buyer.editContact({ phone: '' })}
        />
      </View>
    </OrderSection>
  );
});

type TermsProps = { buyer: Buyer } & (
  { cart: Pick<TicketsStore, 'hasTerms' | 'hasTavoTourItems'> } | { terms: string }
);

/** For a cart's terms, if it has any, or for the given ones. */
export const TermsRow = observer(function TermsRow(props: TermsProps) {
  const nav = useNav();
  const { state } = props.buyer;
  const terms = 'cart' in props ? props.cart.hasTerms : props.terms;
  if (terms === false) return null;

  const type = 'cart' in props ? (props.cart.hasTavoTourItems ? 'tavo' : 'rayna') : undefined;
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
