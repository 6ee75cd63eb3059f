import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, Switch, View, type TextInputInstance } from 'react-native';

import { Colors, Fonts, Glyph, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { brandOf, formatCardNumber, formatCvv, formatExpiry, isMistyped, isWholeNumber } from '@/rules/payment/card';
import { NewPaymentsStore } from '@/stores';
import type { CardFields } from '@/types/payment';

import { FieldError, NumberField } from './Field';

export const EMPTY_CARD: CardFields = { number: '', expiry: '', cvv: '' };

type Props = {
  /** The screen holds it, and hands it to `NewPaymentsStore.pay`: a card's number is in no store. */
  card: CardFields;
  onChange: (card: CardFields) => void;
  /** Also in Arabic, where it would stand on the right. */
  expiryOnLeft?: boolean;
};

export const NewCardForm = observer(function NewCardForm({ card, onChange, expiryOnLeft }: Props) {
  const { isCardInvalid, savesCard, loading } = NewPaymentsStore;
  const expiryField = useRef<TextInputInstance>(null);
  const cvvField = useRef<TextInputInstance>(null);
  // A phone that fills in a stored card changes all fields before the next render.
  const latest = useRef(card);
  const brand = brandOf(card.number);

  function change(typed: Partial<CardFields>) {
    const changed = { ...latest.current, ...typed };
    latest.current = changed;
    onChange(changed);
    NewPaymentsStore.noteCardTyped(isMistyped(changed, new Date()));
    if (typed.number && isWholeNumber(typed.number) && !changed.expiry) expiryField.current?.focus();
    if (typed.expiry?.length === 'MM/YY'.length && !changed.cvv) cvvField.current?.focus();
  }

  return (
    <View style={styles.form}>
      <NumberField
        label={t('newPayment.creditCard.cardNumber')}
        placeholder="0000 0000 0000 0000"
        autoComplete="cc-number"
        readOnly={loading}
        value={card.number}
        onChangeText={(text) => change({ number: formatCardNumber(text, latest.current.number) })}
        mark={brand ? <Icon icon={brand} /> : <Glyph name="credit-card" color={Colors.royal} />}
      />
      <View>
        <View style={[styles.row, expiryOnLeft && styles.fromTheLeft]}>
          <NumberField
            ref={expiryField}
            label={t('newPayment.creditCard.expiryDate')}
            placeholder="MM/YY"
            autoComplete="cc-exp"
            readOnly={loading}
            value={card.expiry}
            onChangeText={(text) => change({ expiry: formatExpiry(text, latest.current.expiry) })}
            style={styles.half}
          />
          <NumberField
            ref={cvvField}
            label={t('newPayment.creditCard.CVV')}
            placeholder={t('newPayment.creditCard.CVV')}
            autoComplete="cc-csc"
            secureTextEntry
            readOnly={loading}
            value={card.cvv}
            onChangeText={(text) => change({ cvv: formatCvv(text, latest.current.number) })}
            style={styles.half}
          />
        </View>
        <FieldError text={isCardInvalid ? t('newTicketCheckout.InvalidCard') : null} />
      </View>
      <View style={[styles.row, styles.saving]}>
        <Text style={styles.savingText}>{t('reservation.saveCard.save_description')}</Text>
        <Switch
          accessibilityLabel={t('reservation.saveCard.save_description')}
          trackColor={{ false: Colors.stabledark, true: Colors.positive }}
          thumbColor={Colors.light}
          disabled={loading}
          value={savesCard}
          onValueChange={NewPaymentsStore.setSavesCard}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  form: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  fromTheLeft: { flexDirection: direction.isRTL ? 'row-reverse' : 'row' },
  half: { flex: 1 },
  saving: { alignItems: 'center', minHeight: 36 },
  savingText: { flex: 1, fontSize: Fonts.s, color: Colors.royal },
});
