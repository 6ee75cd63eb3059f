/*
 * Gives a booking's screen its share and document actions. Both run through their own `useBusy`,
 * so one waiting flag does not light up the other's button.
 */
import { useBusy, useIsAwaited } from '@/components';
import { useNav } from '@/services/navigation';
import { device } from '@/platform/device';
import { Actions } from '@/services/actions';
import { log } from '@/services/log';
import { DataStore, UserStore } from '@/stores';
import type { Reservation } from '@/types/reservation';

/** The document and the share link of a booking, each with its waiting flag. */
export function useTicketActions({ id }: Reservation, onClose: () => void) {
  const nav = useNav();
  const isAwaited = useIsAwaited();
  const [isSharing, whileSharing] = useBusy();
  const [isDownloading, whileDownloading] = useBusy();

  async function shareTicket(onShared?: () => void) {
    // A failure is logged and goes no further, so the caller sees no rejection.
    const reply = await whileSharing(() => DataStore.getReservationShareURL(id)).catch((failure) =>
      log('Share error:', failure),
    );
    // Opens nothing without a link, or when the reply is no longer awaited.
    if (reply?.share_url && isAwaited()) await Actions.shareReservation(reply.share_url, onShared);
  }

  // On iOS a screen of the app shows the document, and `onClose` follows at once. Elsewhere it is
  // called only if the document opened.
  async function downloadPDF() {
    if (device.os === 'ios') {
      const { authentication_token: token, tenant } = UserStore.account;
      nav.open('ActivityFlow', { screen: 'PDFTicket', params: { token, reservID: id, tenantID: tenant.id } });
      return onClose();
    }
    const opened = await whileDownloading(() => DataStore.openTicketDocument(id));
    if (opened) onClose();
  }

  return { isSharing, shareTicket, isDownloading, downloadPDF };
}
