/*
 * Walks through the activity page and what it leads to: a ride, tickets, related activities,
 * schedules, prices, reviews and the log-in for guests. Most journeys first change the backend's
 * records, then start the phone and open an activity by its id. The checks read the page's wording
 * along with the links opened, the events logged and the views counted. One journey runs the
 * vendor page through the same broken replies as the activity page.
 */
import type { Page } from '@playwright/test';

import { expect, test, type Phone } from '../support/journey';
import { backTo, changeActivity, events, expectOnTop, heading, linksOpened, nulls } from '../support/steps/activity';

/**
 * Builds one opening slot of a weekday; the short name is the first three letters, so 'Monday'
 * gives 'Mon'.
 */
const slot = (day: string, start_time: string, end_time: string) => ({
  day,
  day_short: day.slice(0, 3),
  start_time,
  end_time,
});

/**
 * Waits for the tips heading, in English or Arabic, so that the next step meets a loaded page
 * rather than one still on its way.
 */
async function open(phone: Phone, page: Page, id: number) {
  await phone.open('ActivityFlow', { screen: 'Activity', params: { activity: { id } } });
  await expect(heading(page, /^(Top Tips|نصائح مفيدة)$/)).toBeVisible();
}

test.beforeEach(({ backend }) => {
  // Set before each journey's own start of the phone, so the app comes up with this setting in
  // place.
  backend.world.config.home_screen = 1;
});

test('a member reads a deal, orders a ride and picks a ticket', async ({ phone, page, backend }) => {
  // The ride needs both extras: a position to travel from and an installed app that can take the
  // link.
  await phone.start({ member: true }, { position: { latitude: 25.2, longitude: 55.27 }, installedApps: ['careem'] });
  await open(phone, page, 501);
  await expect(phone.text('UP TO 25% OFF')).toBeVisible();
  await expect(phone.text('5 AED cashback').last()).toBeVisible();
  await expect(page.getByTestId('bookButton')).toHaveText([/^Day pass.*25% OFF/, /^Family pass/]);
  // Compares the raw text, because toHaveText would fold the two spaces after 'Every day' into one
  // and so hide a change there.
  expect(await phone.text(/^Every day\s+from/).textContent()).toBe('Every day  from 10:00 AM to 08:00 PM');
  await expect(phone.button('Working hours').or(phone.text('Pricing'))).toHaveCount(0);
  await phone.shot('deal');

  await phone.button('Call the organizer').click();
  await phone.button(/ in 7 min$/).click();
  // Links are listed in the order of the taps, so the call comes before the ride. The ride's link
  // has to carry the product and the encoded name of the place.
  await expect
    .poll(() => linksOpened(phone))
    .toEqual(['tel:+97140000101', expect.stringMatching(/^careem:.*product_id=7&.*Splash%20Bay%20Water%20Park$/)]);
  await phone.shot('ride');

  await phone.button(/^Family pass/).click();
  await expectOnTop(page, 'NewTickets', { activity: { id: 501 }, timeOption: '702' });
  expect(backend.requests('POST /activities/501/views')).toHaveLength(1);
});

test('a reduced price with cents doesn’t end in the sign for none', async ({ phone, page }) => {
  await phone.start({ member: true });
  await open(phone, page, 502);
  // The pattern ends right after the cents, so anything that follows 185.50 fails. Discount and
  // price touch because the text is matched as it stands in the elements.
  await expect(page.getByTestId('bookButton').first()).toHaveText(/16% OFFAED 185\.50$/);
});

test('each activity keeps its own hours and switches under a related one', async ({ phone, page, backend }) => {
  // Both activities get the same Friday but close at different times on Monday, which makes it
  // visible whose hours are on screen.
  const weekly = (closing: string) => ({
    activity_terms: [{ start_date: null }],
    available_days: [slot('Monday', '09:00', closing), slot('Friday', '14:00', '22:00')],
  });
  changeActivity(backend, 501, weekly('17:00'));
  // Sharing is switched off for the related activity only, so the sharing offer has to be back
  // once the first activity is on top again.
  changeActivity(backend, 521, { ...weekly('12:00'), allow_sharing: false, payment_gateway: 'older' });
  await phone.start({ member: true });
  await open(phone, page, 501);

  await phone
    .button(/Floating Fun Course/)
    .first()
    .click();
  await expect(phone.text('UP TO 27% OFF')).toBeVisible();
  expect(await events(phone, 'activitySelected')).toMatchObject([
    { activity_id: 521, source: 'related_activity', originalActivityName: 'Splash Bay Water Park' },
  ]);
  await phone.button('Read these deals terms and conditions').click();
  await expect(phone.text('Please arrive 15 minutes early.')).toBeVisible();
  // Leaving the related activity has to bring back all of the first one: its deal, its sharing
  // offer, its hours and its id for the tickets.
  await phone.pressBack();
  await expect(phone.text('UP TO 27% OFF')).toHaveCount(0);
  await expect(phone.text('Spread the word and get 50% off')).toBeVisible();

  await phone.button('Working hours').click();
  // Monday closes at 17:00 for 501 and at 12:00 for 521. A first line ending in 12:00 PM would
  // mean that the hours of the related activity had stayed.
  await expect(phone.text(/^\d\d:\d\d [AP]M - /)).toHaveText(['09:00 AM - 05:00 PM', '02:00 PM - 10:00 PM']);
  await phone.shot('weekly');
  await phone.pressBack();
  await phone.button('Buy now').last().click();
  await expectOnTop(page, 'NewTickets', { activity: { id: 501 } });
});

test('a guest compares the terms of a course, and needs an account for the schedule’s buttons', async ({
  phone,
  page,
  backend,
}) => {
  // A term is a range of dates with one Friday slot and one price per class, so two terms differ
  // just in dates, kind and price.
  const term = (start_date: string, end_date: string, kind: string, price: number) => ({
    start_date,
    end_date,
    kind,
    start_time: '16:00',
    available_days: [slot('Friday', '16:00', '18:00')],
    prices: [{ age_from: 4, age_till: 10, per: 'class', price }],
  });
  const activity_terms = [
    term('2027-01-08', '2027-01-29', 'Normal', 50),
    term('2027-03-05', '2027-03-12', 'Eid', 49.5),
  ];
  changeActivity(backend, 508, { activity_terms, adult_price: 20 });
  await phone.start({ account: { is_guest: true } });
  await open(phone, page, 508);
  await expect(phone.text('50 AED')).toBeVisible();

  await phone.button('Eid timings are applicable').click();
  await phone.shot('terms');
  await phone.button(/^Fri 5 March - Fri 12 March \(Eid\)/).click();
  // 50 is shown as '50 AED' but 49.5 as '49.50 AED': cents appear with two digits or not at all.
  await expect(phone.text('49.50 AED')).toBeVisible();
  await phone.shot('prices');
  await phone.button('Working hours').click();
  // Both ends of the Eid term are Fridays and both count, which gives 5 and 12 March. The four
  // Fridays of the January term must not be listed.
  await expect(phone.text(/^Fri \d+ March 2027$/)).toHaveText(['Fri 5 March 2027', 'Fri 12 March 2027']);
  await backTo(phone, 'Activity');

  // The promise's executor runs at once and puts its resolve function into answer, so the test
  // decides when the held request is let go.
  let answer = () => {};
  backend.script(/platform.*activities/, { delay: new Promise<void>((resolve) => (answer = resolve)) });
  await open(phone, page, 503);
  // The hours have to be readable while that request is still waiting; it is released only after
  // this check.
  await expect(phone.text('Every day from 10:00 AM to 08:00 PM')).toBeVisible();
  answer();
  await page.getByTestId('bookButton').first().click();
  await expectOnTop(page, 'LoginModal');
});

test('a review is counted on the page at once, which doesn’t lead on to the tickets again', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ member: true });
  // redirect_to_buy takes the member straight on to the tickets, with the activity page left
  // underneath to go back to.
  await phone.open('ActivityFlow', { screen: 'Activity', params: { id: 503, redirect_to_buy: true } });
  await expectOnTop(page, 'NewTickets');
  await backTo(phone, 'Activity');
  await expect(phone.text('1 Review')).toBeVisible();

  await phone.button('Add review').click();
  await page.getByRole('radio', { name: '4 out of 5 stars' }).click();
  await phone.button('Post review').click();
  await phone.answerAlert('Thanks!');
  await expect(phone.text('2 Reviews')).toBeVisible();
  // The count has gone from one to two, but the redirect parameter must not act a second time. The
  // same goes for the view, which stays at one.
  await expectOnTop(page, 'Activity');
  expect(backend.requests('POST /activities/503/views')).toHaveLength(1);
});

test('a link that names the activity by a text counts one view, under that text', async ({ phone, backend }) => {
  // Takes the backend's genuine record of 501 and serves it under the text, so the page has full
  // content to show.
  const record = await (await fetch(`${backend.url}/api/v1/activities/501?tenant_id=1&locale=en`)).json();
  backend.script('GET /activities/501-splash', { body: record });
  backend.script('POST /activities/501-splash/views', { body: {} });
  await phone.start({ member: true });
  await phone.open('ActivityFlow', { screen: 'Activity', params: { id: '501-splash' } });
  await expect(phone.text('UP TO 25% OFF')).toBeVisible();
  // The two counts belong together: one view in total and one under the text leave no room for a
  // second view under the number.
  expect(backend.requests(/views/)).toHaveLength(1);
  expect(backend.requests('POST /activities/501-splash/views')).toHaveLength(1);
});

test('in Arabic a dated schedule has its Mondays', async ({ phone, page, backend }) => {
  // Made an event so that its schedule lists dates; the pattern below accepts Monday with either
  // spelling of its first letter.
  changeActivity(backend, 515, { is_event: true });
  await phone.start({ member: true, locale: 'ar' });
  await open(phone, page, 515);
  await phone.button('ساعات العمل').click();
  await expect(phone.text(/^[اإ]ثنين \d+ /).first()).toBeVisible();
  await phone.shot('ar-dated');
});

test('a failed load, a page of HTML and a record of nulls all leave a way on', async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  for (const [screen, params, route] of [
    ['Activity', { id: 502 }, '/activities/502'],
    ['Vendor', { company: { id: 104 } }, '/companies/104'],
  ] as const) {
    // Empties every field except the id and gives a plain name, which is all that the page then
    // has to live on.
    const bare = (record: { id: number }) => ({ ...nulls(record), id: record.id, name: 'Bare' });
    // The three replies are used up in this order, one per load: the first opening meets the 500,
    // the first Retry the HTML and the second Retry the record of nulls.
    backend.script(route, { status: 500 });
    backend.script(route, { body: '<html>Bad gateway</html>' });
    backend.script(route, {
      edit: (record: { id: number; locations?: { id: number }[] }) => ({
        ...bare(record),
        locations: record.locations?.map(bare),
      }),
    });
    await phone.open('ActivityFlow', { screen, params });
    await phone.answerAlert('Network Error');
    await phone.shot(`failed-${screen}`);
    await phone.button('Retry').click();
    await phone.answerAlert('Network Error');
    await phone.button('Retry').click();
    await expect(heading(page, 'Bare').last()).toBeVisible();
    await expect(phone.text('Open in Maps')).toHaveCount(0);
    await phone.shot(`nulls-${screen}`);
    await phone.button('Back').click();
    await expectOnTop(page, 'Home');
  }
});
