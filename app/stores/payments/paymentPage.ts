import { storage } from '@/platform/storage';
import { readReturnAddress } from '@/rules/payment/returnAddress';
import { isKnown, verdictOf } from '@/rules/payment/routing';
import { isRecord } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import { settings } from '@/theme/settings';
import type { PaymentPageEnd, PaymentReference, PaymentStatus } from '@/types/payment';
import type { OwnPageParams } from '@/types/purchase';

import { localState } from '../support/state';
import { user } from '../user/state';
import { keep } from './kept';
import { payments, type Unsettled } from './state';

const serverRoots = [settings.apiUrl, ...(settings.env === 'staging' ? [settings.stagingSiteUrl] : [])];

/** Null when the server can't be asked. */
export async function askPaymentStatus({ reservationID, reservation_type }: PaymentReference) {
  const { authentication_token: token, tenant } = user.account;
  try {
    const referralCode = await storage.get('@Tavo:referrerCode');
    const { data } = await Api.checkPaymentStatus(token, reservationID, referralCode, tenant.id, reservation_type);
    return isRecord(data) ? (data as PaymentStatus) : {};
  } catch (error) {
    log('Payment status error:', error);
    return null;
  }
}

/** The family has paid or given up there, so a status that is still empty no longer means that nothing was tried. */
function noteReturn({ reservationID, reservation_type }: PaymentReference): void {
  const isOwn = ({ reference }: Unsettled) =>
    reference?.reservationID === reservationID && reference?.reservation_type === reservation_type;
  // A later post may have been given the id of a refused one.
  const entry = reservationID != null && payments.unsettled.findLast(isOwn);
  if (!entry) return;
  entry.isConfirmedLater = false;
  void keep();
}

/**
 * The logic of one shown payment page. However many addresses, presses and messages come, `onEnd` is called once: the
 * screen closes itself there and hands the end on, to `NewPaymentsStore.pageEnded` or to its opener's callback.
 * Until then no link is followed.
 */
export function watchPaymentPage(reference: PaymentReference, onEnd: (end: PaymentPageEnd) => void) {
  const state = localState({ checking: false });
  let hasEnded = false;
  let isLost = false;
  payments.set({ shownPage: state });

  function end(how: PaymentPageEnd) {
    if (hasEnded) return;
    hasEnded = true;
    if (payments.shownPage === state) payments.set({ shownPage: null });
    onEnd(how);
  }

  async function check(endWith: (status: PaymentStatus | null) => PaymentPageEnd | null) {
    if (hasEnded || state.checking) return;
    state.set({ checking: true });
    const how = endWith(await askPaymentStatus(reference));
    state.set({ checking: false });
    if (how) end(how);
    // Lost meanwhile, it has nothing more to show.
    else if (isLost) void close();
  }

  function read(address: string) {
    const said = readReturnAddress(address, serverRoots);
    if (said && said !== 'unpaid') noteReturn(reference);
    return said;
  }

  /** The page ends even when the status can't be had. */
  function close() {
    // The family may have approved the payment in its bank's app, and the server may hear of it later.
    if (isLost) noteReturn(reference);
    return check((status) => {
      if (isLost) return { by: 'loss', status: status && isKnown(verdictOf(status)) ? status : null };
      return status ? { by: 'status', status } : { by: 'leaving' };
    });
  }

  return {
    /** Observable: the status is being asked for. */
    get checking() {
      return state.checking;
    },
    /** For every address that the web view reports. */
    addressChanged(address: string) {
      const said = read(address);
      if (said === 'unknown') void check((status) => ({ by: 'address', status: status ?? {} }));
      else if (said) end({ by: 'address', status: { payment_status: said } });
    },
    /** The same for a page that stays until it is closed. */
    addressPassed: (address: string) => void read(address),
    /** For the close button and the back button. */
    close,
    /** For a page that broke off, or went on after it: from now on, closing it says what became of the payment. */
    brokeOff: (isBroken: boolean) => void (isLost = isBroken),
    /** For a page that is gone. */
    lost() {
      isLost = true;
      return close();
    },
    /** For any message that the page posts. */
    messageReceived: () => check((status) => (status && !isLost ? { by: 'status', status } : null)),
    /** For when the screen goes in any other way, so that the checkout isn't left waiting. */
    abandon: () => end({ by: 'leaving' }),
  };
}

/** What the page of a screen that pays by itself hands on. After a loss of which nobody knows more, the screen says nothing. */
export const tellOpener =
  ({ callback, onLeft }: OwnPageParams) =>
  (end: PaymentPageEnd): void =>
    end.by !== 'leaving' && end.status ? callback?.(end.status) : onLeft?.();
