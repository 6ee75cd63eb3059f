import { useState } from 'react';

import { useNav } from '@/services/navigation';
import { device } from '@/platform/device';
import { Actions } from '@/services/actions';
import { log } from '@/services/log';
import { DataStore, UserStore } from '@/stores';
import type { Reservation } from '@/types/reservation';

/** The document and the share link of a booking, each with its waiting flag. */
export function useTicketActions({ id }: Reservation, onClose: () => void) {
  const nav = useNav();
  const [isSharing, setSharing] = useState(false);
  const [isDownloading, setDownloading] = useState(false);

  async function shareTicket() {
    setSharing(true);
    const reply = await DataStore.getReservationShareURL(id).catch((failure) => log('Share error:', failure));
    setSharing(false);
    if (reply?.share_url) await Actions.shareReservation(reply.share_url);
  }

  async function downloadPDF() {
    if (device.os === 'ios') {
      const { authentication_token: token, tenant } = UserStore.account;
      nav.open('ActivityFlow', { screen: 'PDFTicket', params: { token, reservID: id, tenantID: tenant.id } });
      return onClose();
    }
    setDownloading(true);
    const opened = await DataStore.openTicketDocument(id);
    setDownloading(false);
    if (opened) onClose();
  }

  return { isSharing, shareTicket, isDownloading, downloadPDF };
}
