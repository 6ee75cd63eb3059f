import { askToLogIn } from '@/services/destinations';
import type { Nav } from '@/services/navigation';
import { bookingRouteFor } from '@/rules/booking/route';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

type Options = {
  /** The activity's, from its own page. Without one the newer ticket screen opens. */
  gateway?: string | null;
  timeOption?: string;
  /** Runs just before the booking screen opens, and not when the log-in is asked for instead. */
  onBook?: () => void;
};

export const mayBook = () => UserStore.isLoggedIn || !!UserStore.account.is_guest;

/** Opens the activity's booking screen for a member or a guest, and the log-in for anybody else. */
export function openBooking(nav: Pick<Nav, 'open'>, activity: Activity, options: Options = {}): void {
  const { gateway, timeOption, onBook } = options;
  if (!mayBook()) {
    return askToLogIn(nav, { showback: false, activity });
  }
  onBook?.();
  // An open booking screen merges parameters: it would keep an earlier `timeOption`, or go on changing a booked table.
  const params = { activity, timeOption, reservation: undefined };
  nav.open('ActivityFlow', { screen: bookingRouteFor(activity, gateway), params });
}
