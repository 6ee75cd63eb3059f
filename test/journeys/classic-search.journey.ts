/*
 * Searches, filters and maps activities, then checks both the screen and the body of the last
 * search request. `searchFromHome` brings a test to the results, and `lastAsked` is polled because
 * a filter asks the server some time after the press. Replies are scripted only where a test needs
 * a fixed size or place, and for several requests at once, since one action may search more than
 * once. The last two tests go beyond the search: one books an activity found on a map, the other
 * saves interests and areas.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../../server';
import { expect, test, type Phone } from '../support/journey';
import { openActivity } from '../support/steps/activity';
import { ledgerOf, payByNewCard } from '../support/steps/checkout';
import { addTickets, agreeToTerms, buyNow, expectCheckout, pickDay, pickTime } from '../support/steps/tickets';

const SEARCH = 'POST /api/v1/search_results.json';

/**
 * Gives back a function, so that `expect.poll` can read the newest request at every try. It yields
 * undefined while nothing has been asked yet.
 */
const lastAsked = (backend: Backend) => () => backend.requests(SEARCH).at(-1)?.body;
const box = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const map = (page: Page) => page.getByRole('group', { name: 'Map', exact: true });
const markers = (page: Page) => map(page).getByRole('button');
/**
 * The callback runs in the browser and cannot see `offset`, so the value is handed over as an
 * argument.
 */
const scrollTo = (page: Page, offset: number) =>
  page.getByTestId('results').evaluate((list, top) => void (list.scrollTop = top), offset);
/** Markers overlap, so a click could land on a neighbour. */
const tapMarker = (page: Page, name: string) => map(page).getByRole('button', { name }).dispatchEvent('click');

/**
 * The kind of home screen has to be set before the app starts. Waiting for the location button
 * means that callers begin on the results, not on the home screen they left.
 */
async function searchFromHome(phone: Phone, backend: Backend, text: string) {
  backend.world.config.home_screen = 1;
  await phone.start({ member: true });
  await phone.field('Search in Dubai').fill(text);
  await phone.field('Search in Dubai').press('Enter');
  await expect(phone.button('Pick a location')).toBeVisible();
}

/**
 * The hover position counts from the corner of the map, while `mouse.move` takes coordinates of
 * the whole window. The length of the drag therefore depends on where the map lies.
 */
async function drag(page: Page) {
  await map(page).hover({ position: { x: 40, y: 150 } });
  await page.mouse.down();
  await page.mouse.move(50, 170);
  await page.mouse.up();
}

test('a parent narrows "water" by price, ages and areas, and resets it', async ({ phone, page, backend }) => {
  await searchFromHome(phone, backend, 'water');
  await phone.button('Free').click();
  await phone.button('Ages').click();
  await phone.button('2 years').click();
  await phone.button('10 years').click();
  // Arrays are compared in order: pressing 2 and then 10 has to give [10, 2], and a list sorted
  // upwards would fail.
  await expect.poll(lastAsked(backend)).toMatchObject({
    q: 'water',
    city: 'dubai',
    order: 'average_rating',
    free_or_paid: 'free',
    ages_list: [10, 2],
    time_of_day: 'anytime',
    bounds: false,
  });
  expect(lastAsked(backend)()).not.toHaveProperty('page');
  await phone.button(/^View \d+ results/).click();

  await phone.button('Pick a location').click();
  await box(page, 'Jumeirah').click();
  await box(page, 'Al Quoz').click();
  await phone.button('Save').click();
  // Chosen areas take the place of the city, so `city` turns null when `area_ids` is filled.
  await expect.poll(lastAsked(backend)).toMatchObject({ area_ids: [11, 13], city: null });

  // Locators look up their element at every use, so these two can be made before the filter is
  // open.
  const [today, animals] = [phone.button(/^Today/), phone.button('Animals')];
  await today.click();
  await phone.button('Filter').click();
  // `last()` is resolved at the moment of the click. Without this wait it could find the Animals
  // button behind the filter, because the filter's own is not drawn yet.
  await phone.button('Shows and tours').waitFor();
  await animals.last().click();
  await phone.button('Close').click();
  // The locator must match a single element here, so this also shows that the filter with its
  // second Animals button is gone.
  await expect(animals).toHaveAttribute('aria-selected', 'true');
  await expect(phone.text("Oops! We couldn't find a match")).toBeVisible();
  await phone.shot('classic-search-nothing');

  await phone.button('More').click();
  await phone.button('Reset').click();
  // The reset clears the text, the price and the areas, but the ages stay as they were chosen.
  await expect
    .poll(lastAsked(backend))
    .toMatchObject({ q: null, free_or_paid: null, area_ids: [], ages_list: [10, 2] });
  await phone.button('Close').click();
  await expect(today).toHaveAttribute('aria-selected', 'false');
});

test('400 results mount no more rows than 40, under organisers that unfold', async ({ phone, page, backend }) => {
  await searchFromHome(phone, backend, '');
  const rows = phone.button(/^Result/);
  const companies = [1, 2, 3].map((id) => ({ id, name: `Organiser ${id}`, new_company: false }));

  // The total is written into every name, so a row left over from the previous search cannot be
  // taken for a new one. The script covers up to nine searches and is lifted by `end` before the
  // rows are counted.
  async function mountedOf(count: number) {
    const activities = Array.from({ length: count }, (_, id) => ({ id, name: `Result ${id} of ${count}` }));
    const end = backend.script(SEARCH, { body: { activities, companies, total_results: 30 }, times: 9 });
    await phone.field('Search for activities...').fill(`${count}`);
    await expect.poll(lastAsked(backend)).toMatchObject({ q: `${count}` });
    await expect(phone.button(`Result 10 of ${count}`)).toBeAttached();
    end();
    return rows.count();
  }

  expect(await mountedOf(40)).toBeLessThan(25);
  // The limit is the same for 40 and for 400 results, which shows that the number of mounted rows
  // does not grow with the list.
  expect(await mountedOf(400)).toBeLessThan(25);
  // Of the three organisers one is shown at first, so the button offers 3 - 1 = 2 more.
  await phone.button('See 2 more organizers').click();
  await expect(phone.button('Organiser 3')).toBeVisible();
  await phone.shot('classic-search-organisers');

  // Scrolling down folds the filters away, and the reset has to bring them back.
  await scrollTo(page, 200);
  await expect(phone.button('Free')).toBeHidden();
  await phone.button('Reset').click();
  await expect(phone.button('Free')).toBeVisible();
});

test('the map searches where it is dragged, follows the filters, and lets go', async ({ phone, page, backend }) => {
  await searchFromHome(phone, backend, '');
  await page.getByTestId('results').waitFor();
  await phone.button('Map').click();
  await drag(page);
  await expect
    .poll(lastAsked(backend))
    .toMatchObject({ bounds: true, delta_coordinates: { latitude: expect.any(Number) } });

  // Scripted after the drag, so that the request above is still answered by the backend itself.
  // The total of 7 differs from the single activity on purpose: the button must show the total,
  // and the map only what has a place.
  backend.script(SEARCH, {
    body: { activities: [{ id: 1, latitude: 25, longitude: 55 }], total_results: 7 },
    times: 9,
  });
  await phone.button('Filters').click();
  await phone.button('Outdoor').click();
  await phone.button('View 7 results').click();
  await expect(markers(page)).toHaveCount(1);

  await phone.button('Close').click();
  await phone.button('Deals').click();
  // Leaving the map has to release its region, or the deals would be sought only where the map was
  // last dragged.
  await expect.poll(lastAsked(backend)).toMatchObject({ is_deal: true, bounds: false });
});

test("an activity's map leads to a neighbour, which is booked for a day", async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  await openActivity(phone, 501);
  await phone.button('Show on map').first().click();
  await expect(phone.button('View activity')).toBeVisible();
  await drag(page);
  await tapMarker(page, 'Hop Town Trampolines');
  await phone.button('View activity').click();
  await expect(phone.text('Hop Town Trampolines').first()).toBeVisible();
  await expect.poll(phone.route).toBe('Activity');
  // Going back from the neighbour leads to the first activity, and once more to the home screen,
  // so the map is not left in between.
  await phone.pressBack();
  await expect(phone.text('Splash Bay Water Park').first()).toBeVisible();
  await phone.pressBack();
  await expect.poll(phone.route).toBe('Home');

  await phone.open('ModalNavigator', { screen: 'Maps' });
  await tapMarker(page, 'Evening Desert Safari');
  await phone.button('View activity').click();
  await expect.poll(phone.route).toBe('Activity');
  await buyNow(phone, 'Buy now');
  await pickDay(phone);
  await addTickets(phone, 'Evening safari, Adults');
  await pickTime(page, '10:00 AM');
  await agreeToTerms(page);
  await buyNow(phone);
  await expectCheckout(phone);
  await payByNewCard(page, phone);
  expect(ledgerOf(backend)).toEqual({ card: 185.5 });
});

test('interests and areas chosen in the profile are saved, and stand after a restart', async ({
  phone,
  page,
  backend,
}) => {
  backend.world.config.home_screen = 1;
  // The replacer returns undefined for a falsy `popular`, and JSON drops such keys: `{ id: 2,
  // popular: false }` becomes `{ id: 2 }`. The app has to read a missing key as not popular.
  const sayOnlyPopular = (home: object) =>
    JSON.parse(JSON.stringify(home, (key, value) => (key === 'popular' && !value ? undefined : value)));
  backend.script('POST /home_data', { edit: sayOnlyPopular, times: Infinity });
  await phone.start({ member: true });
  const picks = [
    [/interest/i, ['Water fun', 'Classes']],
    [/location/i, ['Jumeirah', 'Al Quoz']],
  ] as const;

  // The same walk serves twice, first to tick the boxes and then, after the restart, to check
  // them.
  async function visit(each: (name: string) => Promise<void>) {
    await phone.tab('Profile').click();
    for (const [row, names] of picks) {
      await phone.button(row).click();
      for (const name of names) await each(name);
      await phone.button('Save').click();
    }
  }

  await visit((name) => box(page, name).click());
  await expect.poll(() => backend.world.users[0]).toMatchObject({ categoryIds: [1, 5], areaIds: [11, 13] });
  await phone.restart();
  await visit((name) => expect(box(page, name)).toBeChecked());
});
