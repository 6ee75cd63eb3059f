/*
 * Journeys through the screen of one activity, checked on the screen itself, in what the app asked
 * of the device and in what the backend was asked or has stored. A test first sets its scene by
 * changing an activity or scripting a reply, then starts the app and reaches the screen by params,
 * by a link or from a suggestion. A script serves one request and is then used up, in the order
 * given, so it has to stand before the step that triggers its request. What the backend stores is
 * mostly polled, because the screen may change before the request has arrived.
 */
import { expect, test } from '../support/journey';
import { khalid, logIn, openLoginForm } from '../support/steps/account';
import {
  backTo,
  changeActivity,
  events,
  expectOnTop,
  heading,
  linksOpened,
  nulls,
  openActivity,
} from '../support/steps/activity';
import { addPaidBooking } from '../support/steps/bookings';
import { payNow, postedOrders, typeCard } from '../support/steps/checkout';
import { addTickets, buyNow } from '../support/steps/tickets';

test('a member reads an activity from top to bottom, and buys', async ({ phone, page, backend }) => {
  // Neither free nor priced. The check for a missing AED near the end needs this, and it has to be
  // set before the start so that the app loads the changed record.
  changeActivity(backend, 508, { free_activity: false, price: null });
  await phone.start({ member: true });
  // The card's name differs from the stored one on purpose: seeing the real heading proves that
  // the screen loads activity 501 and doesn't keep what the card brought along.
  const card = { id: 501, name: 'From a card' };
  await phone.open('ActivityFlow', { screen: 'Activity', params: { activity: card } });
  await expect(heading(page, 'Splash Bay Water Park')).toBeVisible();
  await expect(phone.text('5 AED Cashback').last()).toBeVisible();
  await phone.shot('top');

  await phone.button('Read more').first().click();
  await expect(phone.text(/Run by .* in /)).toBeVisible();

  await phone.button('Add to favorites').click();
  await expect(phone.button('Remove from favorites')).toBeVisible();
  // The button's new label alone doesn't prove that the server took the favorite, so its own
  // record of the member is polled as well.
  await expect.poll(() => backend.world.users[0]?.favoriteIds).toContain(501);

  await phone.button('Photo 1').click();
  await phone.shot('lightbox');
  await phone.button('Close').click();

  await phone.tab('Timing').click();
  await expect(phone.text('10:00 AM - 8:00 PM')).toHaveCount(7);
  await phone.shot('timing');
  await phone.tab('Location').click();
  await phone.text('Open in Maps').click();
  await phone.shot('location');
  await phone.button('Call').click();
  await phone.button('View Website').click();
  // The list is compared whole and in order, so a link opened twice or one too many fails too. The
  // coordinates are matched only by pattern, since the decimals don't matter here.
  await expect
    .poll(() => linksOpened(phone))
    .toEqual([
      expect.stringMatching(/\/maps\/dir\/\?api=1&destination=25\.\d+,55\.\d+$/),
      'tel:+97140000000',
      `${backend.url}/partners/vendors/101`,
    ]);
  await phone.button('Share').click();
  await expect.poll(() => phone.asked('share')).toMatchObject([{ url: `${backend.url}/activities/501?locale=en` }]);

  await phone.button('Download').click();
  await expectOnTop(page, 'Pdf');
  // The document is shown by a viewer page of the backend, which gets the PDF's address as a query
  // parameter. The page sits in an iframe, so its text has to be looked for inside that frame.
  await expect.poll(() => backend.requests('/partners/viewer')[0]?.query.url).toBe(`${backend.url}/documents/501.pdf`);
  await expect(page.frameLocator('iframe').getByText(/a lazy river/)).toBeVisible();
  await phone.shot('document');
  await backTo(phone, 'Activity');

  await phone.button('Buy now').click();
  // What goes on to the tickets is the loaded activity with its real name, not the card that the
  // screen was opened with.
  await expectOnTop(page, 'NewTickets', { activity: { name: 'Splash Bay Water Park', tour_items: [{}] } });
  expect(await events(phone, 'activityBuyClicked')).toMatchObject([{ activity_id: 501 }]);
  await backTo(phone, 'Activity');

  await heading(page, 'You might also like...').scrollIntoViewIfNeeded();
  await expect(phone.button(/Kite Morning/)).not.toContainText('AED');
  await phone.shot('bottom');
  await phone.button(/Evening Desert Safari/).click();
  await expect(heading(page, 'Evening Desert Safari')).toBeVisible();
  await phone.tab('Terms & conditions').click();
  await expect(phone.text('Please arrive 15 minutes early.')).toBeVisible();
  await phone.shot('terms');
  // The way back from the suggestion is expected to end at Home, not at the activity it was opened
  // from.
  await backTo(phone, 'Home');
});

test('each kind of activity leads a guest to its own way of booking', async ({ phone, page, backend }) => {
  // With its payment gateway taken away, 505 has to lead to Tickets, while 502 and 503 go to
  // NewTickets.
  changeActivity(backend, 505, { payment_gateway: undefined });
  await phone.start({ account: { is_guest: true } });

  // A row holds the activity, the button to press, the screen that must open and the params it
  // must get. The pattern takes a button such as "Buy 2" but refuses "Buy now", so 502 and 503 are
  // bought by the button of one ticket, and the chosen time has to travel along as timeOption.
  for (const [id, button, route, params] of [
    [502, /^Buy (?!now)/, 'NewTickets', { timeOption: expect.any(String) }],
    [503, /^Buy (?!now)/, 'NewTickets', { timeOption: expect.any(String) }],
    [504, 'Reserve a table', 'ReserveOut', {}],
    [505, 'Buy now', 'Tickets', {}],
  ] as const) {
    await openActivity(phone, id);
    // The picture waits until the load has been asked for. A count that has already passed one
    // would never match, so a doubled load seen here fails.
    await expect.poll(() => backend.requests(`/activities/${id}`).length).toBe(1);
    await phone.shot(`kind-${id}`);
    await phone.button(button).first().click();
    await expectOnTop(page, route, { activity: { id }, ...params });
    await backTo(phone, 'Activity');
    // Going Home closes the screen, so the next row starts with a fresh one. The activities after
    // the loop are opened without this step, to see the screen take over a new one.
    await backTo(phone, 'Home');
  }

  await openActivity(phone, 514);
  await phone.button('Buy now').click();
  // For 514 the same button leads out of the app, to the vendor's page, and to no booking screen.
  expect(await linksOpened(phone)).toEqual([`${backend.url}/partners/vendors/107`]);

  // The open screen is given another activity: a free one, which has nothing to book.
  await openActivity(phone, 508);
  await expect(phone.button('Buy now')).toHaveCount(0);
  // With nothing to book there are no tickets to show first, so the terms are the tab that stands
  // open.
  await expect(phone.tab('Terms & conditions')).toHaveAttribute('aria-selected', 'true');
  await phone.shot('kind-free');

  // Only the id is of use here, as activity is expressly undefined. The screen has to load 501 by
  // itself and then go on to the tickets without a press on the button.
  await phone.open('ActivityFlow', {
    screen: 'Activity',
    params: { activity: undefined, id: 501, redirect_to_buy: true },
  });
  await expectOnTop(page, 'NewTickets', { activity: { id: 501 } });
  await backTo(phone, 'Activity');
  // The redirect was meant for 501 alone. The heading is awaited first, because a redirect left
  // over would follow the load, and a check made before that would prove nothing.
  await openActivity(phone, 502);
  await expect(heading(page, 'Evening Desert Safari')).toBeVisible();
  await expectOnTop(page, 'Activity');
});

test('the referral code of a link outlasts a log-in, and goes with the order', async ({ phone, page, backend }) => {
  // City 2 is the one that activity 601 belongs to, so no question about switching cities comes in
  // between.
  await phone.start({ city: 2 }, { initialLink: 'https://app.tavo.test/activities/601?referral_code=AB12&locale=en' });
  await phone.button('Buy now').click();
  await openLoginForm(phone);
  await logIn(phone, khalid);
  await expectOnTop(page, 'Activity');

  // Logging in leads back to the activity but doesn't carry on buying, so the button is pressed
  // again. The code came only with the link that started the app, and has to be kept through all
  // of this until the order is posted.
  await phone.button('Buy now').click();
  await addTickets(phone, 'Adult');
  await buyNow(phone);
  await typeCard(page);
  await payNow(phone);
  await expect.poll(() => postedOrders(backend)).toMatchObject([{ referral_code: 'AB12' }]);
});

test('logged out, whatever needs an account asks for one', async ({ phone, page }) => {
  await phone.start();
  await openActivity(phone, 501);
  for (const name of ['Buy now', /^Buy (?!now)/, 'Add to favorites', 'Share', 'Download']) {
    await phone.button(name).first().click();
    // Only "Buy now" has its params checked: the log-in is told which activity was to be bought
    // and to hide its way back. For the others it is enough that the log-in opens.
    await expectOnTop(page, 'LoginModal', name === 'Buy now' ? { showback: false, activity: { id: 501 } } : {});
    await backTo(phone, 'Activity');
  }
  // A purchase stopped by the log-in is not logged as a buy click, whereas the press on the
  // favorite is logged although it was stopped as well.
  expect(await events(phone, 'activityBuyClicked')).toEqual([]);
  expect(await events(phone, 'favouriteClicked')).toMatchObject([{ type: 'add' }]);

  await phone.button('Buy now').click();
  await phone.button('Continue As Guest').click();
  await expectOnTop(page, 'Activity');
  // Continuing as a guest only returns to the activity, so buying takes a second press.
  await phone.button('Buy now').click();
  await expectOnTop(page, 'NewTickets');
});

test('a link to another city’s activity starts the app, before the cities are known', async ({
  phone,
  page,
  backend,
}) => {
  // The promise runs its function at once, so sendCities is already the real resolve when the
  // script is in place. The reply with the cities stays back until it is called.
  let sendCities = () => {};
  backend.script('/tenants', { delay: new Promise<void>((resolve) => (sendCities = resolve)) });
  const link = 'https://app.tavo.test/activities/601?locale=en';
  await phone.start({ member: true }, { initialLink: link });
  // More than one request is allowed, since the activity may be asked for again while the cities
  // are still missing.
  await expect.poll(() => backend.requests('/activities/601').length).toBeGreaterThan(0);
  await phone.shot('loading');
  sendCities();

  await phone.answerAlert('This is an activity from Riyadh', 'No');
  await expectOnTop(page, 'Home');
  expect(backend.world.users[0]?.cityId).toBe(1);

  // The same link now reaches a running app. Having said "No" before must not keep the question
  // from being asked again.
  await phone.openLink(link);
  await phone.answerAlert('This is an activity from Riyadh', 'Yes');
  await expect(phone.text(/^SAR \d+/).first()).toBeVisible();
  await expect.poll(() => backend.world.users[0]?.cityId).toBe(2);
  expect(await events(phone, 'citySelected')).toMatchObject([{ source: 'activity' }]);
  await phone.shot('switched');
});

test('following an activity to another city keeps the language', async ({ phone, backend }) => {
  await phone.start({ member: true, locale: 'ar' });
  await phone.open('ActivityFlow', { screen: 'Activity', params: { id: 601 } });
  await phone.answerAlert('الرياض', 'نعم');
  await expect(phone.tab('تذاكر')).toBeVisible();
  // City and language are compared together in the server's record: a switch that stored the city
  // but fell back to another language would never match.
  await expect.poll(() => backend.world.users[0]).toMatchObject({ cityId: 2, locale: 'ar' });
});

test('a failed load, a page of HTML and a record of nulls all leave a way on', async ({ phone, page, backend }) => {
  await phone.start({ member: true });

  // Two scripts for the same address are served in turn: the load gets the 500, the first Retry
  // gets the HTML, and the second Retry finds no script left and gets the real record.
  backend.script('/activities/501', { status: 500 });
  backend.script('/activities/501', { body: '<html>Bad gateway</html>' });
  await phone.open('ActivityFlow', { screen: 'Activity', params: { id: 501 } });
  await phone.answerAlert('Network Error');
  await phone.shot('failed');
  await phone.button('Retry').click();
  await phone.answerAlert('Network Error');
  await phone.button('Retry').click();
  await expect(heading(page, 'Splash Bay Water Park')).toBeVisible();
  await backTo(phone, 'Home');

  // Only the second request, the one for the ticket data, fails here. The activity itself loads,
  // so the Tickets tab is missing but "Buy now" has to stay.
  backend.script(/platform.*activities/, { status: 500 });
  await openActivity(phone, 503);
  await expect(phone.tab('Tickets')).toHaveCount(0);
  await expect(phone.button('Buy now')).toBeVisible();
  await backTo(phone, 'Home');

  backend.script('/activities/502', {
    // The real record is emptied and only the id and the place name are put back. The page then
    // has a place to name but no position, so there must be no button for the map.
    edit: (record: object) => ({ ...nulls(record), id: 502, location_name: 'Dunes' }),
  });
  await openActivity(phone, 502);
  await expect(phone.text('Dunes')).toBeVisible();
  await expect(phone.text('Open in Maps')).toHaveCount(0);
  await phone.shot('nulls');
  await phone.button('Back').click();
  await expectOnTop(page, 'Home');
});

test('a message to the business survives a failed sending', async ({ phone, backend }) => {
  // With a mail address as its ticket link, 514 opens a message form on "Buy now" instead of a
  // link.
  changeActivity(backend, 514, { ticket_url: 'mailto:hello@cinema.test' });
  backend.script('/activity_messages', { status: 500 });
  await phone.start({ member: true });
  await openActivity(phone, 514);

  await phone.button('Buy now').click();
  await phone.field('Can you tell me more about your services?').fill('Is there a lift?');
  await phone.shot('message');
  await phone.button('Send message').click();
  await phone.answerAlert('Error');
  await phone.button('Buy now').click();
  // Nothing is typed this time: the text has to be still there from the failed attempt. The stored
  // messages are compared as a whole list, so the failed one must not have been saved.
  await phone.button('Send message').click();
  await phone.answerAlert('Your message has been sent');
  expect(backend.world.catalogue.messages).toMatchObject([{ activityId: 514, message: 'Is there a lift?' }]);
});

test('reviews are liked, and a like that the server didn’t take is taken back', async ({ phone, page, backend }) => {
  // The sample likes are cleared, so that the counts below start from nought.
  for (const review of backend.world.catalogue.reviews) review.likedBy = [];
  await phone.start({ member: true });
  // The Reviews screen takes a whole activity, so one is loaded through the app's own store first.
  const activity = await page.evaluate(() => window.app.stores.ActivityStore.load(501, async () => {}));
  const [first] = activity?.reviews ?? [];
  await phone.open('ActivityFlow', { screen: 'Reviews', params: { activity } });
  // A liked review is labelled by its count, such as "1 like" or "2 likes", an untouched one by
  // "like this".
  const liked = phone.button(/^\d+ likes?$/);

  await phone.button('like this').first().click();
  await expect(liked).toHaveCount(1);
  await phone.shot('reviews');
  backend.script('POST /likes', { status: 500 });
  // The review liked before no longer matches "like this", so the first match is now a different
  // one.
  await phone.button('like this').first().click();
  // The count is already one before this like is sent, so checking it at once could pass too
  // early. Once the second request is out, it has to come back to one.
  await expect.poll(() => backend.requests('POST /likes').length).toBe(2);
  await expect(liked).toHaveCount(1);

  await phone.text(first?.content ?? '').click();
  await expectOnTop(page, 'ReviewDetails', { id: 501, data: { id: first?.id }, fromActivity: true });
});

for (const os of ['android', 'ios'] as const) {
  test(`on ${os} a ticket’s document leaves the app as a file, never as its address`, async ({ phone, backend }) => {
    const { id } = addPaidBooking(backend);
    const params = { reservID: id, tenantID: 1, token: backend.world.users[0]?.authentication_token };
    await phone.start({ member: true }, { os });
    await phone.open('ActivityFlow', { screen: 'PDFTicket', params });
    // On iOS the file is handed over by the Share button, on Android without a press.
    if (os === 'ios') await phone.button('Share').click();
    await expect.poll(() => phone.asked('files')).toMatchObject([{ action: 'openDocument', name: `ticket-${id}.pdf` }]);
    await phone.shot(`ticket-${os}`);
    // Neither a link nor a share may be asked for, because both would hand out an address where
    // only the file should go. The viewer, which takes an address too, must stay unused.
    expect([...(await phone.asked('links')), ...(await phone.asked('share'))]).toEqual([]);
    expect(backend.requests(/viewer/)).toEqual([]);
  });
}

test('in Arabic the page reads from the right', async ({ phone, page, backend }) => {
  // A boolean here, where the sample configuration has the string "true".
  backend.world.config.enable_tamara = true;
  await phone.start({ member: true, city: 2, locale: 'ar' });
  await openActivity(phone, 601);
  await phone.shot('ar-top');
  const tabs = page.getByRole('tablist').last().getByRole('tab');
  // Read from the right, the first tab has the greater x. If the last tab has no box, Infinity
  // takes its place and the check fails instead of passing by accident.
  expect((await tabs.first().boundingBox())?.x).toBeGreaterThan((await tabs.last().boundingBox())?.x ?? Infinity);
  // The tab at 0 is open from the start and is in the picture above, so the round begins at 1.
  for (const index of [1, 2, 3]) {
    await tabs.nth(index).click();
    await phone.shot(`ar-tab-${index}`);
  }
  // Matches hours such as "10:00 ص - 8:00 م". In a pattern \d stands for 0 to 9 only, so
  // Arabic-Indic digits would fail.
  await expect(phone.text(/^\d+:\d\d [صم] - \d+:\d\d [صم]$/).first()).toBeVisible();
  await page.mouse.wheel(0, 2000);
  await phone.shot('ar-bottom');
  await phone.button('تنزيل').click();
  await expect(page.frameLocator('iframe').getByText(/قطار عائلي/)).toBeVisible();
  await phone.shot('ar-document');
});
