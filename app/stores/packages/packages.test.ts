import dayjs from 'dayjs';
import { when } from 'mobx';

import { chooseDay, optionOf, supplierSlot } from '@test/cart';
import { alerts, answer, debits, payBySavedCard, PHONE, points, pressOnPage } from '@test/checkout';
import { asked, backend, gate, startApp, until } from '@test/stores';

import { Api } from '@/services/api';
import type { Nav } from '@/services/navigation';
import {
  BundlePayment,
  BundleSteps,
  DataStore,
  loadPackage,
  NewPaymentsStore,
  PackageVisit,
  UserStore,
  watchPaymentPage,
  type Order,
  type Purchase,
} from '@/stores';
import type { Activity } from '@/types/activity';
import type { OwnPageParams, PackageRequest } from '@/types/purchase';

const POST = 'POST /package_reservations';
const HUDA = { name: 'Huda Nasser', email: 'huda@example.test', phone: PHONE };
const ADDRESS = { villa_number: '12', villa: 'Palm Court', area: 'Al Barsha' };

const open = jest.fn<void, [string, { params?: OwnPageParams }]>();
const nav = { open } as Pick<Nav, 'open'>;
const closers: (() => void)[] = [];

afterEach(() => {
  for (const close of closers.splice(0)) close();
  open.mockClear();
});

const inFront = () => Promise.resolve();
const opened = () => open.mock.calls.map(([route]) => route);
const posts = () =>
  backend.requests(POST).map(({ body }) => (body as { package_reservation: PackageRequest }).package_reservation);
const startAsGuest = (city = 1) => startApp({ city, account: { is_guest: true } });
const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

const take = (order: Order, name: string, count: number, field: 'adults' | 'childs' = 'adults') =>
  order.setCount(optionOf(order.cart, name), field, count);

async function decide(decision: 'approve' | 'decline') {
  const params = open.mock.lastCall?.[1].params;
  if (!params) throw new Error('No payment page was opened');
  await pressOnPage(params.url, decision);
  await watchPaymentPage(params, (end) => end.by === 'status' && params.callback?.(end.status)).close();
}

async function enterQitaf({ points: block }: Purchase, amount: string) {
  block.choose('Qitaf');
  block.openDialog();
  await block.requestCode(PHONE);
  block.enter({ phone: PHONE, amount, otp: '1234' });
}

async function visitOf(id: number) {
  const { data } = await Api.getPackages(id, null);
  const visit = new PackageVisit((await Api.getActivity(data.activity_id ?? 0)).data, data, nav);
  closers.push(visit.open());
  await until(() => !visit.order.loading);
  visit.buyer.editContact(HUDA);
  visit.buyer.state.set({ agreesToTerms: true });
  return visit;
}

async function stepsOf(packageID: number) {
  const { data } = await Api.getPackages(packageID, null);
  const bundle = { packageID, packageDiscount: data.discount_percentage ?? 0 };
  const steps = new BundleSteps({ ...bundle, activities: data.activities as [Activity] }, nav);
  closers.push(steps.open());
  await until(() => steps.orders.every((order) => !order.loading));

  function summary() {
    const payment = new BundlePayment(bundle, nav);
    closers.push(payment.open());
    payment.buyer.editContact(HUDA);
    payment.buyer.state.set({ agreesToTerms: true });
    return payment;
  }
  return { steps, summary };
}

/** Two adults at 50 and two single tickets at 30, less 15 %. */
async function riyadhBundle() {
  const { steps, summary } = await stepsOf(811);
  take(steps.order, 'Adult', 2);
  await steps.forward();
  take(steps.order, 'Single ticket', 2);
  if (steps.order.cart.needsDate) chooseDay(inDays(3));
  await steps.forward();
  return summary();
}

describe('a package of one activity', () => {
  test('a new guest is signed up and pays two packages at their price', async () => {
    await startAsGuest();
    const visit = await visitOf(802);
    visit.setQuantity(2);
    expect(visit.getTotal()).toBe(598);
    await Promise.all([visit.buy(), visit.buy()]);
    await decide('approve');

    const sent = backend.requests(/^POST .*(users\/guest|package_reservations)$/).map(({ path }) => path);
    expect(sent).toEqual(['/api/v1/users/guest', '/api/v1/package_reservations']);
    const body = { ...HUDA, activity_id: 505, persons: 0, tavo_details_attributes: [] };
    expect(posts()).toMatchObject([
      { package_id: 802, package_quantities: 2, use_wallet: false, email: HUDA.email, reservations_list: [body] },
    ]);
    expect(JSON.stringify(posts())).not.toContain('checkout_');
    expect(visit.purchase.result).toEqual({ paid: true });
    expect(debits()).toEqual({ card: 598 });

    await visit.buy();
    expect([posts().length, opened()]).toEqual([1, ['ModalNavigator']]);
  });

  test('a member takes the options and their delivery to the checkout, whatever party size was left over', async () => {
    await startApp({ member: true });
    const visit = await visitOf(803);
    take(visit.order, 'Day pass', 2);
    visit.order.cart.set({ deliveryOption: visit.order.cart.deliveryOptions[1] });
    DataStore.searchParams.set({ reservationPersons: 7 });
    await visit.buy();
    expect([visit.getTotal(), NewPaymentsStore.totalPrice, opened()]).toEqual([145, 145, ['PackageCheckout']]);

    closers.push(NewPaymentsStore.attach('older', { openPage() {}, showSuccess() {}, goBack() {} }));
    await UserStore.getPaymentInfoAndWallet();
    NewPaymentsStore.setWalletChecked(true);
    await payBySavedCard();
    const lines = [{ price_group_row_id: 701, total_adults: 2 }, { price_group_row_id: 89 }];
    expect(posts()).toMatchObject([{ package_quantities: 2, reservations_list: [{ tavo_details_attributes: lines }] }]);
    expect(debits()).toEqual({ wallet: 30, card: 115 });
  });

  test("a member's count of packages is the checkout's, and the points entered here stay unspent", async () => {
    await startApp({ city: 2, member: true });
    const visit = await visitOf(812);
    visit.setQuantity(3);
    await enterQitaf(visit.purchase, '40');
    await visit.buy();
    expect(NewPaymentsStore.order).toMatchObject({ total: 597, package: { quantity: 3 }, body: { persons: 3 } });
    expect(points()).toEqual([]);
  });

  test('an order lacks nothing before anybody is signed up: day, time, ticket, address', async () => {
    await startAsGuest();
    chooseDay(inDays(-2));
    const safari = await visitOf(804);
    await safari.buy();
    chooseDay(inDays(3));
    await safari.buy();
    take(safari.order, 'Evening', 1);
    await safari.buy();
    expect(alerts().map((text) => text.split(': ')[1])).toEqual([
      'Please select a date',
      'Please select at least one ticket',
      'Please select a time or a different date when no timeslots are available',
    ]);

    const kit = await visitOf(805);
    kit.setQuantity(1);
    await kit.buy();
    expect([kit.state.asksForAddress, backend.requests('POST /users/guest')]).toEqual([true, []]);
    kit.order.cart.set({ deliveryAddress: { ...kit.order.cart.deliveryAddress, ...ADDRESS } });
    await kit.makeReservation();
    await decide('approve');
    expect(posts()).toMatchObject([{ reservations_list: [{ delivery_detail_attributes: ADDRESS }] }]);
    expect(debits()).toEqual({ card: 59.5 });
  });

  test("a guest's points outlast a refusal, and the next press pays from the same screen", async () => {
    await startAsGuest(2);
    const visit = await visitOf(812);
    visit.setQuantity(1);
    await enterQitaf(visit.purchase, '40');
    backend.script(POST, { status: 422, body: { message: 'Try again' } });
    await visit.buy();
    expect(visit.purchase.result).toEqual({ paid: false, message: 'Try again' });

    await visit.buy();
    await decide('approve');
    expect([opened(), points()]).toEqual([['ModalNavigator'], ['spent']]);
    expect(debits()).toEqual({ points: 40, card: 159 });
  });

  test.each([
    [802, 299],
    [803, 75],
  ])('a page of %i that was paid unnoticed is found before the checkout would open, and shows', async (id, card) => {
    await startAsGuest();
    const visit = await visitOf(id);
    const choose = (count: number) =>
      visit.hasOnePrice ? visit.setQuantity(count) : take(visit.order, 'Day pass', count);
    choose(1);
    await visit.buy();
    const page = open.mock.lastCall?.[1].params;
    await pressOnPage(page?.url ?? '', 'approve');
    page?.onLeft?.();

    choose(3);
    await visit.buy();
    expect([visit.purchase.result, opened()]).toEqual([{ paid: true }, ['ModalNavigator']]);
    expect([visit.getTotal(), debits()]).toEqual([card, { card }]);
  });
});

describe('a bundle', () => {
  test('is paid once, in the order of its steps, with the wallet beside the bodies', async () => {
    await startApp({ member: true });
    const { steps, summary } = await stepsOf(801);
    take(steps.order, 'Day pass', 1);
    await steps.forward();
    chooseDay(inDays(3));
    const safari = steps.order;
    take(safari, 'Evening', 2);
    take(safari, 'Evening', 1, 'childs');
    const option = optionOf(safari.cart, 'Evening');
    await until(() => option.availableTimes.length > 0 && !option.checkingTimes);
    safari.cart.selectSupplierSlot(option, supplierSlot(safari.cart, 'Evening', '16:00'));
    await until(() => !safari.choiceProblem);

    await steps.previous();
    take(steps.order, 'Day pass', 2);
    expect([steps.order.getTotal(), safari.getTotal()]).toEqual([135, 466]);
    // The second half of a double tap comes when the next step shows already, and that one is complete too.
    await Promise.all([steps.forward(), when(() => steps.index === 1).then(steps.forward)]);
    expect([steps.index, opened()]).toEqual([1, []]);
    await steps.forward();

    const payment = summary();
    await UserStore.getPaymentInfoAndWallet();
    expect(payment.terms.match(/-[A-Z]/g)).toHaveLength(2);
    expect(payment.totals).toEqual({ sum: 586, fromWallet: 0, toPay: 527.4 });
    payment.toggleWallet();
    await payment.makeReservation();
    await decide('approve');
    await until(() => UserStore.account.wallet.balance === 0);

    expect(payment.totals).toEqual({ sum: 586, fromWallet: 30, toPay: 497.4 });
    const bodies = [
      { activity_id: 501, persons: 2, use_wallet: false },
      { activity_id: 502, persons: 3, time: '16:00' },
    ];
    expect(posts()).toMatchObject([{ package_id: 801, use_wallet: true, reservations_list: bodies }]);
    expect(posts()[0]).not.toHaveProperty('package_quantities');
    expect(debits()).toEqual({ wallet: 30, card: 497.4 });
  });

  test('after a 500 the next press looks the order up, and posts the points that stand', async () => {
    backend.world.users.reverse();
    await startApp({ city: 2, member: true });
    const payment = await riyadhBundle();
    expect(payment.totals).toEqual({ sum: 160, fromWallet: 0, toPay: 136 });
    await enterQitaf(payment.purchase, '40');
    backend.script(POST, { status: 500 });
    await payment.makeReservation();
    expect(payment.purchase.result).toMatchObject({ paid: false });

    const lookUps = backend.requests('GET /reservations').length;
    await payment.makeReservation();
    await decide('approve');
    expect(backend.requests('GET /reservations')).toHaveLength(lookUps + 1);
    expect(backend.requests('/qitaf/redeem')).toHaveLength(1);
    const transaction_id = backend.world.payments.redemptions[0]?.id;
    const withPoints = { email: 'khalid@example.test', qitaf_partner_attributes: { transaction_id } };
    expect(posts()).toMatchObject([withPoints, withPoints]);
    expect(JSON.stringify(posts()[1]?.reservations_list)).not.toContain('qitaf');
    expect(debits()).toEqual({ points: 40, card: 96 });
  });

  test('a balance that arrives after the press changes nothing of what was shown', async () => {
    await startApp({ city: 2, member: true });
    const payment = await riyadhBundle();
    await UserStore.getPaymentInfoAndWallet();
    payment.toggleWallet();
    await enterQitaf(payment.purchase, '120');
    const redeeming = gate();
    backend.script('/qitaf/redeem', { delay: redeeming.closed });
    const paying = payment.makeReservation();
    backend.script('/payment_informations', { body: { wallet_balance: 0 } });
    await UserStore.getPaymentInfoAndWallet();
    redeeming.open();
    await paying;
    expect([payment.totals.toPay, debits()]).toEqual([106, { wallet: 30, points: 106 }]);
  });

  test("a new guest's typed details stand in every body", async () => {
    await startAsGuest(2);
    const payment = await riyadhBundle();
    await payment.makeReservation();
    await decide('approve');
    expect(posts()).toMatchObject([{ email: HUDA.email, phone: PHONE, reservations_list: [HUDA, HUDA] }]);
    expect([UserStore.isLoggedIn, debits()]).toEqual([true, { card: 136 }]);
  });

  test('a step with goods is recorded only with its address', async () => {
    await startApp({ member: true });
    const { steps } = await stepsOf(806);
    take(steps.order, 'Class', 1);
    await steps.forward();
    expect([steps.state.asksForAddress, steps.index, DataStore.reservations]).toEqual([true, 0, []]);
    steps.order.cart.set({ deliveryAddress: { ...steps.order.cart.deliveryAddress, ...ADDRESS } });
    await steps.makeReservation();
    expect([steps.index, DataStore.reservations]).toMatchObject([1, [{ delivery_detail_attributes: ADDRESS }]]);
  });
});

test('only a refusal offers the first city, and "Yes" loads the package there', async () => {
  await startApp({ city: 2 });
  backend.script('/packages/801', { drop: 'before' });
  await expect(loadPackage(801, inFront)).rejects.toBeDefined();
  expect(asked('alert')).toEqual([]);

  backend.script('/packages/801', { status: 404 });
  const loading = loadPackage(801, inFront);
  await until(() => asked('alert').length > 0);
  await answer('Yes');
  expect(await loading).toMatchObject({ id: 801 });
  expect(backend.requests('/packages/801').map(({ search }) => /tenant_id=(\d+)/.exec(search)?.[1])).toEqual([
    '2',
    '2',
    '1',
  ]);
});
