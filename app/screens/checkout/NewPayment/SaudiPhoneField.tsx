/*
 * Wraps the phone input, with its country fixed to Saudi Arabia, between a label and an error
 * text. The parent owns the number: it comes in as `phone` and goes back through `setPhone`.
 */
import { StyleSheet, View } from 'react-native';

import { Fonts, Label, PhoneInputField } from '@/components';
import { t } from '@/i18n';
import { isSaudiPhone } from '@/rules/payment/loyalty';

import { FieldError } from '../shared/Field';

/**
 * Also the props of forms that pass the parent's number on to this field.
 */
export type PhoneProps = { phone: string; setPhone: (phone: string) => void };

/** The number stays empty or starts with "+966": a change that would take the code away is ignored. */
export function SaudiPhoneField({ phone, setPhone, error }: PhoneProps & { error?: string | null }) {
  return (
    <View>
      <Label text={`${t('newPayment.phoneLabel')}:`} style={styles.label} />
      <PhoneInputField
        hideLabel
        disableSelectCountry
        country_code="sa"
        aria-label={t('newPayment.phoneLabel')}
        input={phone}
        onChangePhoneNumber={(typed) => isSaudiPhone(typed) && setPhone(typed)}
        style={styles.field}
      />
      <FieldError text={error} />
    </View>
  );
}

const styles = StyleSheet.create({ label: { fontSize: Fonts.s }, field: { marginBottom: 0 } });
