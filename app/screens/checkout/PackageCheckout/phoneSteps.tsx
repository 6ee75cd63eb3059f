/*
 * Holds the payment steps that start from a phone number, one for Tamara and one for STC. Both
 * give a country and a check to the shared `PhoneStep`, which keeps the number locally and calls
 * `pay({ phone })` once the check finds nothing wrong. STC has a second step: as soon as the store
 * holds an `stcReservationId`, the phone form gives way to the code form, which submits to
 * `checkSTCOtp` instead of `pay`.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, NewPhoneInputField, Text } from '@/components';
import { t } from '@/i18n';
import { stcPhoneProblem, tamaraCountry, tamaraPhoneProblem } from '@/rules/payment/olderForms';
import { NewPaymentsStore, UserStore } from '@/stores';

import { FieldError } from '../shared/Field';
import { OtpBoxes, type OtpBoxesHandle } from '../shared/Otp';
import { look } from './look';
import { PayNow } from './PayNow';
import type { Pay } from './useMissingDetails';

type PhoneProps = {
  /**
   * Fixed for the whole step, since the field is rendered with country selection disabled.
   */
  country: string;
  /** The message for a number that won't do. */
  check: (phone: string) => string | null;
  pay: Pay;
  buttonStyle?: StyleProp<ViewStyle>;
};

function PhoneStep({ country, check, pay, buttonStyle }: PhoneProps) {
  const [phone, setPhone] = useState('');
  const [error, setError] = useState<string | null>(null);

  // An edit removes the old error at once, but the new number is not checked until the next press.
  function change(typed: string) {
    setPhone(typed);
    setError(null);
  }

  function submit() {
    const message = check(phone);
    setError(message);
    if (!message) pay({ phone });
  }

  return (
    <View style={look.form}>
      <NewPhoneInputField
        disableSelectCountry
        country_code={country}
        lableText={t('register.new.step2.phone_label')}
        labelStyle={styles.label}
        value={phone}
        onChangePhoneNumber={change}
        style={styles.phone}
      />
      <FieldError text={error} />
      <PayNow onPress={submit} style={buttonStyle} />
    </View>
  );
}

/**
 * A falsy problem passes straight through `&&`, and `PhoneStep` takes that as permission to pay.
 * `checkStcPhone` relies on the same shortcut.
 */
function checkTamaraPhone(phone: string) {
  const problem = tamaraPhoneProblem(phone);
  return problem && t(`newLoyalty.${problem}`);
}

export const TamaraStep = observer(function TamaraStep({ pay }: { pay: Pay }) {
  return (
    <View style={look.form}>
      <Text style={look.heading}>{t('reservation.TamaraInstallments')}</Text>
      <PhoneStep country={tamaraCountry(UserStore.account.tenant.id)} check={checkTamaraPhone} pay={pay} />
    </View>
  );
});

const STC_MESSAGES = { missingPhone: 'Phone number must not be empty.', invalidNumber: 'Invalid phone number.' };

function checkStcPhone(phone: string) {
  const problem = stcPhoneProblem(phone);
  return problem && STC_MESSAGES[problem];
}

const StcCode = observer(function StcCode() {
  const [code, setCode] = useState('');
  const boxes = useRef<OtpBoxesHandle>(null);

  function submit() {
    // A truthy result means a box took the focus, so the press ends here with the keyboard still
    // up. Only when there is no box to focus is the code sent.
    if (boxes.current?.focusFirstEmpty()) return;
    Keyboard.dismiss();
    void NewPaymentsStore.checkSTCOtp(code);
  }

  return (
    <View style={look.form}>
      <Text style={[look.heading, styles.caption]}>{t('loyalty.FillOTP')}</Text>
      <OtpBoxes ref={boxes} setOtp={setCode} />
      <FieldError text={NewPaymentsStore.stcError?.text} />
      <PayNow onPress={submit} style={styles.carrier} />
    </View>
  );
});

export const StcPayStep = observer(function StcPayStep({ pay }: { pay: Pay }) {
  // Compared with null rather than tested for truthiness, so an id of 0 would still lead to the
  // code form.
  if (NewPaymentsStore.stcReservationId !== null) return <StcCode />;
  return <PhoneStep country="sa" check={checkStcPhone} pay={pay} buttonStyle={styles.carrier} />;
});

const styles = StyleSheet.create({
  phone: { marginBottom: 0 },
  label: { marginBottom: 10 },
  caption: { textAlign: 'center' },
  carrier: { backgroundColor: Colors.stcDefault },
});
