/*
 * Exercises the home feed in its two layouts, vertical with `home_screen` 2 and horizontal with 3,
 * which each test sets in the backend's configuration before the phone starts. The tests cover
 * paging, repeated and blank items, videos, changes of city, and recovery through Retry. Replies
 * are planted or edited with `backend.script`, and the function it returns ends a lasting failure.
 * Checks look both at the cards on the screen and at the queries the backend received.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from '@test/journey';

import type { FeedReplyV4 } from '../../app/types/feed';
import { chooseCity } from '../support/steps/account';
import { events } from '../support/steps/activity';

const VERTICAL = '/api/v3/tavo_home';
const HORIZONTAL = '/api/v4/tavo_home';

/**
 * Brings a card into view even if the list has not rendered it yet. While the target is missing,
 * each attempt moves the list down 400 pixels; once it exists, it is scrolled to directly. The
 * short 200 ms limit lets a failed attempt give way quickly to the next.
 */
async function scrollTo(page: Page, target: Locator) {
  await expect(async () => {
    if ((await target.count()) === 0) await page.getByTestId('feed-list').evaluate((list) => list.scrollBy(0, 400));
    await target.scrollIntoViewIfNeeded({ timeout: 200 });
  }).toPass({ intervals: [50] });
}

test('a family reads the vertical feed, changes its list, and moves to Riyadh', async ({ phone, page, backend }) => {
  backend.world.config.home_screen = 2;
  await phone.start({ member: true });
  await expect(page.getByTestId('feed-card').first()).toContainText('5 AED Cashback80 AED60 AED');
  await expect(page.getByTestId('feed-card').first().getByText('80 AED')).toHaveCSS(
    'text-decoration-line',
    'line-through',
  );
  await phone.shot('vertical');

  await scrollTo(page, phone.text('220.95AED'));
  // The adverts have folded away to nothing by the time the list is this far down.
  await expect(page.getByTestId('feed-adverts')).toHaveCSS('height', '0px');
  await phone.text('220.95AED').click();
  await expect.poll(phone.route).toBe('Package');
  await expect.poll(() => backend.requests(/packages\/801/)).not.toEqual([]);
  await phone.pressBack();

  // Fails every request for the feed until `recover` is called, so the error screen cannot heal by
  // itself before Retry is pressed.
  const recover = backend.script(VERTICAL, { status: 500, times: Infinity });
  await phone.tab('The best deals').click();
  // Cards of the previous list must not stay under the new tab when its request fails.
  await expect(page.getByTestId('feed-card')).toHaveCount(0);
  await expect(phone.button('Retry')).toBeVisible();
  await phone.shot('vertical-failed');
  recover();
  await phone.button('Retry').click();
  await expect(page.getByTestId('feed-card').first()).toBeVisible();
  await expect(phone.text('The best deals')).toBeVisible();

  await phone.button(/Dubai$/).click();
  await chooseCity(phone, /Riyadh/);
  await expect(phone.text('Our picks for you')).toBeVisible();
  await expect(page.getByTestId('feed-card').first()).toContainText('SAR');
  // Picks the first request made for another city. It must ask for page 1, not carry on from the
  // page the old city's feed had reached.
  const inRiyadh = backend.requests(VERTICAL).find(({ query }) => query.tenant_id !== '1');
  expect(inRiyadh?.query).toMatchObject({ home_bucket_id: '1', page: '1' });
});

test('a vertical feed whose first page has one card among blanks goes on to the next page', async ({
  phone,
  backend,
}) => {
  backend.world.config.home_screen = 2;
  // The blanks alternate between two kinds: id 1 is an `Activity` with null data, id 2 a `poll`
  // with an empty object, and so on up to id 12.
  const blanks = Array.from({ length: 12 }, (_, id) => ({
    id: id + 1,
    type: id % 2 ? 'poll' : 'Activity',
    item_data: id % 2 ? {} : null,
  }));
  const card = { id: 99, type: 'Activity', item_data: { id: 501, name: 'The only one' } };
  backend.script(VERTICAL, { body: { tavo_home_items: [card, ...blanks] } });
  await phone.start();
  await expect(phone.text('The only one')).toBeVisible();
  // One visible card cannot fill the list, so nobody could scroll to its end. The feed has to ask
  // for page 2 unprompted.
  await expect.poll(() => backend.requests(VERTICAL).map(({ query }) => query.page)).toContain('2');
});

test('a card that the next page repeats stands in the vertical feed twice, however it is scrolled', async ({
  phone,
  page,
  backend,
}) => {
  backend.world.config.home_screen = 2;
  // Twelve cards in a row from `first`: `pageFrom(1)` gives 1 to 12 and `pageFrom(12)` gives 12 to
  // 23, so card 12 is on both pages. The empty third page ends the feed.
  const pageFrom = (first: number) => ({
    tavo_home_items: Array.from({ length: 12 }, (_, index) => ({
      id: first + index,
      type: 'Activity',
      item_data: { id: 501, name: `Card ${first + index}` },
    })),
  });
  for (const body of [pageFrom(1), pageFrom(12), { tavo_home_items: [] }]) backend.script(VERTICAL, { body });
  await phone.start();
  // Goes to the bottom and back twice before stopping at the repeated card, since cards that leave
  // the window and return are where a repeat could be lost or multiplied. Card 1 is reached
  // upwards, the others downwards.
  for (const card of [23, 1, 23, 1, 12]) {
    const isDown = card > 1;
    // Each attempt scrolls another 600 pixels and looks briefly, so the loop stops as soon as the
    // card comes into view.
    await expect(async () => {
      await page.getByTestId('feed-list').evaluate((list, by) => list.scrollBy(0, by), isDown ? 600 : -600);
      await expect(phone.text(`Card ${card}`).first()).toBeInViewport({ timeout: 100 });
    }).toPass({ intervals: [50] });
  }
  await expect(phone.text('Card 12')).toHaveCount(2);
});

test('a video plays to its end, and none goes on behind another screen', async ({ phone, page, backend }) => {
  backend.world.config.home_screen = 3;
  await phone.start();
  const videos = page.getByTestId('feed-video');
  await expect(videos.locator('iframe')).toHaveAttribute('src', /embed\/family-day\?mute=1$/);

  await phone.button('Play').click();
  // The button shows up once the video is over, so the wait has to outlast the playing time.
  await expect(videos.getByRole('button', { name: 'Buy Now' })).toBeVisible({ timeout: 20_000 });
  await phone.shot('video-ended');
  // Starts the video again, so that it is running when the screen is left. Otherwise the check for
  // a paused video below would prove nothing.
  await phone.button('Play').click();
  await expect(phone.button('Pause')).toBeVisible();

  // By key, since the row may be moving to its next page.
  await phone.button('Visit').press('Enter');
  await expect.poll(phone.route).toBe('WebBrowseGeneral');
  // Behind the other screen the embedded player is removed altogether, while the plain video stays
  // in the page and is paused.
  await expect(videos.locator('iframe')).toHaveCount(0);
  await expect(videos.locator('video')).toHaveJSProperty('paused', true);
});

for (const locale of ['en', 'ar'] as const) {
  test(`a row of the horizontal feed grows at its far end (${locale})`, async ({ phone, page, backend }) => {
    backend.world.config.home_screen = 3;
    await phone.start({ locale });
    const cards = page.getByTestId('feed-row').first().getByTestId('feed-card');
    await expect(cards).toHaveCount(4);
    await phone.shot(`horizontal-${locale}`);
    // On a phone, a strip takes no taps outside its own box.
    const tabs = await page.getByRole('tab').first().locator('..').boundingBox();
    expect(tabs?.height).toBeGreaterThanOrEqual(44);
    // Reaching the fourth card loads the next four, in both reading directions.
    await cards.last().scrollIntoViewIfNeeded();
    await expect(cards).toHaveCount(8);
    // Scrolling is repeated together with the check, because the event may need another arrival at
    // the end of the row after it has grown.
    await expect(async () => {
      await cards.last().scrollIntoViewIfNeeded();
      expect(await events(phone, 'EndBucketScrollReached')).toContainEqual(expect.objectContaining({ bucketID: 1001 }));
    }).toPass();
    // However often the end was reached, the row's next page was fetched once.
    expect(backend.requests('/bucket_items').filter(({ query }) => query.bucket_id === '1001')).toHaveLength(1);
  });
}

test('a right-to-left row that is too short to be scrolled gets its next page', async ({ phone, page, backend }) => {
  backend.world.config.home_screen = 3;
  backend.script(/v4\/tavo_home$/, {
    times: Infinity,
    // Edits the backend's own reply, cutting each row to its first card so that it is narrower
    // than the window. Rows without a list of items stay as they are.
    edit: (reply: FeedReplyV4) => ({
      ...reply,
      buckets: reply.buckets?.map((row) => ({ ...row, bucket_items: row.bucket_items?.slice(0, 1) })),
    }),
  });
  await phone.start({ locale: 'ar' });
  // The one card left by the edit plus the four of the next page.
  await expect(page.getByTestId('feed-row').first().getByTestId('feed-card')).toHaveCount(5);
});

test("after a change of city without a connection, a feed's Retry brings the configuration too", async ({
  phone,
  page,
  backend,
}) => {
  backend.world.config.home_screen = 2;
  await phone.start({ member: true });
  await expect(page.getByTestId('feed-card').first()).toBeVisible();
  // Feed, configuration and user requests all fail from here on, so the move to Riyadh finds
  // nothing to load.
  const serverBack = backend.script(/tavo_home|app_configurations|users\/\d+$/, { status: 500, times: Infinity });
  await phone.button(/Dubai$/).click();
  await chooseCity(phone, /Riyadh/);
  await expect(phone.button('Retry')).toBeVisible();
  serverBack();
  await phone.button('Retry').click();
  await expect(page.getByTestId('feed-card').first()).toContainText('SAR');
  // Cards alone would not show that the configuration was fetched again, so the store is asked as
  // well.
  await page.waitForFunction(() => window.app.stores.ConfigStore.isLoaded);
});

test('after a Retry the horizontal feed leads from a tab and a category to their results', async ({
  phone,
  page,
  backend,
}) => {
  backend.world.config.home_screen = 3;
  // The reply has a good status but is not JSON, and must lead to Retry just like an error status.
  const recover = backend.script(HORIZONTAL, { body: '<html>Back soon</html>', times: Infinity });
  await phone.start();
  await expect(phone.button('Retry')).toBeVisible();
  recover();
  await phone.button('Retry').click();

  await page.getByTestId('feed-list').getByRole('tab').nth(1).click();
  // Index 1 matches the second tab tapped above. The category is read from the app's store, so the
  // test does not depend on a fixed name or id.
  const category = await page.evaluate(
    () => window.app.stores.TavoHorizontalHomeStore.parentCategories?.[1]?.categories?.[0],
  );
  await phone.button(category?.name ?? '').click();
  await expect.poll(phone.route).toBe('Search');
  // Looks at the latest search request, which must carry the id of the tapped category and no
  // other.
  await expect.poll(() => backend.requests(/search/).at(-1)?.body).toMatchObject({ category_ids: [category?.id] });
});
