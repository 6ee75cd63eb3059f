/*
 * Follows what a member has bought or reserved, from the list to a ticket's redeeming, sharing and
 * download or to a table's cancelling. Bookings are put into the backend or scripted as replies
 * before the list is opened. Results are read both from the screen and from the requests sent,
 * since the number and order of requests matter when a table is cancelled.
 */
import { dateAt } from '../../server/catalogue/calendar';
import { expect, test } from '../support/journey';
import {
  addPaidBooking,
  addTable,
  cancelFirstTable,
  confirmedCards,
  showTables,
  VENUE_PIN,
} from '../support/steps/bookings';

const LIST = 'GET /v1/reservations';
const PARTNER = /reservation\/cancel$/;
/**
 * Matches a path that ends in a booking's number, whatever the method, so the deletions still have
 * to be picked out by DELETE.
 */
const DELETION = /reservations\/\d+$/;

// void drops the value of the assignment, so the hook returns nothing.
test.beforeEach(({ backend }) => void (backend.world.config.home_screen = 1));

test('the second ticket is redeemed and shared, and the document dims the screen again', async ({
  phone,
  page,
  backend,
}) => {
  // Nine days back puts this booking under the past purchases, while the second one is the card
  // that gets opened below.
  addPaidBooking(backend, { activityId: 502, date: dateAt(-9) });
  const { tickets } = addPaidBooking(backend);
  const brightness = async () => (await phone.asked('brightness')).map(({ action }) => action);
  await phone.start({ member: true });
  await phone.open('Bookings');
  await expect(phone.text('Past purchases')).toBeVisible();
  await phone.shot('older-bookings');

  await confirmedCards(page).click();
  await phone.button('Page 2 of 2').click();
  await expect(phone.button('Page 2 of 2')).toHaveAttribute('aria-selected', 'true');
  await phone.shot('older-ticket');
  await phone.button('Redeem').click();
  await page.getByPlaceholder('Redeem code...').fill(VENUE_PIN);
  await phone.button('Redeem').last().click();
  await phone.answerAlert(`The ticket ID is ${tickets[1]?.id}`);
  await expect(page.getByLabel('Redeemed')).toBeInViewport();
  // These are the objects handed out before the redeeming, read again now: only the ticket on page
  // 2 may have changed.
  expect(tickets.map(({ used }) => used)).toEqual([false, true]);

  await phone.button('share').click();
  await phone.shot('older-ticket-share');
  await phone.button('ok').click();
  await expect(phone.text('Do you want to share the reservation?')).toBeHidden();
  expect(await phone.asked('share')).toMatchObject([{ url: expect.stringContaining('/shared_tickets/') }]);

  expect(await brightness()).toEqual(['forceFull']);
  // Starts listening before the tap, as a download that begins at once would otherwise be missed;
  // the promise is awaited further down.
  const download = page.waitForEvent('download');
  await phone.button('Download your ticket').click();
  await expect.poll(brightness).toEqual(['forceFull', 'restore']);
  const handedOut = JSON.stringify([await page.evaluate(() => window.deviceLog), (await download).url()]);
  // The member's token must show up neither in anything handed to the device nor in the address of
  // the download.
  expect(handedOut).not.toContain(backend.world.users[0]?.authentication_token);
});

test('after a failed load, each purchase answers a tap by its status', async ({ phone, backend }) => {
  await phone.start({ member: true });
  // Fails every load until the returned function is called, so the failure lasts however often the
  // app asks.
  const mend = backend.script(LIST, { status: 500, times: Infinity });
  await phone.open('Bookings');
  await phone.answerAlert(/./);
  // A failed load must not pass for an empty list.
  await expect(phone.text('No purchases have been made')).toBeHidden();

  mend();
  // One purchase for each answer: pending with the partner rayna is 'Not refundable', pending with
  // tavo is 'Not confirmed', and the confirmed one opens its ticket. There, can_cancel being true
  // still brings no button to cancel or modify.
  const upcoming_reservations = [
    { id: 1, partner: 'tavo', status: 'confirmed', can_cancel: true, activity: { name: 'Zoo' }, tickets: [{ id: 5 }] },
    { id: 2, partner: 'rayna', status: 'pending', can_cancel: true, activity: { name: 'Park' } },
    { id: 3, partner: 'tavo', status: 'pending', activity: { name: 'Pool' } },
  ];
  backend.script(LIST, { body: { upcoming_reservations } });
  await phone.button('Retry').click();
  await phone.button(/Park/).click();
  await phone.answerAlert('Not refundable');
  await phone.button(/Pool/).click();
  await phone.answerAlert('Not confirmed');
  await phone.button(/Zoo/).click();
  await expect(phone.button('Download your ticket')).toBeVisible();
  await expect(phone.button(/^(Cancel|Modify)$/)).toHaveCount(0);
});

test('a table is deleted only after the restaurant has agreed, which is asked once', async ({
  phone,
  page,
  backend,
}) => {
  addTable(backend, 7001);
  addTable(backend, 7002);
  const visitsAsked = () => backend.requests(PARTNER).map(({ query }) => query.visitId);
  const deletions = () => backend.requests(DELETION).filter(({ method }) => method === 'DELETE');
  await phone.start({ member: true });
  await phone.open('Bookings');
  await expect(phone.text('No purchases have been made')).toBeVisible();
  await phone.shot('older-bookings-none');
  await showTables(page);
  await expect(confirmedCards(page)).toHaveCount(2);

  // The restaurant refuses once. Without its consent no deletion may be sent, so the list of
  // deletions stays empty.
  backend.script(PARTNER, { body: { error: 'Too late' } });
  await cancelFirstTable(page, phone);
  await phone.answerAlert("Sorry, we couldn't cancel your booking");
  expect(deletions()).toEqual([]);

  await cancelFirstTable(page, phone);
  await expect(confirmedCards(page)).toHaveCount(1);
  // 7002 stands first and was asked about twice, as the first answer was a refusal. Only the
  // second led to a deletion.
  expect([visitsAsked(), deletions().length]).toEqual([['7002', '7002'], 1]);

  backend.script(DELETION, { status: 500 });
  await cancelFirstTable(page, phone);
  await phone.answerAlert('Retry', 'Retry');
  await expect(phone.text('No bookings have been made')).toBeInViewport();
  // 7001 was asked about once although its deletion failed: Retry repeats the deletion alone. One
  // earlier deletion, the failed one and the repeated one make three.
  expect([visitsAsked(), deletions().length]).toEqual([['7002', '7002', '7001'], 3]);
});

test('a guest without a token sees the empty tabs', async ({ phone, backend }) => {
  await phone.start({ account: { is_guest: true } });
  await phone.open('Bookings');
  await expect(phone.text('No purchases have been made')).toBeVisible();
  // Without a token the app must show the empty tab without sending a request for the list.
  expect(backend.requests(LIST)).toEqual([]);
});
