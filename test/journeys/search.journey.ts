/*
 * Drives the search and category screens as a user would and checks two sides of them: what is
 * drawn, and the body of the latest search request that the backend received. A scripted reply is
 * queued on the backend before the tap that sends the request, because a reply set afterwards
 * would miss it. Requests leave some time after a tap, so their bodies are polled instead of read
 * once. The config fields that choose a home screen or a category style are set before the app
 * starts. Analytics events are read at the end of a flow to check which steps were reported.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../../server';
import { expect, test, type Phone } from '../support/journey';

const SEARCH = 'POST /v3/search_results';
const CATEGORIES = /GET .*\/categories\/?$/;

/**
 * A result card is told from the other buttons, such as the categories, by an image inside it
 * whose accessible name contains a 5. A card without such an image is not counted, so counts and
 * texts built on this locator cover matching cards alone.
 */
const cards = (page: Page) => page.getByRole('button').filter({ has: page.getByRole('img', { name: /5/ }) });
const box = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const loader = (page: Page) => page.getByLabel('Loading').filter({ visible: true });
/**
 * Returns a function, so that expect.poll can call it again and see newer requests. Before the
 * first search it gives undefined, which fails the match and lets the poll go on instead of
 * throwing.
 */
const lastAsked = (backend: Backend) => () => backend.requests(SEARCH).at(-1)?.body;
/**
 * Puts the whole event log into one string. JSON.stringify escapes line breaks, so a pattern with
 * .* can span several events and check their order.
 */
const tracked = async (phone: Phone) => JSON.stringify(await phone.asked('analytics'));

test('a parent types, takes a suggestion, narrows by filters and opens a result', async ({ phone, page, backend }) => {
  await phone.start({}, { position: { latitude: 25.2, longitude: 55.27 } });
  await phone.tab('Search').click();
  await expect(cards(page).first()).toBeVisible();
  await phone.shot('search');

  await phone.field('Search').pressSequentially('aquarium');
  await expect(cards(page).first()).toContainText(/aquarium/i);
  await expect(phone.text('Popular searches')).toBeHidden();
  await phone.shot('search-typed');
  await phone.button('Back').click();
  await phone.button('Water').click();
  await expect(phone.field('Search')).toHaveValue('Water');

  await phone.button('Filters').click();
  await box(page, 'Indoor').click();
  await box(page, '99').click();
  await page.getByRole('radio', { name: 'Morning' }).click();
  // Leaves by a link while the filters are open and unconfirmed. Back on the Search tab they are
  // open again, and the request after Confirm proves that Indoor and Morning, chosen before the
  // detour, were kept.
  await phone.openLink('/bookings');
  await expect(phone.button('Confirm')).toBeHidden();
  await phone.tab('Search').click();
  await box(page, 'Near me').click();
  await expect(box(page, 'Near me')).toBeChecked();
  await phone.shot('filters');
  await phone.button('Confirm').click();
  // The text Water, which stood in the field earlier, is not sent along with the filters: q is
  // empty. Tapping 99 must leave that number out of ages_list.
  await expect.poll(lastAsked(backend)).toMatchObject({
    q: '',
    environment: 'indoor',
    time_of_day: 'morning',
    ages_list: expect.not.arrayContaining([99]),
    coordinates: { coords: { latitude: 25.2 } },
  });

  // Refresh drops the filters again: the next request asks for both environments and carries no
  // coordinates.
  await phone.button('Refresh').click();
  await expect.poll(lastAsked(backend)).toMatchObject({ environment: 'both', coordinates: null });
  await phone.button('Water fun').click();
  await expect.poll(lastAsked(backend)).toMatchObject({ category_ids: [1] });
  await cards(page).first().click();
  await expect.poll(phone.route).toBe('Activity');
  // Besides the three events being present, the pattern demands their order: the popular search,
  // then the category, then the activity.
  expect(await tracked(phone)).toMatch(/popularSearchClicked.*byCategorySelected.*activitySelected/);

  await test.step('opened above the activity, the search has a way back', async () => {
    await phone.open('Search');
    await expect.poll(phone.route).toBe('Search');
    // The first Back clears the chosen category and stays on the search, which shows as an empty
    // category_ids. The second one leaves for the activity underneath.
    await phone.button('Back').click();
    await expect.poll(lastAsked(backend)).toMatchObject({ category_ids: [] });
    await phone.button('Back').click();
    await expect.poll(phone.route).toBe('Activity');
  });
});

// The setting is tried once as a string and once as a number, so the app has to cope with both
// types.
for (const home of ['1', 3] as const) {
  test(`what was chosen last is searched, from the home ${home} on`, async ({ phone, page, backend }) => {
    backend.world.config.home_screen = home;
    await phone.start();
    await phone.tab('Search').click();
    await phone.field('Search').fill('safari');
    await expect.poll(lastAsked(backend)).toMatchObject({ q: 'safari' });
    await phone.tab('Home').click();
    await phone.button('Parks and play').click();
    // A category chosen on the home screen replaces the text typed before: q goes from safari to
    // empty, and category 2 is sent alone.
    await expect.poll(lastAsked(backend)).toMatchObject({ q: '', category_ids: [2] });

    await phone.button('Filters').click();
    // Parks and play is already ticked by the choice on the home screen, so this tap takes it off
    // and leaves Museums as the category to search.
    await box(page, 'Parks and play').click();
    await box(page, 'Museums').click();
    await phone.button('Confirm').click();
    await expect(cards(page).first()).toContainText('Rocket Lab');
    await expect(phone.button('Museums').first()).toHaveAttribute('aria-selected', 'true');
    // Two categories are tapped in a row without waiting for the first answer. The results must
    // end up being those of Water, the later one.
    await phone.button('Parks and play').click();
    await phone.button('Water').click();
    await expect(cards(page).first()).toContainText(/water/i);
  });
}

test('a long list of results is drawn as it is scrolled, down to the last', async ({ phone, page, backend }) => {
  const result = (id: number) => ({ id, type: 'Activity', data: { activity_id: id, name: `Result ${id}` } });
  const search_results = Array.from({ length: 120 }, (_, index) => result(index + 1));
  // The same long list answers up to nine searches, so a repeated search during the test does not
  // swap it for the usual results.
  backend.script(SEARCH, { body: { search_results }, times: 9 });
  await phone.start();
  await phone.tab('Search').click();
  // Puts the mouse over the list, since wheel events go to whatever lies under the pointer.
  await cards(page).first().hover();
  // Of 120 results fewer than 60 may have a matching card at first, which shows that the list is
  // not drawn in one go.
  expect(await cards(page).count()).toBeLessThan(60);

  // A single turn of the wheel may come too early to count, so the scroll is repeated together
  // with the check until the event turns up.
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect.poll(() => tracked(phone), { timeout: 2000 }).toContain('searchScroll');
  }).toPass();
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    // The short timeout ends a vain look quickly, and the next pass scrolls another 4000 pixels.
    // Waiting longer without scrolling would bring no further rows.
    await expect(phone.text('Result 120')).toBeInViewport({ timeout: 200 });
  }).toPass();
});

test('the search outlasts failures, bare results and a refused position', async ({ phone, page, backend }) => {
  await phone.start();
  await phone.tab('Search').click();
  await expect(cards(page).first()).toBeVisible();
  for (const script of [{ status: 500 }, { body: '<html>Maintenance</html>' }]) {
    const before = backend.requests(SEARCH).length;
    backend.script(SEARCH, script);
    await phone.button('Search').click();
    // Waits for the search that gets the scripted failure. Without this, the checks below could
    // look at the screen before the request was sent.
    await expect.poll(() => backend.requests(SEARCH).length).toBe(before + 1);
    await expect(phone.button('Water fun')).toBeVisible();
    // The results of the previous search must go when a search fails, while the categories stay in
    // place.
    await expect(cards(page)).toHaveCount(0);
    await phone.shot('search-failed');
    await phone.button('Retry').click();
    await expect(cards(page).first()).toBeVisible();
  }

  // Four sparse results give two cards. The Advert and the Activity without data are left out,
  // 12500 is shown as 12,500 AED, and a price of 0 leaves the card without text. Comparing with an
  // array also fixes the number and the order of the cards.
  const bare = { activity_id: 501, name: null, image_url: null, location: null, rate: null, old_price: null };
  const search_results = [
    { id: 1, type: 'Activity', data: { ...bare, new_price: 12500 } },
    { id: 2, type: 'Advert', data: bare },
    { id: 3, type: 'Activity', data: null },
    { id: 4, type: 'Activity', data: { ...bare, new_price: 0 } },
  ];
  backend.script(SEARCH, { body: { search_results, categories: null, popular_searches: null } });
  await phone.button('Search').click();
  await expect(cards(page)).toHaveText(['12,500 AED', '']);

  await phone.button('Filters').click();
  await box(page, 'Near me').click();
  await phone.answerAlert('Sorry, we have no permission');
  // Changes the device's answer while the app is running: the first tap on Near me was refused,
  // the second finds no position. The void keeps the assigned object from being sent back to the
  // test.
  await page.evaluate(() => void (window.deviceSetup = { position: 'unknown' }));
  await box(page, 'Near me').click();
  await phone.shot('near-me-unknown');
  await phone.answerAlert(/^Please make sure that location services are switched on/);
  await expect(box(page, 'Near me')).not.toBeChecked();
  await phone.button('Close').click();
  // The filters were closed without Confirm, so the two cards of the sparse reply must still be
  // there.
  await expect(cards(page)).toHaveCount(2);
  await expect(loader(page)).toHaveCount(0);
});

for (const style of ['image', 'slider1']) {
  test(`a category shows its own activities only, in the style ${style}`, async ({ phone, page, backend }) => {
    backend.world.config.parent_categories_style = style;
    await phone.start();
    // Cuts the list to its first category for one request. It is set after the start so that it
    // meets the visit below, and the visit after that gets the full list.
    backend.script(CATEGORIES, {
      edit: ({ categories }: { categories: unknown[] }) => ({ categories: categories.slice(0, 1) }),
    });
    await phone.tab('Category').click();
    await expect(phone.button('Water fun')).toBeVisible();

    await test.step('categories that come with a later list show too', async () => {
      await phone.button('Back').click();
      await expect.poll(phone.route).toBe('Home');
      await phone.tab('Category').click();
      // While the button is not visible its box is null and the width undefined, so the poll goes
      // on. A width above 150 shows that the late category is laid out at a usable size.
      await expect.poll(async () => (await phone.button('Parks and play').boundingBox())?.width).toBeGreaterThan(150);
      await phone.shot(`categories-${style}`);
    });

    await phone.button('Parks and play').click();
    await expect(cards(page).first()).toBeVisible();
    await phone.shot(`category-${style}`);
    // The category's searches end in three ways in turn: a lost connection, an empty list after
    // Retry, and real results after another tap. Each message has to give way to the next state.
    backend.script(SEARCH, { drop: 'before' });
    await phone.button('Water fun').click();
    await expect(phone.text('Network Error')).toBeVisible();
    await phone.shot(`category-failed-${style}`);
    backend.script(SEARCH, { body: { search_results: [] } });
    await phone.button('Retry').click();
    await expect(phone.text('No Result Founded')).toBeVisible();
    await phone.button('Water fun').click();
    await expect(phone.text('No Result Founded')).toBeHidden();
    // The event for choosing a category is expected in the image style and must be absent in
    // slider1, so the comparison checks both cases.
    expect((await tracked(phone)).includes('byCategorySelected')).toBe(style === 'image');
  });
}

test('categories that fail to load come with the next visit', async ({ phone, page, backend }) => {
  await phone.start();
  for (const script of [{ status: 500 }, { body: '<html>Maintenance</html>' }, { body: { categories: null } }]) {
    backend.script(CATEGORIES, script);
    // The wait for the response is set up before the tap takes effect, because a quick reply could
    // otherwise pass unnoticed.
    await Promise.all([page.waitForResponse(/\/categories/), phone.tab('Category').click()]);
    await expect(loader(page)).toHaveCount(0);
    // Leaving the screen makes the next turn of the loop a new visit, which has to ask for the
    // categories again.
    await phone.button('Back').click();
  }
  await phone.tab('Category').click();
  await expect(phone.button('Water fun')).toBeVisible();
});

test('search and categories in Arabic', async ({ phone, page, backend }) => {
  await phone.start({ locale: 'ar' });
  await phone.tab('بحث').click();
  await expect(cards(page).first()).toContainText(/[ء-ي]/);
  await phone.shot('search-ar');
  await phone.button('التصفية').click();
  await phone.shot('filters-ar');
  await phone.button('تأكيد').click();
  await phone.tab('الفئات').click();
  await phone.shot('categories-ar');
  await phone.button('ملاهٍ وألعاب').click();
  // The Arabic name must lead to the same category id, 2, as Parks and play does in English.
  await expect.poll(lastAsked(backend)).toMatchObject({ category_ids: [2] });
  await expect(cards(page).first()).toBeVisible();
  await phone.shot('category-ar');
});
