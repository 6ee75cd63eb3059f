import { askToLogIn, openProfile } from '@/services/destinations';
import type { Nav } from '@/services/navigation';
import { bookingRouteFor } from '@/rules/booking/route';
import { ActivityStore, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

type Options = {
  /** The activity's, from its own page. Without one the newer ticket screen opens. */
  gateway?: string | null;
  timeOption?: string;
  /** Runs just before the booking screen opens, and not when the log-in is asked for instead. */
  onBook?: () => void;
};

export const mayBook = () => !UserStore.mustLogInAgain && (UserStore.isLoggedIn || !!UserStore.account.is_guest);

/** For whoever may not book yet. The pop-up closes by itself where there is a token, also one that the server refuses. */
export function askToLogInFor(nav: Pick<Nav, 'open'>, activity?: Activity): void {
  if (UserStore.mustLogInAgain) openProfile(nav, { activity });
  else askToLogIn(nav, { showback: false, activity });
}

type Caller = Pick<Nav, 'open' | 'isInFront'>;

/** The card or page whose last press waits for its city. */
let waiting: Caller | null = null;

/** False when the family stays in its own city, leaves the screen or presses elsewhere. An unknown city bars nobody. */
async function enterCityOf(activity: Activity, caller: Caller): Promise<boolean> {
  if (waiting === caller) return false;
  waiting = caller;
  const isAwaited = () => waiting === caller && caller.isInFront();
  const inFront = () => (isAwaited() ? Promise.resolve() : Promise.reject(new Error('Nobody waits for the city')));
  const agreed = await ActivityStore.enterCityOf(activity, inFront).catch(() => true);
  const goesOn = agreed && isAwaited();
  if (waiting === caller) waiting = null;
  return goesOn;
}

/**
 * Opens the activity's booking screen for a member or a guest, and the log-in for anybody else. Another city's activity
 * is sold there, in its currency.
 */
export function openBooking(nav: Caller, activity: Activity, options: Options = {}): void {
  if (!mayBook()) return askToLogInFor(nav, activity);
  if (ActivityStore.isHere(activity)) return book(nav, activity, options);
  void enterCityOf(activity, nav).then((goesOn) => goesOn && book(nav, activity, options));
}

function book(nav: Caller, activity: Activity, { gateway, timeOption, onBook }: Options): void {
  onBook?.();
  // An open booking screen merges parameters: it would keep an earlier `timeOption`, or go on changing a booked table.
  const params = { activity, timeOption, reservation: undefined };
  nav.open('ActivityFlow', { screen: bookingRouteFor(activity, gateway), params });
}
