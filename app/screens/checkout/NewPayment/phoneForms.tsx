/*
 * Holds the phone steps of two payment methods, both built on the same phone field, whose value
 * belongs to the caller. The Tamara form adds the store's refusal as the field's error. The STC
 * form switches from phone to code entry as soon as the store holds a reservation.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Colors, Fonts, Loader, Text } from '@/components';
import { t } from '@/i18n';
import { NewPaymentsStore } from '@/stores';

import { Otp } from '../shared/Otp';
import { SaudiPhoneField, type PhoneProps } from './SaudiPhoneField';

export const TamaraPhoneForm = observer(function TamaraPhoneForm(props: PhoneProps) {
  // The strict comparison matters: before any response the value is undefined, which must not
  // count as a refusal.
  const isRefused = NewPaymentsStore.tamaraResponse?.availability === false;
  return <SaudiPhoneField {...props} error={isRefused ? t('loyalty.unavailable') : null} />;
});

/** The phone, then the code that the carrier sends to it. */
export const StcPayForm = observer(function StcPayForm(props: PhoneProps) {
  // The error stands above both steps, so a failure shows with the phone as well as with the code.
  // A reservation id of exactly null means that the phone step is still on.
  const { stcError, stcReservationId, task } = NewPaymentsStore;
  const phoneStep = task === 'paying' ? <Loader /> : <SaudiPhoneField {...props} />;
  return (
    <>
      {stcError && (
        <Text role="alert" style={styles.error}>
          {stcError.text}
        </Text>
      )}
      {stcReservationId === null ? (
        phoneStep
      ) : (
        <Otp oneInput selectedProgram="Stc" handlePress={NewPaymentsStore.checkSTCOtp} />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  error: {
    padding: 10,
    borderRadius: 5,
    overflow: 'hidden',
    fontSize: Fonts.m,
    color: Colors.light,
    backgroundColor: Colors.assertiveLight2,
  },
});
