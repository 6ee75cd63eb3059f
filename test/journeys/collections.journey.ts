/*
 * Follows collections from the home screen, from links and from buckets to what they list, and
 * checks the route, its parameters and the recorded events. Expected names are read from the app's
 * stores or fetched from the backend, so the tests follow the data instead of repeating it. A
 * store may be read only after something shows that it is filled. Failures are scripted one
 * request at a time, and the last test covers the two faces of the review pop-up.
 */
import type { Page } from '@playwright/test';

import { expect, test, type Phone } from '../support/journey';
import { backTo, events, expectOnTop, heading, nulls } from '../support/steps/activity';

const JEDDAH = 3;
/**
 * The ids used here start with the number of their city: for Jeddah, 3 * 1000 + 901 gives 3901.
 */
const linkTo = (id: number) => ({ initialLink: `https://app.tavo.test/sub_buckets/${id}` });
/**
 * What `evaluate` returns is serialised, so plain values are picked out of the store instead of
 * the store being handed over.
 */
const account = (page: Page) =>
  page.evaluate(() => {
    const { tenant, city } = window.app.stores.UserStore.account;
    return { id: tenant.id, locale: tenant.locale, city };
  });

/** The rows above are drawn as the list moves, so its end moves too. */
async function scrollToEnd(page: Page, phone: Phone, last: string) {
  // Scrolling and looking are repeated together. The short timeout ends a failed look after half a
  // second, so that the list is soon scrolled to its new end.
  await expect(async () => {
    await page.getByTestId('home-list').evaluate((list) => void (list.scrollTop = list.scrollHeight));
    await expect(phone.text(last)).toBeInViewport({ timeout: 500 });
  }).toPass();
}

test('a family finds packages, a collection and the blog on the main home', async ({ page, phone, backend }) => {
  await phone.start({ member: true });
  await expect(heading(page, 'TaVO Saver Packages')).toBeVisible();
  await phone.shot('home-packages');
  // The heading above is already visible, so the packages have arrived in the store by now.
  const packages = await page.evaluate(() => window.app.stores.DataStore.packages);
  for (const [mode, route] of [
    [0, 'PackagesScreen'],
    [1, 'SimplePackageDetails'],
  ] as const) {
    // One package of each mode is enough, because the mode decides which of the two screens opens.
    const { id, title } = packages.find((entry) => entry.mode === mode) ?? {};
    await phone.button(title ?? '').click();
    await expectOnTop(page, route, { package: { id } });
    await backTo(phone, 'Home');
  }

  await scrollToEnd(page, phone, 'Our Blog');
  await phone.shot('home-end');
  await phone.button(/^Made for toddlers/).click();
  await expect(heading(page, 'Made for toddlers')).toBeVisible();
  await expect(phone.text('Huda’s Family Diary')).toBeVisible();
  expect(await events(phone, 'collectionSelected')).toMatchObject([{ id: 1902, name: 'Made for toddlers' }]);
  await phone.shot('collection');
  await phone.button('Share').first().click();
  await expect.poll(() => phone.asked('share')).toMatchObject([{ url: expect.stringContaining('sub_buckets/1902') }]);

  // The last activity is taken so that the list has to scroll. The picture after the return then
  // shows whether it kept its place.
  const { activities } = await (await fetch(`${backend.url}/api/v1/sub_buckets/1902`)).json();
  await phone.button(activities.at(-1).name).click();
  await expectOnTop(page, 'Activity');
  expect(await events(phone, 'activitySelected')).toMatchObject([
    { source: 'collection', collectionName: 'Made for toddlers' },
  ]);
  await backTo(phone, 'Explore');
  await phone.shot('collection-scrolled');
  await phone.button('Back').click();
  await expectOnTop(page, 'Home');

  const title = await page.evaluate(() => window.app.stores.DataStore.blogPosts[0]?.title ?? '');
  await phone.text(title).click();
  await expectOnTop(page, 'BlogDetails', { item: { title } });
  // One press is recorded as two entries, the id first and the title second, so both are expected
  // in this order.
  expect(await events(phone, 'blogclicked')).toMatchObject([{ id: expect.any(String) }, { name: title }]);
  await page.getByRole('link', { name: 'See the activity' }).click();
  await expect(phone.button('Buy now')).toBeVisible();
  await backTo(phone, 'BlogDetails');
});

test("Riyadh's home has collections but no blog, and a collection lists its vendors", async ({ page, phone }) => {
  await phone.start({ city: 2, locale: 'ar' });
  await scrollToEnd(page, phone, 'في الهواء الطلق');
  // The posts have to be in the store before their absence is checked. Otherwise the count of zero
  // would pass merely because they had not arrived.
  await page.waitForFunction(() => window.app.stores.DataStore.blogPosts.length > 0);
  await expect(phone.text(/مدون/)).toHaveCount(0);
  await phone.shot('home-end-ar');
  const vendor = await page.evaluate(() => window.app.stores.DataStore.collections.at(-1)?.companies?.at(-1));
  await phone.button('في الهواء الطلق').click();
  await expect(phone.text('استمتعوا بالأشهر المعتدلة.')).toBeVisible();
  await phone.shot('collection-ar');
  // The vendor's name may stand on more than one button, and the last one is pressed.
  await phone
    .button(vendor?.name ?? '')
    .last()
    .click();
  await expectOnTop(page, 'Vendor', { company: { id: vendor?.id } });
});

// Both answers run through the same steps. Only "Yes" moves the account to Jeddah and opens the
// collection, while "No" leaves Dubai and the home screen.
for (const [answer, route, expected] of [
  ['Yes', 'Explore', { id: JEDDAH, locale: 'en', city: 'Jeddah' }],
  ['No', 'Home', { id: 1, locale: 'en', city: 'Dubai' }],
] as const) {
  test(`a link starts the app at another city's collection: "${answer}"`, async ({ page, phone }) => {
    await phone.start({ member: true }, linkTo(JEDDAH * 1000 + 901));
    await phone.answerAlert('Do you want to switch to Jeddah', answer);
    await expectOnTop(page, route);
    await expect.poll(() => account(page)).toEqual(expected);
    // A switch made through a link must not be recorded as a city picked by hand, whichever answer
    // was given.
    expect(await events(phone, 'citySelected')).toEqual([]);
  });
}

test('a collection that fails can be asked for again, and one of nulls still shows', async ({
  page,
  phone,
  backend,
}) => {
  await phone.start();
  backend.script('/sub_buckets/1901', { status: 500 });
  await phone.open('ActivityFlow', { screen: 'Explore', params: { id: 1901, bucket: { id: 7 } } });
  await expect(phone.button('Retry')).toBeVisible();
  await expect(phone.button('Back')).toBeVisible();
  await phone.shot('collection-failed');

  // This reply has status 200, but its body is no collection, so it has to lead to the retry
  // button as the 500 did.
  backend.script('/sub_buckets/1901', { body: '<html>Maintenance</html>' });
  await phone.button('Retry').click();
  // Two requests are the first opening and one retry. Waiting for the second keeps the next script
  // from being used up by it.
  await expect.poll(() => backend.requests('/sub_buckets/1901')).toHaveLength(2);
  backend.script('/sub_buckets/1901', { edit: nulls });
  await phone.button('Retry').click();
  await expect(phone.button('Share')).toBeVisible();
  await phone.shot('collection-empty');
  await phone.button('Back').click();
  await expectOnTop(page, 'Home');
});

test("a bucket's rows lead to their collections and activities", async ({ page, phone, backend }) => {
  await phone.start({ member: true });
  await phone.open('ActivityFlow', { screen: 'Bucket', params: { id: 1001 } });
  const [strip] = (await (await fetch(`${backend.url}/api/v1/buckets/1001`)).json()).sub_buckets;
  await phone.button('See more').first().waitFor();
  await phone.shot('bucket');
  await phone.button('See more').first().click();
  await expect(phone.button('Share').first()).toBeVisible();
  // The id is turned into a number, because the screen is expected to get one whatever type the
  // reply uses.
  await expectOnTop(page, 'Explore', { bucket: { id: Number(strip.id) } });
  await backTo(phone, 'Bucket');

  await phone.button(strip.activities[0].name).click();
  await expectOnTop(page, 'Activity');
  expect(await events(phone, 'activitySelected')).toMatchObject([{ bucket_name: strip.name, source: 'ideas' }]);
});

test('the review pop-up sends words about the app, and hands stars on to the form', async ({
  page,
  phone,
  backend,
}) => {
  await phone.start({ member: true });
  await phone.open('ReviewNavigator', { screen: 'ReviewModal', params: { isAppReview: true } });
  await phone.field(/^We constantly look/).fill('More parks');
  await phone.shot('review-app');
  backend.script(/suggestions/, { status: 422, body: { error: 'Not now' } });
  await phone.button('Send').click();
  await phone.answerAlert('Not now');
  // The words are not typed again: the form has to keep them after the refusal, and the request
  // checked below must still contain them.
  await phone.button('Send').click();
  await phone.answerAlert('Thank you for your feedback!');
  await expectOnTop(page, 'Home');
  expect(JSON.stringify(backend.requests(/suggestions/).at(-1)?.body)).toMatch(/More parks.*Review from app/);

  // The pop-up takes the activity from the store when it is not opened for the app itself, so the
  // value has to be set before it opens.
  await page.evaluate(() => window.app.stores.UserStore.set({ activity_to_review: { id: 501, name: 'the zoo' } }));
  await phone.open('ReviewNavigator', { screen: 'ReviewModal' });
  await expect(heading(page, 'How was your visit to the zoo?')).toBeVisible();
  await phone.shot('review-stars');
  // `nth` counts from zero, so 2 is the third star and the form has to receive `stars: 3`.
  await page.getByRole('radio').nth(2).click();
  await expectOnTop(page, 'Review', { activity: { id: 501 }, stars: 3 });
  // Going back from the form leads home, so the pop-up must not be waiting underneath.
  await backTo(phone, 'Home');
});
