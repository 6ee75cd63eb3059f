/*
 * Journeys through the list of bookings and the tickets opened from it: paying, redeeming,
 * sharing, downloading, failing and logging in. Most tests put paid bookings straight into the
 * backend and start the app afterwards, so the list finds them on its first load. Failures are
 * scripted per request and used up in order, after which the real backend answers again. The
 * results are read from the screen, from what the device was asked to do and from the ticket
 * objects that the backend holds.
 */
import { readFile } from 'node:fs/promises';

import { dateAt } from '../../server/catalogue/calendar';
import { expect, test } from '../support/journey';
import { addPaidBooking, confirmedCards, openNewestTickets, redeemWithPin } from '../support/steps/bookings';
import { payByNewCard } from '../support/steps/checkout';
import { orderTwoAdults } from '../support/steps/tickets';

/**
 * Method and path together, used both to script the list and to look up whether it was asked for.
 */
const LIST = 'GET /v1/reservations';
const NONE = 'There is no current bookings.';

test('a booking just paid stands in the list without a refresh', async ({ phone, page }) => {
  await phone.start({ member: true, city: 2 });
  // The list is opened while still empty, so it has been loaded before the purchase. The new
  // booking can then not come from a first load.
  await phone.tab('My Tickets').click();
  await expect(phone.text(NONE)).toBeVisible();
  await phone.shot('bookings-none');

  await orderTwoAdults(phone);
  await payByNewCard(page, phone);
  await phone.button('View ticket').click();
  await expect(confirmedCards(page)).toContainText('100 SAR');
});

test('the venue redeems the ticket on show, and only with the right PIN', async ({ phone, page, backend }) => {
  addPaidBooking(backend, { activityId: 502, date: dateAt(-9), partner: 'rayna' });
  addPaidBooking(backend, { activityId: 503, status: 'manual_support' });
  addPaidBooking(backend, { activityId: 504, partner: 'reserve_out' });
  const { tickets } = addPaidBooking(backend, { price: 1234.5, time: '04:00 PM' });
  await phone.start({ member: true });
  await phone.tab('My Tickets').click();
  // Four bookings were added, but only two count as confirmed cards. The newest stands first,
  // which is why the next check can look for the last one added.
  await expect(confirmedCards(page)).toHaveCount(2);
  // The price of 1234.5 has to come out as 1,234.50, with a comma for the thousands and two
  // decimals.
  await expect(confirmedCards(page).first()).toContainText(/04:00 PM.*1,234\.50 AED/);
  await expect(phone.button(/^Payment pending/)).toBeDisabled();
  await expect(phone.text('Past purchases')).toBeVisible();
  await phone.shot('bookings');

  await openNewestTickets(page, phone);
  // The card in the list shows the same time, so the second match is the one on the ticket.
  await expect(phone.text('04:00 PM').nth(1)).toBeInViewport();
  await phone.shot('ticket');
  // Turning to the second ticket matters for the end of the test: the one on show has to be
  // redeemed, not simply the first unused one.
  await phone.button('Page 2 of 2').click();
  await expect(phone.text('Ticket 2 of 2')).toBeInViewport();
  await expect(phone.button('Page 2 of 2')).toHaveAttribute('aria-selected', 'true');
  await phone.button('Redeem').click();
  await expect(page.getByPlaceholder('Redeem code...')).toBeFocused();
  await expect(page.getByPlaceholder('Redeem code...')).toHaveAttribute('type', 'password');
  await phone.shot('ticket-pin');
  await phone.button('Cancel').click();

  // A wrong PIN and a failing server get different messages, and neither may use up the ticket.
  // The last call goes without a script and with the helper's own PIN, and succeeds.
  await redeemWithPin(page, phone, '0000');
  await phone.answerAlert('We could not find a ticket with this pincode');
  backend.script('POST /redeem_pincode', { status: 500 });
  await redeemWithPin(page, phone);
  await phone.answerAlert('Something went wrong, please try again later');
  await redeemWithPin(page, phone);
  await phone.answerAlert(`The ticket ID is ${tickets[1]?.id}`);
  await expect(page.getByLabel('Redeemed')).toBeInViewport();
  await expect(phone.button('Redeem')).toHaveCount(0);
  // These are the backend's own objects, so the redeeming shows in them. Only the ticket at index
  // 1, page 2, is used.
  expect(tickets.map(({ used }) => used)).toEqual([false, true]);
  await phone.shot('ticket-redeemed');
});

test('the document opens and the link is shared, and no token leaves the app', async ({ phone, page, backend }) => {
  const { id } = addPaidBooking(backend);
  await phone.start({ member: true });
  await phone.tab('My Tickets').click();
  await openNewestTickets(page, phone);

  // The link comes when the tickets are closed: no sheet may cover what the family does by then.
  let answer = () => {};
  // Holds the reply back until answer() is called, which happens after the tickets are closed.
  backend.script('POST /shared_reservations', { delay: new Promise<void>((resolve) => (answer = resolve)) });
  // Starts to listen before the press, as a response that came earlier would be missed.
  const late = page.waitForResponse(/shared_reservations/);
  await phone.button('Share').click();
  await phone.button('Close').click();
  answer();
  // The late reply has to be in before the tickets open again, or it might count as an answer to
  // one of the presses below.
  await (await late).finished();
  await openNewestTickets(page, phone);

  // Three useless replies, and an empty script that lets the real one through. Together with the
  // late link that makes five presses, of which just one may end in a share.
  for (const script of [{ status: 500 }, { body: '<html>Maintenance</html>' }, { body: { share_url: null } }, {}]) {
    backend.script('POST /shared_reservations', script);
    await phone.button('Share').click();
  }
  await expect.poll(() => phone.asked('share')).toMatchObject([{ url: expect.stringContaining('/shared_tickets/') }]);

  for (const script of [{ status: 500 }, { body: '<html>Maintenance</html>' }]) {
    backend.script(`GET /reservations/${id}`, script);
    await phone.button('Download your ticket').click();
    // Any text will do: what counts is that a failure is told at all, and that a page of HTML
    // isn't saved as a ticket.
    await phone.answerAlert(/./);
  }
  // The wait has to stand before the press, because the download may begin at once.
  const download = page.waitForEvent('download');
  await phone.button('Download your ticket').click();
  // In latin1 each byte becomes one character, so a binary file can be read as text and its first
  // characters compared.
  expect(await readFile(await (await download).path(), 'latin1')).toMatch(/^%PDF-/);
  await expect(phone.button('Close')).toBeHidden();

  // Gathers the device's whole log and the address of the download into one text, so that the
  // token is found wherever it might hide.
  const handedOut = JSON.stringify([await page.evaluate(() => window.deviceLog), (await download).url()]);
  expect(handedOut).not.toContain(backend.world.users[0]?.authentication_token);
});

test('on iOS the document has a screen of its own', async ({ phone, page, backend }) => {
  const { id } = addPaidBooking(backend);
  await phone.start({ member: true }, { os: 'ios', notch: true });
  await phone.tab('My Tickets').click();
  await openNewestTickets(page, phone);
  await phone.shot('ticket-ios');
  await phone.button('Download your ticket').click();
  // With this os the button leads to a screen, where the test above got a download. The tickets
  // have to be closed by then, or they would cover it.
  await expect.poll(phone.route).toBe('PDFTicket');
  expect(await page.evaluate(() => window.app.params())).toMatchObject({ reservID: id, tenantID: 1 });
  await expect(phone.text('Ticket 1 of 2')).toBeHidden();
});

test('a failed load is not "no bookings", and a bare booking opens and closes', async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  backend.script(LIST, { status: 500 });
  await phone.tab('My Tickets').click();
  await phone.answerAlert(/./);
  await expect(phone.text(NONE)).toBeHidden();

  // Nearly everything that a booking can lack is null, and the list of past ones as well, so
  // neither may be taken for granted when drawing.
  const bare = { id: 1, partner: 'tavo', status: 'confirmed', activity: null, tickets: null, price: null };
  backend.script(LIST, { body: { upcoming_reservations: [bare], past_reservations: null } });
  await phone.button('Retry').click();
  await confirmedCards(page).click();
  await expect(phone.text('This booking has no tickets yet.')).toBeVisible();
  await phone.shot('ticket-none');
  await phone.button('Close').click();

  backend.script(LIST, { body: '<html>Maintenance</html>' });
  await phone.button('Refresh').click();
  await phone.answerAlert(/./);
  // A failed refresh has to give the button back and keep the card from the last good load.
  await expect(phone.button('Refresh')).toBeEnabled();
  await expect(confirmedCards(page)).toHaveCount(1);
});

test('the tab asks to log in, and afterwards shows that account’s bookings', async ({ phone, page, backend }) => {
  addPaidBooking(backend, { userId: 502 });
  await phone.start();
  await phone.tab('My Tickets').click();
  await page.getByPlaceholder('name@example.com').fill('khalid@example.test');
  await page.getByPlaceholder('Password').fill('family456');
  await phone.button('Log in').click();
  // The log-in ends at Home and not at the bookings, so the tab is pressed again.
  await expect.poll(phone.route).toBe('Home');
  await phone.tab('My Tickets').click();
  await expect(confirmedCards(page)).toHaveCount(1);
});

test('a guest without a token has no bookings', async ({ phone, backend }) => {
  await phone.start({ account: { is_guest: true } });
  await phone.tab('My Tickets').click();
  await expect(phone.text(NONE)).toBeVisible();
  // The empty list must come without asking the server, as there is no token to ask with.
  expect(backend.requests(LIST)).toEqual([]);
});

test('bookings and tickets in Arabic', async ({ phone, page, backend }) => {
  addPaidBooking(backend, { activityId: 502, date: dateAt(-9) });
  addPaidBooking(backend, { activityId: 503, status: 'pending' });
  // Three persons give three tickets, which the page count below relies on.
  addPaidBooking(backend, { persons: 3 });
  await phone.start({ member: true, locale: 'ar' });
  await phone.tab('تذاكري').click();
  await expect(confirmedCards(page)).toHaveCount(2);
  await phone.shot('bookings-ar');
  await openNewestTickets(page, phone);
  await expect(phone.text('تذكرة 1 من 3')).toBeInViewport();
  await phone.shot('ticket-ar');
  // The PIN is 1234 typed in Arabic-Indic digits, and has to be taken like the Latin ones.
  await redeemWithPin(page, phone, '١٢٣٤');
  await phone.answerAlert('تم استخدام التذكرة');
});
