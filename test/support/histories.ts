// HISTORIES=2000 asks for a long run; SEED=17 HISTORIES=1 repeats a failed history.
import { DataStore, NewPaymentsStore, UserStore } from '@/stores';
import type { Reservation } from '@/types/reservation';

import { alerts, bookedElsewhere, debits } from './checkout';
import { backend, pause, restartApp, until } from './stores';

const HISTORIES = Number(process.env.HISTORIES ?? 25);
const FIRST_SEED = Number(process.env.SEED ?? 1);
const HOUR_MS = 3_600_000;

export const STEPS = 12;
export const seeds = Array.from({ length: HISTORIES }, (_, index) => FIRST_SEED + index);

export type Draw = <const Choice>(...choices: Choice[]) => Choice;

export function drawing(seed: number): Draw {
  let state = seed;
  return (...choices) => {
    state = (state + 0x9e3779b9) | 0;
    const mixed = Math.imul(state ^ (state >>> 16), 0x21f0aaad);
    return choices[(Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97) >>> 16) % choices.length] as (typeof choices)[number];
  };
}

export const drawClock = (pick: Draw) => ({
  aheadMs: pick(0, 0, HOUR_MS, -HOUR_MS),
  isShown: pick(true, true, true, false),
});

type Script = Parameters<typeof backend.script>[1];

let listBookings = () => {};

/** How this server writes its list of bookings: any of these forms says the same. */
export function drawForm(pick: Draw): void {
  const inForm = pick<(booking: Reservation) => object>(
    (booking) => booking,
    (booking) => ({
      ...booking,
      ...{ id: String(booking.id), persons: String(booking.persons) },
      activity: { ...booking.activity, id: String(booking.activity?.id) },
    }),
    (booking) => ({
      ...booking,
      reservation_date: booking.reservation_date ? `${booking.reservation_date}T00:00:00.000Z` : '',
      created_at: booking.created_at?.replace('T', ' ').replace(/\..*/, ' UTC'),
    }),
  );
  const empty = pick([], [], null, undefined);
  const lists = (bookings: Reservation[] = []) => (bookings.length > 0 ? bookings.map(inForm) : empty);
  const edit = ({ upcoming_reservations: upcoming, past_reservations: past }: Record<string, Reservation[]>) => ({
    upcoming_reservations: lists(upcoming),
    past_reservations: lists(past),
  });
  let end = () => {};
  listBookings = () => {
    end();
    end = backend.script('GET /reservations', { edit, times: Infinity });
  };
  listBookings();
}

/** The next such request may fail, come late, say nothing, or do so in words of its own. Answers the function that ends this. */
export function disturb(pick: Draw, route: RegExp) {
  const faults: Script[] = [
    { delay: 15 },
    { status: 500 },
    { drop: 'before' },
    { drop: 'after' },
    { edit: () => ({}) },
    { edit: () => ({ message: 'Successfully done', payment_status: 'captured' }) },
  ];
  // An order that went through may also be told in words that sound like a refusal.
  if (route.test('POST /reservations')) faults.push({ edit: () => ({ message: 'Booked' }) });
  const mend = backend.script(route, pick<Script>({}, {}, ...faults));
  // Of the scripts for a request the earliest counts.
  listBookings();
  return mend;
}

export const paidOnes = () => backend.world.payments.all.filter(({ status }) => status === 'paid');

export const withoutZeros = (rows: Record<string, number>) =>
  Object.fromEntries(Object.entries(rows).filter(([, amount]) => amount));

const countOf = (text: RegExp) => alerts().filter((shown) => text.test(shown)).length;

/** After one of them a family looks at its tickets, and stops if this order is among them. */
export const warnings = () => countOf(/may be paid already|already paid/i);

async function logOut() {
  await until(() => ![NewPaymentsStore, ...NewPaymentsStore.tills].some(({ task }) => task));
  await new Promise<void>((done) => {
    UserStore.logout(done);
    window.deviceControls.pressAlertButton('Ok');
  });
}

async function logIn(cityId: number | null) {
  await UserStore.login('sara@example.test', 'family123');
  const city = DataStore.tenants.find(({ id }) => id === cityId);
  if (city) await UserStore.chooseCity(city, 'en');
}

/** The phone closes the app, at rest or a moment after a press. Or the family logs out, and later in again. */
export async function restart(pick: Draw, press: () => unknown) {
  const { id: cityId } = UserStore.account.tenant;
  const leaves = !NewPaymentsStore.isRedeeming && pick(true, false, false);
  if (leaves) await logOut();
  else if (pick(true, false)) {
    void press();
    await pause(pick(0, 2, 5, 15));
  }
  if (!leaves || pick(true, false)) await restartApp();
  if (leaves) await logIn(cityId);
  if (UserStore.isLoggedIn) await UserStore.getPaymentInfoAndWallet();
}

type Order = { price: number; persons: number; date: string | null };

/** A second phone of the account buys, perhaps just what stands here. Answers whether it did. */
export function otherPhoneBuys(pick: Draw, { price, persons, date }: Order): boolean {
  const change = pick({}, {}, { persons: persons + 1 }, { price: price + 5 }, { date: '2037-03-09' });
  bookedElsewhere({ secondsAgo: 0, price, persons, date, ...change });
  return Object.keys(change).length === 0;
}

type Seen = {
  successes: number;
  shownFor: Map<number, object>;
  /** How often the second phone has bought the very order. */
  sameElsewhere: number;
};

/** Paid once at most, and as shown; no success without a booking; no points held that nobody was told of. */
export function expectSound({ successes, shownFor, sameElsewhere }: Seen) {
  const paid = paidOnes();
  expect(paid.length).toBeLessThanOrEqual(1);
  expect(successes).toBeLessThanOrEqual(Math.min(1, paid.length + sameElsewhere));
  expect(debits()).toEqual(paid[0] ? shownFor.get(paid[0].id) : {});
  const lost = backend.world.payments.redemptions.filter(
    ({ id, status }) => status === 'held' && !NewPaymentsStore.standing.includes(id),
  );
  // Of a redemption that a restart cut off, the family is told before it redeems again.
  const told = countOf(/points may have been taken/) + Number(NewPaymentsStore.isRedeeming);
  expect(lost.length).toBeLessThanOrEqual(told);
}
