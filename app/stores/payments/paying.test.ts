/*
 * Follows an order through each way of paying: new and saved cards, the wallet, Apple Pay, Tamara
 * and STC Pay. A press on pay first settles what an earlier post left in doubt, and then posts,
 * warns or opens the success screen, so the tests count posts and debits side by side to show that
 * no order is charged twice. Replies can be delayed with a gate, lost before or after the server's
 * work, or edited. A payment page is driven through the handle from `shownPage`, whose `press`
 * acts on the page and returns the address it would go to.
 */
import { cartOf, optionOf } from '@test/cart';
import {
  alerts,
  checkoutOf,
  debits,
  GOOD_CARD,
  openCheckout,
  payByNewCard,
  payBySavedCard,
  PHONE,
  postedBodies,
  shownPage,
  warnings,
} from '@test/checkout';
import { asked, backend, gate, startApp, until } from '@test/stores';

import { device } from '@/platform/device';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { UserStore } from '@/stores';

import { NewPaymentsStore as store } from '.';
import { showStcError } from './posting';

/**
 * The text for doubt. It has to differ from a failure, after which the family would pay again
 * without looking.
 */
const MAY_BE_PAID = 'This order may be paid already. Look at My Tickets before you pay again.';

describe('a new card', () => {
  test('goes to the gateway alone, and its approved page ends the checkout once', async () => {
    const screen = await openCheckout();
    await payByNewCard();
    expect(postedBodies()).toMatchObject([
      {
        checkout_payment_token: expect.stringMatching(/^tok_/),
        checkout_save_payment: 'false',
        payment_gateway: 1,
        use_wallet: false,
        name: 'Sara Ahmed',
      },
    ]);
    expect(postedBodies()[0]).not.toHaveProperty('checkout_customer_id');
    // The card number goes to the gateway for a token. The app's own server must see the token
    // alone.
    expect(JSON.stringify(backend.requests(/\/api\//))).not.toContain('42424242');
    // The post merely opens the page; money moves with the approval.
    expect(debits()).toEqual({});

    const { page, press } = shownPage(screen);
    const returnAddress = await press('approve');
    // The address is reported twice, then the page closes and pay is pressed again. Whichever of
    // these comes first ends the checkout, and the others must neither open a second success
    // screen nor post.
    page.addressChanged(returnAddress);
    page.addressChanged(returnAddress);
    await page.close();
    await payByNewCard();
    expect(screen.showSuccess).toHaveBeenCalledTimes(1);
    expect([debits(), postedBodies().length]).toEqual([{ card: 100 }, 1]);
  });

  test('declined on its page costs nothing, and the next try is one new post that saves the card', async () => {
    const screen = await openCheckout();
    await payByNewCard();
    await shownPage(screen).decide('decline');
    expect([alerts(), debits()]).toEqual([['Failed: Payment Faild please try again.'], {}]);

    store.setSavesCard(true);
    // The wallet pays 30 of the 100, so the second try charges the new card 70.
    store.setWalletChecked(true);
    await payByNewCard({ ...GOOD_CARD, number: '5555 5555 5555 4444' });
    await shownPage(screen).decide('approve');
    expect(postedBodies()).toMatchObject([{}, { payment_gateway: 1, use_wallet: true, checkout_save_payment: true }]);
    expect(debits()).toEqual({ wallet: 30, card: 70 });
    expect(backend.world.payments.cards[501]?.map(({ last4 }) => last4)).toContain('4444');
  });

  // The rows give the decision, the reply to the status question, the alerts and the posts after
  // one more press. In the last row the server can't be asked and a failure is shown, yet the next
  // press asks again, finds the payment and posts nothing.
  test.each([
    ['approved', 'approve', {}, [], 1],
    ['declined', 'decline', {}, ['Failed: Payment Faild please try again.'], 2],
    [
      'approved, while the server is out of reach',
      'approve',
      { drop: 'before' } as const,
      ['Failed: Payment Faild please try again.'],
      1,
    ],
  ] as const)(
    '%s on a page whose return address names no outcome is paid once',
    async (_, decision, script, told, posts) => {
      const screen = await openCheckout();
      await payByNewCard();
      const { page, press } = shownPage(screen);
      const address = new URL(await press(decision));
      // Without this parameter the address tells no outcome, so the store must ask the server for
      // the status.
      address.searchParams.delete('status');
      backend.script('GET /payment_status', script);
      page.addressChanged(address.href);
      await until(() => !store.page);
      expect(alerts()).toEqual(told);
      await payByNewCard();
      // A page opens here just for the declined row, whose order may be posted anew.
      if (store.page) await shownPage(screen).decide('approve');
      expect([debits(), postedBodies().length, screen.showSuccess.mock.calls.length]).toEqual([
        { card: 100 },
        posts,
        1,
      ]);
    },
  );

  test.each([null, 'initiated'])(
    'whose page has reached the return address is asked about once more, even if its status is still %s',
    async (payment_status) => {
      const screen = await openCheckout();
      await payByNewCard();
      const { page, press } = shownPage(screen);
      const address = new URL(await press('approve'));
      address.searchParams.delete('status');
      // The status stays open for two questions, so the first press after the page still learns
      // nothing and warns instead of posting. The press after it gets the real status and finds
      // the payment.
      backend.script('GET /payment_status', { body: { payment_status }, times: 2 });
      // The family closes the page in the same moment.
      const closing = page.close();
      page.addressChanged(address.href);
      await closing;
      await payByNewCard();
      expect([warnings(), postedBodies().length]).toEqual([1, 1]);
      await payByNewCard();
      expect([debits(), screen.showSuccess.mock.calls.length]).toEqual([{ card: 100 }, 1]);
    },
  );

  test('charged under the id of a refused order isn’t charged again while its status is empty', async () => {
    const screen = await openCheckout();
    // The refusal already carries the id 7, and the next order gets the same one. What is known of
    // the refused order must not settle the new one.
    backend.script('POST /reservations', { body: { reservation_id: 7, message: 'Card declined' } });
    await payByNewCard();
    backend.script('/7/payment_status', { body: { payment_status: null }, times: Infinity });
    backend.script('POST /reservations', { edit: (reply: object) => ({ ...reply, reservation_id: 7 }) });
    await payByNewCard();
    const { page, press } = shownPage(screen);
    // The whole query is cut off, so the address names no outcome and the status for 7 stays
    // empty.
    const [address = ''] = (await press('approve')).split('?');
    page.addressChanged(address);
    await until(() => !store.page);
    await payByNewCard();
    // The two posts are the refused one and the charged one. The third press warns and posts
    // nothing.
    expect([warnings(), debits(), postedBodies().length]).toEqual([1, { card: 100 }, 2]);
  });

  // Nothing was tried on the page, so there is no doubt to settle, and the saved card is charged
  // on the first press.
  test('whose page is closed untouched costs no warning', async () => {
    const screen = await openCheckout();
    await payByNewCard();
    await shownPage(screen).page.close();
    await payBySavedCard();
    expect([alerts(), debits()]).toEqual([[], { card: 100 }]);
  });

  // The rows give the server's status, the event reported, the alert and the posts after one more
  // press. A second post is allowed for "declined" alone; a paid, pending or unclear order holds
  // it back.
  test.each([
    ['paid', 'paymentSuccessful', [], 1],
    ['declined', 'paymentFailed', ['Failed: Payment Faild please try again.'], 2],
    ['payment_pending', null, ['Payment Pending'], 1],
    ['created', null, [MAY_BE_PAID], 1],
    [null, null, [MAY_BE_PAID], 1],
    [undefined, null, [MAY_BE_PAID], 1],
  ])(
    'whose page breaks off is told what the server knows, and never “failed” on a guess: %s',
    async (payment_status, event, told, posts) => {
      // Spying again on a method that is already spied on returns the same mock, so the calls of
      // earlier rows have to be cleared.
      const track = jest.spyOn(Segment, 'track').mockClear();
      const screen = await openCheckout({ generation: 'older' });
      store.setMethod('tamara');
      await store.pay({ phone: PHONE });
      expect(store.page).toBe('TamaraPayment');
      // This reply is served until `forget` is called, so that both the page's question and the
      // next press get the same status.
      const forget = backend.script('/payment_status', { body: { payment_status }, times: Infinity });
      await shownPage(screen).page.lost();
      // Leaves out the event of the pay button, so that just the reported outcome is compared.
      const reported = track.mock.calls.map(([name]) => name).filter((name) => /^payment(Succ|Fail)/.test(name));
      expect([alerts(), reported]).toEqual([told, event ? [event] : []]);
      await payBySavedCard();
      expect(postedBodies()).toHaveLength(posts);
      forget();
    },
  );

  test.each([
    ['close', { status: 500 }],
    ['messageReceived', { status: 500 }],
    ['messageReceived', { body: { payment_status: null } }],
  ] as const)('whose page is lost while its status is asked for is told all the same: %s, %j', async (asks, reply) => {
    const screen = await openCheckout();
    await payByNewCard();
    const forget = backend.script('/payment_status', { ...reply, times: Infinity });
    const { page } = shownPage(screen);
    const asking = page[asks]();
    // The loss comes while the first question is still unanswered. The two endings together must
    // close the page and alert once.
    void page.lost();
    await asking;
    await until(() => !store.page);
    expect(alerts()).toEqual([MAY_BE_PAID]);
    forget();
  });

  // The first number fails the check digit: 4242 4242 4242 4242 would pass, and here the last
  // digit is 1. The second card is well formed and is turned down when its token is asked for.
  // Both end before an order is posted.
  test.each([
    ['is mistyped', { number: '4242 4242 4242 4241' }],
    ['the gateway refuses', { cvv: '000' }],
  ])('that %s pays nothing', async (_, fields) => {
    await openCheckout();
    await payByNewCard({ ...GOOD_CARD, ...fields });
    expect([store.isCardInvalid, store.loading, postedBodies()]).toEqual([true, false, []]);
  });

  // Without an answer about the card itself, it must not be marked as invalid, or the family would
  // correct a good number.
  test.each([{ status: 503 }, { drop: 'before' } as const])('is not blamed for an outage: %j', async (outage) => {
    await openCheckout();
    backend.script('POST /tokens', outage);
    await payByNewCard();
    expect([store.isCardInvalid, postedBodies()]).toEqual([false, []]);
    expect(alerts()).toEqual([expect.stringMatching(/^Network Error/)]);
  });
});

describe('the wallet', () => {
  test('pays 30 and a saved card the other 70', async () => {
    await openCheckout();
    store.setWalletChecked(true);
    expect([store.walletPaidAmount, store.remainingPrice]).toEqual([30, 70]);
    await payBySavedCard();
    expect(postedBodies()).toMatchObject([
      {
        use_wallet: true,
        payment_gateway: null,
        checkout_customer_id: 'cus_501',
        checkout_last4: '4242',
        checkout_cvv: '123',
      },
    ]);
    // The CVV is emptied once it has been used, so it has to be typed again for another payment.
    expect([debits(), store.cvv]).toEqual([{ wallet: 30, card: 70 }, '']);
  });

  // In the second row the balance equals the total down to the fraction. A rounding error in the
  // sum of three tickets would leave a tiny rest and ask for a card.
  test.each([
    [{ balance: 150 }, 100],
    [{ balance: 99.3, option: 'Short visit', count: 3 }, 99.3],
  ])('pays alone: %j', async (scene, total) => {
    const screen = await openCheckout(scene);
    store.setWalletChecked(true);
    // Called without card details, because nothing is left for a card to pay.
    await store.pay();
    expect(debits()).toEqual({ wallet: total });
    expect(postedBodies()[0]).not.toHaveProperty('checkout_customer_id');
    expect(screen.showSuccess.mock.calls).toMatchObject([[{ isWalletOrLoyality: true }]]);
  });

  test.each(['newer', 'older'] as const)(
    'earns no cashback beside a card, and none is promised: %s',
    async (generation) => {
      for (const pay of [payBySavedCard, payByNewCard]) {
        const screen = await openCheckout({ generation });
        store.setWalletChecked(true);
        await pay();
        if (store.page) await shownPage(screen).decide('approve');
        // The balance of 30 is spent and nothing is added to it. The flag below is set even though
        // a card paid the other 70.
        expect(backend.world.users[0]?.walletBalance).toBe(0);
        expect(screen.showSuccess.mock.calls).toMatchObject([[{ isWalletOrLoyality: true }]]);
      }
    },
  );

  test('stays whole when it is unticked after a failure', async () => {
    await openCheckout();
    store.setWalletChecked(true);
    backend.script('POST /reservations', { status: 500 });
    await payBySavedCard();
    // The failed post asked for the wallet, the next must not. The card then pays the full 100 and
    // the wallet isn't debited.
    store.setWalletChecked(false);
    await payBySavedCard();
    expect(postedBodies().map(({ use_wallet }) => use_wallet)).toEqual([true, false]);
    expect([alerts(), debits()]).toEqual([['Failed: Payment Failed'], { card: 100 }]);
  });
});

describe('nothing is paid twice', () => {
  test('three presses on a slow reply post once, and nothing changes meanwhile', async () => {
    const screen = await openCheckout();
    const reply = gate();
    // The gate holds the reply back, so all that follows up to `open` happens while the first post
    // is on its way.
    backend.script('POST /reservations', { delay: reply.closed });
    const presses = [payBySavedCard(), store.pay(), store.pay(), store.meritRedeem('1111', '40')];
    // Ticking the wallet now would change an order that is already posted. It is ignored, as the
    // card's debit of 100 shows, and so is leaving.
    store.setWalletChecked(true);
    store.leave();
    reply.open();
    await Promise.all(presses);
    expect([postedBodies().length, debits(), screen.goBack.mock.calls]).toEqual([1, { card: 100 }, []]);
  });

  test('a paid order whose reply was lost is found among the bookings', async () => {
    const screen = await openCheckout();
    // The server has booked and charged, but the store can't know it. The second press must look
    // for the booking before it posts.
    backend.script('POST /reservations', { drop: 'after' });
    await payBySavedCard();
    await payBySavedCard();
    expect([postedBodies().length, screen.showSuccess.mock.calls.length]).toEqual([1, 1]);
  });

  test('and also the next morning, when the checkout sells its day no more', async () => {
    const screen = await openCheckout();
    const { order } = store;
    // Gives the order a date that can no longer be booked. The lost order has to be settled before
    // the date is checked, or the family would read about the date and not learn that it has paid.
    const nextMorning = () => store.addReservationPayload({ reservation_date: '05-03-2020' });
    backend.script('POST /reservations', { drop: 'after' });
    await payBySavedCard();
    nextMorning();
    await payBySavedCard();
    expect([postedBodies().length, screen.showSuccess.mock.calls.length]).toEqual([1, 1]);

    // The doubt was settled above, so for the new order the date is checked and stops the post.
    if (order) store.handOver(order);
    nextMorning();
    await payBySavedCard();
    expect([postedBodies().length, alerts().at(-1)]).toEqual([1, expect.stringMatching(/Please select a date$/)]);
  });

  test('but an earlier booking of the same tickets is not taken for it', async () => {
    await openCheckout();
    const { order } = store;
    await payBySavedCard();
    if (order) store.handOver(order);
    // This second order doesn't reach the server. The search finds the first booking, which was
    // known before, and must not take it for the lost one, so the third press posts. Two bookings
    // make 200.
    backend.script('POST /reservations', { drop: 'before' });
    await payBySavedCard();
    await payBySavedCard();
    expect(debits()).toEqual({ card: 200 });
  });

  test('nor when the family goes back and orders again: it is told, and may then buy more', async () => {
    const screen = await openCheckout();
    backend.script('POST /reservations', { drop: 'after' });
    await payBySavedCard();
    // The lost order belongs to the checkout before. The next press reports it as paid, but
    // neither posts nor opens the success screen, which would show the wrong order.
    if (store.order) store.handOver(store.order);
    await payBySavedCard();
    expect([debits(), screen.showSuccess.mock.calls]).toEqual([{ card: 100 }, []]);
    expect(alerts().at(-1)).toMatch(/^Already paid/);

    await payBySavedCard();
    expect([debits(), screen.showSuccess.mock.calls.length]).toEqual([{ card: 200 }, 1]);
  });

  test('a page that was left offline is asked about before the next post', async () => {
    const screen = await openCheckout();
    await payByNewCard();
    const { page, press } = shownPage(screen);
    await press('approve');
    // The status can't be had when the page closes, nor at the next press. That press must not
    // post either, since the approval has already charged the card.
    backend.script('GET /payment_status', { drop: 'before', times: 2 });
    await page.close();
    await payByNewCard();
    expect(screen.showSuccess).not.toHaveBeenCalled();
    await payByNewCard();
    expect([postedBodies().length, screen.showSuccess.mock.calls.length]).toEqual([1, 1]);
  });

  test('a late reply does not touch the next order', async () => {
    const screen = await openCheckout();
    const reply = gate();
    backend.script('POST /reservations', { delay: reply.closed });
    const paying = payBySavedCard();
    // The order is replaced while its post is unanswered. The reply then belongs to a checkout
    // that has gone, so it may neither mark the new order as paid nor open its success screen.
    if (store.order) store.handOver(store.order);
    reply.open();
    await paying;
    expect([store.isPaid, screen.showSuccess.mock.calls]).toEqual([false, []]);
  });
});

describe('saved cards', () => {
  test('a CVV never goes with another card, and a refusal shows the server’s words', async () => {
    await openCheckout();
    store.setCvv('123');
    // Choosing another card empties the CVV, as it belongs to the card it was typed for.
    store.selectCard(32);
    expect(store.cvv).toBe('');
    await payBySavedCard(32);
    expect([alerts(), debits()]).toEqual([['Failed: Your bank declined this card'], {}]);
  });

  test.each([
    ['newer', 'Failed: Sold out'],
    ['older', 'Failed: Payment Failed'],
  ] as const)('a refused order tells why, but not in the older checkout: %s', async (generation, text) => {
    await openCheckout({ generation });
    backend.script('POST /reservations', { status: 422, body: { error: 'Sold out' } });
    await payBySavedCard();
    expect(alerts()).toEqual([text]);
  });

  test('an untyped CVV is not sent, and a word meant for STC Pay’s form is alerted', async () => {
    await openCheckout();
    backend.script('POST /reservations', { body: { message: 'request_invalid' } });
    await store.pay();
    // The key is left out altogether and not sent with an empty text.
    expect(postedBodies()[0]).not.toHaveProperty('checkout_cvv');
    expect(alerts()).toEqual(['Failed: request_invalid']);
  });

  test('that arrive late leave a form that was typed in', async () => {
    await openCheckout();
    // Stands for an account whose cards haven't loaded yet. When the two cards arrive, the choice
    // must stay on the form the family is typing in.
    UserStore.setPaymentInfo([]);
    store.noteCardTyped(false);
    await UserStore.getPaymentInfoAndWallet();
    expect([UserStore.account.payment_informations.length, store.cardChoice]).toEqual([2, 'new']);
  });

  test('after a removal the next card is chosen, and after the last the form', async () => {
    await openCheckout();
    backend.script(/^DELETE/, { body: '' });
    // The two cards go one after the other. The first removal moves the choice to card 32, and the
    // second leaves none to choose.
    for (const next of [32, undefined]) {
      store.deleteSavedCard(store.selectedCard?.id ?? 0);
      window.deviceControls.pressAlertButton('Ok');
      // The alert's button returns nothing to await, so the end of loading tells that the removal
      // is done.
      await until(() => !store.loading);
      expect(store.selectedCard?.id).toBe(next);
    }
    expect([store.cardChoice, UserStore.account.payment_informations]).toEqual(['new', []]);
  });
});

test('Apple Pay asks for the rest, and the reply completes its sheet', async () => {
  await openCheckout();
  // The platform is switched for this test and restored at its end, so that later tests run on the
  // usual one.
  const os = jest.replaceProperty(device, 'os', 'ios');
  window.deviceSetup = { applePay: 'approve' };
  store.setMethod('applePay');
  store.setWalletChecked(true);
  backend.script('POST /reservations', { status: 422 });
  await store.pay();
  await store.pay();
  const lines = [
    { label: '(2) Adult', amount: 100 },
    { label: 'Tavo Wallet', amount: -30 },
  ];
  // The wallet appears as a line of -30, so the lines add up to the 70 that the sheet asks for.
  // Each sheet waits for the order's reply: the 422 fails the first one, and the second press
  // opens a new one that succeeds.
  expect(asked('applePay')).toMatchObject([
    { lines, total: { amount: 70 } },
    { result: 'fail' },
    {},
    { result: 'success' },
  ]);
  expect(debits()).toEqual({ wallet: 30, card: 70 });
  os.restore();
});

test('Tamara needs a served phone, and leaves no key behind when it is cancelled', async () => {
  const screen = await openCheckout({ generation: 'older' });
  store.setMethod('tamara');
  await store.pay({ phone: '+966512345699' });
  expect([alerts(), postedBodies()]).toEqual([['The service is not available for this number'], []]);

  await store.pay({ phone: PHONE });
  expect(screen.openPage.mock.lastCall?.[0]).toBe('TamaraPayment');
  await shownPage(screen).decide('decline');
  await payBySavedCard();
  const [first, second] = postedBodies();
  expect(first).toMatchObject({ payment_gateway: 'tamara', tamara_instalments: 4, tamara_phone: PHONE });
  // The fields of the declined try must not stay in the order, or the saved card's post would
  // still name Tamara.
  expect(JSON.stringify(second)).not.toContain('tamara');
  // The one alert is about the first phone. Tamara's page has shown its refusal itself, so the
  // store doesn't repeat it.
  expect([alerts().length, debits()]).toEqual([1, { card: 100 }]);
});

// A well-formed answer without availability, or a 422, speaks about the phone. A refused token,
// too many requests, a page of HTML or a lost reply says nothing about it, so the family must not
// be told to change the number. In neither case is an order posted.
describe.each(['newer', 'older'] as const)('in the %s checkout Tamara blames', (generation) => {
  test.each([
    ['the phone', 'an answer without it', { body: { available_payment_methods: { tamara: {} } } }],
    ['the phone', 'an empty answer', { body: {} }],
    ['the phone', 'a refusal', { status: 422, body: '' }],
    ['something else', 'a refused token', { status: 401 }],
    ['something else', 'too many requests', { status: 429, body: '' }],
    ['something else', 'a page', { body: '<html>Maintenance</html>' }],
    ['something else', 'a lost reply', { drop: 'after' as const }],
  ])('%s after %s', async (blamed, _, reply) => {
    await openCheckout({ generation });
    store.setMethod('tamara');
    backend.script('/available_payment_methods/', reply);
    await store.pay({ phone: PHONE });
    const saysSo = store.tamaraResponse?.availability === false;
    const alert = saysSo ? 'The service is not available for this number' : expect.stringMatching(/^Failed: /);
    expect([saysSo, postedBodies()]).toEqual([blamed === 'the phone', []]);
    // The newer checkout leaves the message about the phone to `tamaraResponse`; the older one
    // alerts it.
    expect(alerts()).toEqual(saysSo && generation === 'newer' ? [] : [alert]);
  });
});

test.each(['newer', 'older'] as const)('STC Pay takes a second code after a wrong one: %s', async (generation) => {
  const screen = await openCheckout({ generation });
  store.setMethod('stcPay');
  await store.pay({ phone: PHONE });
  await store.checkSTCOtp('0000');
  expect([store.stcError?.text, debits()]).toEqual(['The code is not correct', {}]);
  await Promise.all([store.checkSTCOtp('1234'), store.checkSTCOtp('1234')]);
  // One capture for the wrong code and one for the right: the second of the two simultaneous calls
  // sends nothing.
  expect([backend.requests('/capture').length, screen.showSuccess.mock.calls.length]).toEqual([2, 1]);
  expect(debits()).toEqual({ carrier: 100 });
});

test.each(['newer', 'older'] as const)('a code "200" is a success at STC Pay too: %s', async (generation) => {
  const screen = await openCheckout({ generation });
  store.setMethod('stcPay');
  await store.pay({ phone: PHONE });
  // The code comes as text, not as a number, and must still be read as a success.
  backend.script('/capture', { edit: () => ({ code: '200', message: 'Captured' }) });
  await store.checkSTCOtp('1234');
  expect([alerts(), debits(), screen.showSuccess.mock.calls.length]).toEqual([[], { carrier: 100 }, 1]);
});

// The rows give the reply to the capture, the alert and what has been charged by then. The last
// row lets the capture happen and empties its reply, so 100 are already gone although a failure is
// shown.
test.each([
  ['refuses the code without a word', { status: 422, body: {} }, 'OTP Error', {}],
  ['isn’t reached', { drop: 'before' } as const, 'Failed: Payment Failed', {}],
  ['breaks down', { status: 502, body: { error: 'Bad Gateway' } }, 'Failed: Payment Failed', {}],
  ['says nothing', { edit: () => ({}) }, 'Failed: Payment Failed', { carrier: 100 }],
])('STC Pay blames the code only for a refusal, and no doubt charges twice: the server %s', async (...row) => {
  const [, script, told, charged] = row;
  await openCheckout();
  store.setMethod('stcPay');
  await store.pay({ phone: PHONE });
  backend.script('/capture', script);
  await store.checkSTCOtp('1234');
  expect([alerts(), store.stcError, debits()]).toEqual([[told], null, charged]);
  // One press may go to a warning.
  for (let press = 0; press < 2; press += 1) await store.checkSTCOtp('1234');
  // The total is 100 in each row: where nothing was charged, a later press captures it, and where
  // it was, the presses must not capture again.
  expect(debits()).toEqual({ carrier: 100 });
});

test("STC Pay's error line goes by itself, and a newer one stays its own time", () => {
  jest.useFakeTimers();
  // This line would go at 10 seconds. The next one comes at 9 and is due at 19, so the first timer
  // must not remove it: at 18.999 it still stands, and 1 ms later it is gone.
  showStcError('The code is not correct', 10_000);
  jest.advanceTimersByTime(9000);
  showStcError('The code has expired', 10_000);
  jest.advanceTimersByTime(9999);
  expect(store.stcError?.text).toBe('The code has expired');
  jest.advanceTimersByTime(1);
  expect(store.stcError).toBeNull();
});

test('a guest without an account books under the typed name, and the ticket belongs to the phone', async () => {
  await startApp({ city: 2 });
  const cart = await cartOf(601, 'tavo');
  cart.setCount(optionOf(cart, 'Adult'), 'adults', 1);
  const screen = checkoutOf(cart, 'newer');
  await payByNewCard();
  await shownPage(screen).decide('approve');
  expect(postedBodies()).toMatchObject([{ name: 'Typed Name', email: 'typed@example.test' }]);
  // A guest has no account to list bookings by, so they are asked for by device. The second
  // device, which booked nothing, must get an empty list.
  const listedOn = async (deviceId: string) => (await Api.getReservations(null, deviceId)).data.upcoming_reservations;
  expect([await listedOn('phone-1'), await listedOn('phone-2')]).toMatchObject([[{ status: 'confirmed' }], []]);
});

test('a member whose account lacks a name books under the typed one', async () => {
  await openCheckout();
  // An empty name counts as missing. The email is taken from the account all the same, so each
  // field is filled by itself.
  UserStore.editAccount({ name: '' });
  await payBySavedCard();
  expect(postedBodies()).toMatchObject([{ name: 'Typed Name', email: 'sara@example.test' }]);
});

test('a package is posted as one, and its status is asked for as one', async () => {
  const screen = await openCheckout({ generation: 'older', order: { package: { id: 813, quantity: 2 } } });
  await payByNewCard();
  const { page, press } = shownPage(screen);
  await press('approve');
  await page.close();
  // The status question has to carry the type too, not just the post, for the approval to be
  // found.
  expect(backend.requests('/payment_status')[0]?.query.reservation_type).toBe('package');
  expect([debits(), screen.showSuccess.mock.calls.length]).toEqual([{ card: 100 }, 1]);
});
