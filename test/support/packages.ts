// For tests of the stores that order a package or a bundle.
import dayjs from 'dayjs';

import type { Nav } from '@/services/navigation';
import { watchPaymentPage, type Order, type Purchase } from '@/stores';
import type { OwnPageParams, PackageRequest } from '@/types/purchase';

import { optionOf } from './cart';
import { PHONE, pressOnPage } from './checkout';
import { backend, startApp } from './stores';

export const POST = 'POST /package_reservations';
export const HUDA = { name: 'Huda Nasser', email: 'huda@example.test', phone: PHONE };
export const ADDRESS = { villa_number: '12', villa: 'Palm Court', area: 'Al Barsha' };

/**
 * Records the routes and parameters; `decide` finds the payment page in its last call.
 */
export const open = jest.fn<void, [string, { params?: OwnPageParams }]>();
export const nav = { open, isInFront: () => true } as Pick<Nav, 'open' | 'isInFront'>;
export const closers: (() => void)[] = [];

afterEach(() => {
  // `splice(0)` empties the shared list as it hands it over, so no closer runs again after the
  // next test. Clearing the mock keeps `decide` from finding an earlier test's page.
  for (const close of closers.splice(0)) close();
  open.mockClear();
});

export const inFront = () => Promise.resolve();
export const opened = () => open.mock.calls.map(([route]) => route);
/**
 * Unwraps the package requests that reached the server, for comparison with what was ordered.
 */
export const posts = () =>
  backend.requests(POST).map(({ body }) => (body as { package_reservation: PackageRequest }).package_reservation);
export const startAsGuest = (city = 1) => startApp({ city, account: { is_guest: true } });
export const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

export const take = (order: Order, name: string, count: number, field: 'adults' | 'childs' = 'adults') =>
  order.setCount(optionOf(order.cart, name), field, count);

/**
 * Presses the button on the page opened last, then closes that page. The opener's callback hears
 * only an end that comes with a status; after any other end it isn't called. Throws if no page was
 * opened.
 */
export async function decide(decision: 'approve' | 'decline') {
  const params = open.mock.lastCall?.[1].params;
  if (!params) throw new Error('No payment page was opened');
  await pressOnPage(params.url, decision);
  await watchPaymentPage(params, (end) => end.by === 'status' && params.callback?.(end.status)).close();
}

export async function enterQitaf({ points: block }: Purchase, amount: string) {
  block.choose('Qitaf');
  block.openDialog();
  // The code must have been requested before it is entered, hence the wait.
  await block.requestCode(PHONE);
  block.enter({ phone: PHONE, amount, otp: '1234' });
}
