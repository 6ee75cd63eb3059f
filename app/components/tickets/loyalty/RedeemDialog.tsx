/*
 * Collects what a redemption needs in two steps within one dialog. The first takes a Saudi number
 * and an amount and asks `points` to send a code; the second takes that code and passes the three
 * values to `points.enter`. The typed texts live in this component, whereas the total and the
 * state of the request come from `points`. LoyaltyBlock mounts the dialog while `points.dialog`
 * names its programme, so each opening starts with empty fields.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { exceedsTotal, remainingAfter } from '@/rules/booking/loyalty';
import { tell } from '@/services/tell';
import { Colors, Fonts } from '@/theme';

import { SingleLineButton } from '../../buttons/SingleLineButton';
import { field } from '../../forms/field';
import { Input } from '../../forms/Input';
import { PhoneInputField } from '../../forms/phoneFields';
import { Glyph } from '../../kit/Glyph';
import { Icon } from '../../kit/Icon';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { Dialog } from '../../modals/Dialog';
import { orderLook as look } from '../orderLook';
import { PROGRAMS, type ShownPoints } from './programs';
import { RiyalLine } from './RiyalLine';

/**
 * The keys also set which programmes the dialog accepts: Mobily has no entry, so it can't be
 * passed as `program`.
 */
const TEXTS = { Qitaf: 'loyalty.qitaf', Alrajhi: 'loyalty.alrajhi' } as const;

type Props = { points: ShownPoints };

/** Asks for the number and the amount, then for the code. Nothing is redeemed before the buy button is pressed. */
const RedeemDialog = observer(function RedeemDialog({ points, program }: Props & { program: keyof typeof TEXTS }) {
  // Switches the step without unmounting the dialog, so the phone and the amount are still there
  // when the code is entered or sent again.
  const [asksForCode, setAsksForCode] = useState(false);
  // Takes only numbers that start with +966; any other change is ignored and the last accepted
  // number stays. After +966512345678, typing +971501234567 leaves the first one here.
  const [phone, setPhone] = useState('');
  const [amount, setAmount] = useState('');
  const [otp, setOtp] = useState('');
  const { logo, color } = PROGRAMS[program];
  const { total, isRequestingCode } = points;
  // Serves as the heading and as the accessible name of the step's main input, so the two change
  // together.
  const prompt = t(asksForCode ? 'loyalty.FillOTP' : `${TEXTS[program]}.FillPhone`);
  const amountTitle = t(`${TEXTS[program]}.EnterAmount`);
  const cancel = () => points.cancelDialog();

  // Compares the whole text at each change, so the alert can come while typing: with a total of
  // 99.3, '100' brings it and '40' doesn't. The text is stored in both cases, which keeps the
  // field in step with the keyboard.
  function changeAmount(text: string) {
    if (exceedsTotal(text, total)) tell(t('loyalty.wrong_amount'));
    setAmount(text);
  }

  // Used by the enter button of the first step and by the resend link of the second. The code step
  // opens only after a truthy answer; otherwise the form stays as it was, ready for another try.
  // On a resend the step is already open, so setting it again changes nothing.
  async function requestCode() {
    if (!phone) tell(t('reservation.validation.phone'));
    else if (await points.requestCode(phone)) setAsksForCode(true);
  }

  // An empty code brings an alert and goes no further. Otherwise the amount is handed over as the
  // text that was typed, not as a number.
  function enterCode() {
    if (otp) points.enter({ phone, amount, otp });
    else tell(t('profile.invalid_code'));
  }

  // One button serves both steps, and its handler follows `asksForCode`. It and the resend link
  // are disabled while a code is being requested, so a second tap doesn't ask for another.
  return (
    <Dialog visible onRequestClose={cancel}>
      <Icon icon={logo} style={styles.logo} />
      <Text role="heading" style={[look.title, styles.centred]}>
        {prompt}
      </Text>
      {asksForCode ? (
        <>
          <Input
            aria-label={prompt}
            autoFocus
            keyboardType="number-pad"
            autoComplete="one-time-code"
            value={otp}
            onChangeText={setOtp}
            style={[field.box, styles.centred, styles.code]}
          />
          <Touchable disabled={isRequestingCode} hitSlop={8} onPress={requestCode} style={[look.row, styles.resend]}>
            <Glyph name="rotate-ccw" color={color} />
            <Text style={[styles.link, { color }]}>{t('loyalty.ResentOTP')}</Text>
          </Touchable>
        </>
      ) : (
        <>
          <PhoneInputField
            hideLabel
            disableSelectCountry
            country_code="sa"
            aria-label={prompt}
            input={phone}
            onChangePhoneNumber={(number) => number.startsWith('+966') && setPhone(number)}
            style={styles.phone}
          />
          <View style={look.row}>
            <Text style={look.label}>{amountTitle}</Text>
            <Input
              aria-label={amountTitle}
              keyboardType="number-pad"
              value={amount}
              onChangeText={changeAmount}
              style={[field.box, styles.centred, styles.amount]}
            />
            <Text style={look.value}>{t('loyalty.SAR')}</Text>
          </View>
          <RiyalLine label={t('loyalty.remaining')} amount={remainingAfter(amount, total)} />
        </>
      )}
      <View style={styles.buttons}>
        <SingleLineButton
          title={t('loyalty.cancel')}
          color={color}
          onPress={cancel}
          style={[styles.button, styles.cancel, { borderColor: color }]}
        />
        <SingleLineButton
          title={t('loyalty.enter')}
          loading={isRequestingCode}
          disabled={isRequestingCode}
          onPress={asksForCode ? enterCode : requestCode}
          style={[styles.button, { backgroundColor: color }]}
        />
      </View>
    </Dialog>
  );
});

/**
 * The programme stands after the spread, so nothing in the props can override it.
 */
export const QitafLoyalty = (props: Props) => <RedeemDialog {...props} program="Qitaf" />;

export const AlrajhiLoyalty = (props: Props) => <RedeemDialog {...props} program="Alrajhi" />;

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', height: 80 },
  centred: { textAlign: 'center' },
  phone: { marginBottom: 0 },
  amount: { width: 80 },
  code: { fontSize: Fonts.xl },
  resend: { alignSelf: 'center', minHeight: 32 },
  link: { fontSize: Fonts.m, fontWeight: 'bold', textDecorationLine: 'underline' },
  // Cancel stands on the left in Arabic too.
  buttons: { flexDirection: direction.isRTL ? 'row-reverse' : 'row', gap: 10, marginTop: 4 },
  button: { flex: 1 },
  cancel: { borderWidth: 1, backgroundColor: Colors.light },
});
