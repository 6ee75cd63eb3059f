/*
 * Pays for tickets and fills a wallet through `Api`, then asks the server again to see what was
 * really kept. Addresses found in the replies are opened with a plain `send`. The steps inside a
 * test build on each other: tickets are paid before the PIN is tried, and the payment page is
 * approved before the balance is read.
 */
import { openCheckout, payBySavedCard } from '@test/checkout';
import { backend, startApp } from '@test/stores';

import { NewPaymentsStore, UserStore } from '@/stores';

import { Api } from '.';
import { asText, send } from './http';

const SARA = 'sample-token-501';
/**
 * `toMatchObject` compares the status alone, so the rest of the failure may vary.
 */
const refused = (status: number) => ({ response: { status } });
const fetched = async (url?: string | null) => (await send({ url: url ?? '', read: asText })).data;

async function bookings(token: string) {
  return (await Api.getReservations(token, 'phone-1')).data.upcoming_reservations ?? [];
}

test('paid tickets have a code and a document, are redeemed once by the PIN, and are nobody else’s', async () => {
  await openCheckout();
  await payBySavedCard(32);
  await payBySavedCard();
  const [booking, ...others] = await bookings(SARA);
  // The zeros only satisfy the types: if nothing was booked, the next expectation fails first.
  const [id = 0, ticket = { id: 0 }] = [booking?.id, booking?.tickets?.[0]];
  expect([booking?.tickets?.length, others, await bookings('sample-token-502')]).toEqual([2, [], []]);

  expect(await fetched(ticket.barcode)).toMatch(/^GIF8/);
  // The `s` flag lets the dot cross line breaks; the page count of 2 matches the two tickets.
  expect(await fetched(Api.ticketDocumentUrl(id, 2, SARA))).toMatch(/^%PDF.*\/Count 2/s);
  await expect(fetched(Api.ticketDocumentUrl(id, 2, 'sample-token-502'))).rejects.toMatchObject(refused(404));
  const { data: shared } = await Api.getReservationShareURL(UserStore.account_essentials, id, 2);
  expect(shared.share_url).not.toContain(SARA);
  expect(await fetched(shared.share_url)).toMatch(/^%PDF/);

  await expect(Api.redeem_via_code('0000', ticket, UserStore.account)).rejects.toMatchObject(refused(404));
  // The wrong PIN left the ticket unused, so this succeeds; the repeat gets 422, and the second
  // ticket stays unused.
  await Api.redeem_via_code('1234', ticket, UserStore.account);
  await expect(Api.redeem_via_code('1234', ticket, UserStore.account)).rejects.toMatchObject(refused(422));
  expect((await bookings(SARA))[0]?.tickets?.map(({ used }) => used)).toEqual([true, false]);
});

test('the server takes no card number', async () => {
  await openCheckout();
  const order = { ...NewPaymentsStore.reservationData, checkout_payment_token: '4242 4242 4242 4242' };
  await expect(Api.createReservation(order, UserStore.account_essentials)).rejects.toMatchObject(refused(400));
  // `splice(0)` returns the recorded faults and empties the list in one step.
  expect(backend.faults.splice(0)).toEqual([expect.stringContaining('card number')]);
});

test('a coupon fills the wallet once, and a top-up not before its page is approved', async () => {
  await startApp({ member: true });
  await Api.checkCouponCode('welcome25', SARA);
  await expect(Api.checkCouponCode('WELCOME25', SARA)).rejects.toMatchObject(refused(422));
  const { data: topUp } = await Api.addToWallet(501, SARA, 100);
  expect((await Api.checkPaymentStatus(SARA, undefined, null, 1)).data.payment_status).toBeNull();

  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  await send({ url: topUp.payment_link ?? '', method: 'post', headers, body: 'decision=approve', read: asText });
  // 30 was there before, the coupon adds 25 and the approved top-up 100, which makes 155. The
  // newest entry comes first.
  expect((await Api.getWallet(501, SARA)).data).toMatchObject({
    balance: 155,
    transaction_logs: [{ amount: 100 }, { amount: 25 }, { amount: 30 }],
  });
});
