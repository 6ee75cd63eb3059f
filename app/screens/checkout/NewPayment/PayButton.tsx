/*
 * Picks the footer's pay control from the store's state: the Apple Pay button, an ordinary one in
 * the method's colour, or none. Either button calls the same `onPress`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Footer, SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { NewPaymentsStore } from '@/stores';

import { PayByApple } from '../shared/PayByApple';
import { views } from './views';

export const PayButton = observer(function PayButton({ onPress }: { onPress: () => void }) {
  const { method, cardChoice, remainingPrice, stcReservationId, task } = NewPaymentsStore;
  // When the wallet or points cover everything, Apple Pay has nothing left to charge and the
  // ordinary button takes over.
  const byApplePay = method === 'applePay' && remainingPrice > 0;
  const byNewCard = method === 'creditCard' && cardChoice === 'new';
  // A carrier payment that waits for its code is finished by the code step's own button.
  if (stcReservationId !== null && !byApplePay && !byNewCard) return null;
  // While paying, the button shows its spinner; any other running task disables it.
  return (
    <Footer>
      {byApplePay ? (
        <PayByApple onPress={onPress} style={styles.button} />
      ) : (
        <SingleLineButton
          title={t('newTicketCheckout.PayNow')}
          loading={task === 'paying'}
          disabled={task !== null && task !== 'paying'}
          onPress={onPress}
          style={[styles.button, { backgroundColor: views[method].secondaryColor }]}
        />
      )}
    </Footer>
  );
});

const styles = StyleSheet.create({ button: { height: 52, borderRadius: 10 } });
