/*
 * Follows a one-activity package through loading, choosing and paying, with a scripted backend in
 * place of the server. `visitOf` gives the tests a visit whose buyer is complete, so that what a
 * press still lacks comes from the choice. The visits end either in a payment on the same screen
 * or in the older checkout, and the ledger shows who was charged what. The last two tests cover
 * `loadPackage`, which may offer another city, and `refreshPackage`, which falls back on what is
 * known.
 */
import { chooseDay } from '@test/cart';
import { alerts, answer, debits, payBySavedCard, points, pressOnPage } from '@test/checkout';
import {
  ADDRESS,
  closers,
  decide,
  enterQitaf,
  HUDA,
  inDays,
  inFront,
  nav,
  open,
  opened,
  POST,
  posts,
  startAsGuest,
  take,
} from '@test/packages';
import { asked, backend, startApp, until } from '@test/stores';

import { Api } from '@/services/api';
import { DataStore, loadPackage, NewPaymentsStore, PackageVisit, refreshPackage, UserStore } from '@/stores';

async function visitOf(id: number) {
  const { data } = await Api.getPackages(id, null);
  // The package names its activity, so the two are fetched one after the other.
  const visit = new PackageVisit((await Api.getActivity(data.activity_id ?? 0)).data, data, nav);
  closers.push(visit.open());
  await until(() => !visit.order.loading);
  visit.buyer.editContact(HUDA);
  visit.buyer.state.set({ agreesToTerms: true });
  return visit;
}

describe('a package of one activity', () => {
  test('a new guest is signed up and pays two packages at their price', async () => {
    await startAsGuest();
    const visit = await visitOf(802);
    visit.setQuantity(2);
    expect(visit.getTotal()).toBe(598);
    // A double press: the second call must neither sign up a second guest nor post a second order.
    await Promise.all([visit.buy(), visit.buy()]);
    await decide('approve');

    const sent = backend.requests(/^POST .*(users\/guest|package_reservations)$/).map(({ path }) => path);
    expect(sent).toEqual(['/api/v1/users/guest', '/api/v1/package_reservations']);
    // The body has no tickets and no persons. What is bought stands beside it, as
    // `package_quantities`.
    const body = { ...HUDA, activity_id: 505, persons: 0, tavo_details_attributes: [] };
    expect(posts()).toMatchObject([
      { package_id: 802, package_quantities: 2, use_wallet: false, email: HUDA.email, reservations_list: [body] },
    ]);
    expect(JSON.stringify(posts())).not.toContain('checkout_');
    expect(visit.purchase.result).toEqual({ paid: true });
    expect(debits()).toEqual({ card: 598 });

    await visit.buy();
    // Once paid, a further press does nothing: there is still one post and one opened page.
    expect([posts().length, opened()]).toEqual([1, ['ModalNavigator']]);
  });

  test('a member takes the options and their delivery to the checkout, whatever party size was left over', async () => {
    await startApp({ member: true });
    const visit = await visitOf(803);
    take(visit.order, 'Day pass', 2);
    visit.order.cart.set({ deliveryOption: visit.order.cart.deliveryOptions[1] });
    // A party size left by an earlier search. It must not become the number of packages, which is
    // 2 for the two day passes.
    DataStore.searchParams.set({ reservationPersons: 7 });
    await visit.buy();
    expect([visit.getTotal(), NewPaymentsStore.totalPrice, opened()]).toEqual([145, 145, ['PackageCheckout']]);

    // Stands in for the checkout screen, which would attach itself to the store to pay the order
    // handed over to it.
    closers.push(NewPaymentsStore.attach('older', { openPage() {}, showSuccess() {}, goBack() {} }));
    await UserStore.getPaymentInfoAndWallet();
    NewPaymentsStore.setWalletChecked(true);
    await payBySavedCard();
    const lines = [{ price_group_row_id: 701, total_adults: 2 }, { price_group_row_id: 89 }];
    expect(posts()).toMatchObject([
      { package_quantities: 2, checkout_save_payment: false, reservations_list: [{ tavo_details_attributes: lines }] },
    ]);
    // The wallet covers 30 of the 145, and the card pays 115.
    expect(debits()).toEqual({ wallet: 30, card: 115 });
  });

  test("a member's count of packages is the checkout's, and the points entered here stay unspent", async () => {
    await startApp({ city: 2, member: true });
    const visit = await visitOf(812);
    visit.setQuantity(3);
    await enterQitaf(visit.purchase, '40');
    await visit.buy();
    // Three packages at 199 make 597, and the count travels both as the package's quantity and as
    // the body's persons.
    expect(NewPaymentsStore.order).toMatchObject({ total: 597, package: { quantity: 3 }, body: { persons: 3 } });
    // Entering points takes nothing. They are redeemed only by a purchase on this screen, and this
    // one was passed on.
    expect(points()).toEqual([]);
  });

  test('an order lacks nothing before anybody is signed up: day, time, ticket, address', async () => {
    await startAsGuest();
    // A day that has passed counts as no day, so the first press asks for a date.
    chooseDay(inDays(-2));
    const safari = await visitOf(804);
    await safari.buy();
    chooseDay(inDays(3));
    await safari.buy();
    take(safari.order, 'Evening', 1);
    await safari.buy();
    // The alerts come in the order of the presses: each press reports one problem, and mending it
    // brings up the next.
    expect(alerts().map((text) => text.split(': ')[1])).toEqual([
      'Please select a date',
      'Please select at least one ticket',
      'Please select a time or a different date when no timeslots are available',
    ]);

    const kit = await visitOf(805);
    kit.setQuantity(1);
    await kit.buy();
    // The address is asked for before the sign-up, so a guest who gives up here leaves no account
    // behind.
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
    // The first press signed the guest up, which would normally send the next one to the checkout.
    // The points that stand keep it here, so `PackageCheckout` isn't opened.
    expect([opened(), points()]).toEqual([['ModalNavigator'], ['spent']]);
    // One package at 199 less 40 points leaves 159.
    expect(debits()).toEqual({ points: 40, card: 159 });
  });

  test.each([
    [802, 299],
    [803, 75],
  ])('a page of %i that was paid unnoticed is found before the checkout would open', async (id, card) => {
    await startAsGuest();
    const visit = await visitOf(id);
    // The two packages are counted differently: one by its quantity, the other by the tickets in
    // its cart.
    const choose = (count: number) =>
      visit.hasOnePrice ? visit.setQuantity(count) : take(visit.order, 'Day pass', count);
    choose(1);
    await visit.buy();
    const page = open.mock.lastCall?.[1].params;
    // The payment goes through on the page itself, and the app only learns that the page was left.
    await pressOnPage(page?.url ?? '', 'approve');
    page?.onLeft?.();

    choose(3);
    await visit.buy();
    // The new choice of three is not sold on top of the paid one: the press finds the earlier
    // payment, says so and opens nothing.
    expect([visit.purchase.result, alerts()]).toEqual([null, [expect.stringMatching(/^Already paid/)]]);
    await visit.buy();
    // The payment has been settled by then, so the next press is a new order and goes to the
    // checkout. The card was charged once.
    expect([opened(), debits()]).toEqual([['ModalNavigator', 'PackageCheckout'], { card }]);
  });
});

test('only a refusal offers the first city, "Yes" loads the package there, and what is gone there is nowhere', async () => {
  await startApp({ city: 2 });
  // A lost connection, a 500 and a 429 say nothing about whether the package exists, so loading
  // rejects and no city is offered.
  for (const script of [{ drop: 'before' } as const, { status: 500 }, { status: 429 }]) {
    backend.script('/packages/801', script);
    await expect(loadPackage(801, inFront)).rejects.toBeDefined();
  }
  expect(asked('alert')).toEqual([]);

  backend.script('/packages/801', { status: 404 });
  const loading = loadPackage(801, inFront);
  await until(() => asked('alert').length > 0);
  await answer('Yes');
  expect(await loading).toMatchObject({ id: 801 });
  const cities = backend.requests('/packages/801').map(({ search }) => /tenant_id=(\d+)/.exec(search)?.[1]);
  // The family's own city was asked first, and the first city after the "Yes".
  expect(cities.slice(-2)).toEqual(['2', '1']);

  // The family is in the first city now, so there is no other to offer, and a 404 gives undefined
  // without a question.
  for (const body of [undefined, '']) {
    backend.script('/packages/801', { status: 404, body });
    expect(await loadPackage(801, inFront)).toBeUndefined();
  }
  backend.script('/packages/801', { drop: 'before' });
  await expect(loadPackage(801, inFront)).rejects.toBeDefined();
  expect(asked('alert')).toHaveLength(1);
});

test.each([
  [{ body: { id: 802, package_price: 399, old_price: null } }, 399],
  [{ body: { id: 802 } }, 299],
  [{ body: 'null' }, 299],
  [{ status: 404 }, 299],
  [{ drop: 'before' } as const, 299],
])('after the reply %j a known package costs %i, and no other city is offered', async (reply, package_price) => {
  await startApp({ city: 2 });
  // The package belongs to city 1 while the family is in city 2. The price has to be asked for in
  // the package's own city.
  const known = { id: 802, tenant: 1, mode: 1, package_price: 299, old_price: 380 };
  backend.script('/packages/802', reply);
  // In the first row the price becomes 399, but the null `old_price` doesn't wipe out the known
  // 380.
  expect(await refreshPackage(known)).toEqual({ ...known, package_price });
  expect([backend.requests('/packages/802').at(-1)?.search, asked('alert')]).toEqual([
    expect.stringMatching(/^\?tenant_id=1&/),
    [],
  ]);
});
