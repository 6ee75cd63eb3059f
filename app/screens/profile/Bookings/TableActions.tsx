/*
 * Shows the action sheet for one reservation: changing it, if it carries an activity, or
 * cancelling it after a confirmation. The parent mounts this to open the sheet, and close is its
 * way to ask for removal.
 */
import { ActionSheet } from '@/components';
import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Reservation } from '@/types/reservation';

export function TableActions({ reservation, close }: { reservation: Reservation; close: () => void }) {
  const nav = useNav();
  const { activity } = reservation;

  function modifyReservation() {
    // The sheet offers this action only with an activity, but the type inside this function still
    // allows none.
    if (activity) nav.open('ActivityFlow', { screen: 'ReserveOut', params: { reservation, activity } });
  }

  function cancelReservation() {
    // Only the second button cancels the booking; the first has no handler, so it changes nothing.
    const buttons = [
      { text: t('shared.cancel'), style: 'cancel' as const },
      { text: t('shared.ok'), onPress: () => void UserStore.cancelBooking(reservation) },
    ];
    alert(t('bookings.cancel_title'), t('bookings.cancel_message'), buttons);
  }

  return (
    <ActionSheet
      visible
      title={t('bookings.what_to_do')}
      actions={[
        ...(activity ? [{ title: t('reservation.actions.modify'), onPress: modifyReservation }] : []),
        { title: t('reservation.actions.cancel'), onPress: cancelReservation, destructive: true },
      ]}
      cancelTitle={t('reservation.actions.cancel_all')}
      close={close}
    />
  );
}
