/*
 * Provides the buyer's part of an order form: the contact inputs and the row for agreeing to the
 * terms. The inputs themselves hold no state; they show the contact they are given and report each
 * edit as a partial change. A thin observer ties them to a buyer, whose state also keeps the
 * agreement, so both parts share one source.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import type { ContactDetails } from '@/rules/booking/order';
import { useNav } from '@/services/navigation';
import type { Buyer, TicketsStore } from '@/stores';
import { Colors, Fonts } from '@/theme';

import { Checkbox } from '../forms/choices';
import { PhoneInputField } from '../forms/phoneFields';
import { TextInputBlock } from '../forms/TextInputBlock';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { OrderSection } from './orderParts';

type InputsProps = {
  contact: ContactDetails;
  /**
   * Receives only the field that changed, such as a new email, so the receiver must merge it into
   * the rest.
   */
  onChange: (details: Partial<ContactDetails>) => void;
  onSelectCountry: (code: string) => void;
  /** The phone's country to start with. */
  country?: string;
  /**
   * Asked per field. A field it refuses is shown but cannot be edited.
   */
  mayType?: (field: keyof ContactDetails) => boolean;
};

/**
 * Without mayType every field can be edited.
 */
export function ContactInputs({ contact, onChange, onSelectCountry, country, mayType = () => true }: InputsProps) {
  const { name, email, phone } = contact;
  return (
    <OrderSection title={t('reservation.personal')}>
      <View>
        <TextInputBlock
          editable={mayType('name')}
          label={t('reservation.name')}
          autoCapitalize="words"
          inputProps={{ value: name, autoComplete: 'name', autoCorrect: false }}
          onChangeText={(text) => onChange({ name: text })}
        />
        <TextInputBlock
          editable={mayType('email')}
          label={t('first.email_label')}
          keyboardType="email-address"
          inputProps={{ value: email, autoComplete: 'email', autoCorrect: false }}
          onChangeText={(text) => onChange({ email: text })}
        />
        <PhoneInputField
          input={phone}
          country_code={country}
          label={{ color: 'royal' }}
          disabled={!mayType('phone')}
          onChangePhoneNumber={(text) => onChange({ phone: text })}
          onSelectCountry={onSelectCountry}
        />
      </View>
    </OrderSection>
  );
}

/**
 * Reads the contact during render, so edits redraw the inputs. Picking another country empties the
 * phone number, and the country's code is not used here. The methods are wrapped in arrow
 * functions, which keeps them called on the buyer.
 */
export const ContactFields = observer(function ContactFields({ buyer }: { buyer: Buyer }) {
  return (
    <ContactInputs
      contact={buyer.contact}
      mayType={(field) => buyer.mayType(field)}
      onChange={(details) => buyer.editContact(details)}
      onSelectCountry={() => buyer.editContact({ phone: '' })}
    />
  );
});

/**
 * Either a cart or the terms themselves. The code tells them apart by the presence of the cart
 * key, so a caller with given terms must leave that key out altogether.
 */
type TermsProps = { buyer: Buyer } & (
  { cart: Pick<TicketsStore, 'hasTerms' | 'hasTavoTourItems'> } | { terms: string }
);

/** For a cart's terms, if it has any, or for the given ones. */
export const TermsRow = observer(function TermsRow(props: TermsProps) {
  const nav = useNav();
  const { state } = props.buyer;
  // For a cart this is its hasTerms value, which is also what the terms screen receives.
  const terms = 'cart' in props ? props.cart.hasTerms : props.terms;
  // Only exactly false hides the row; another falsy value would still show it.
  if (terms === false) return null;

  // Tells the terms screen which kind of cart it is about. A cart with any tour items of the
  // "tavo" kind counts as that, every other cart as "rayna", and given terms carry no type.
  const type = 'cart' in props ? (props.cart.hasTavoTourItems ? 'tavo' : 'rayna') : undefined;
  // The checkbox flips the agreement in the buyer's state, while the link beside it only opens the
  // terms and leaves the agreement alone. The checkbox's spoken label joins both texts, since its
  // visible one ends before the link.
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
  terms: { flexDirection: 'row', gap: 4, marginTop: -6, marginBottom: 4 },
  small: { fontSize: Fonts.s },
  link: { justifyContent: 'center' },
  linkText: { color: Colors.positivedarker, textDecorationLine: 'underline' },
});
