/*
 * Walks a new customer from choosing a city to a redeemed ticket, once for each language, and then
 * checks that failed card payments charge nothing. The long journey is cut into stages that share
 * one phone and must run in order, because each begins on the screen where the last one ended.
 * Shared step helpers do the logging in, ordering and paying, while the backend's ledger, requests
 * and reservations show what really happened there.
 */
import { expect, test } from '../support/journey';
import { chooseCity, logIn, openLoginForm } from '../support/steps/account';
import { confirmedCards, openNewestTickets, redeemWithPin } from '../support/steps/bookings';
import { chooseNewCard, decideOnPage, expectSuccess, ledgerOf, payNow, typeCard } from '../support/steps/checkout';
import { addTickets, buyNow, expectCheckout, orderTwoAdults } from '../support/steps/tickets';

/**
 * One row per language, holding the texts the journey looks for on the screen. `name` goes into
 * the test title and the picture names, so it has to differ between rows, while `language` is the
 * label picked along with the city.
 */
const EVENINGS = [
  {
    name: 'English',
    language: 'English',
    direction: 'ltr',
    searchField: 'Search in Riyadh',
    query: 'starlight',
    activity: 'Starlight Fun Park',
    buy: 'Buy now',
    adult: 'Adult',
    order: 'Buy Now',
    viewTicket: 'View ticket',
    myTickets: 'My Tickets',
    redeemed: 'Redeemed',
  },
  {
    name: 'Arabic',
    language: 'عربى',
    direction: 'rtl',
    searchField: 'ابحث في الرياض',
    query: 'ضوء النجوم',
    activity: 'ملاهي ضوء النجوم',
    buy: 'اشترِ الآن',
    adult: 'بالغ',
    order: 'اشترِ الآن',
    viewTicket: 'اعرض التذكرة',
    myTickets: 'تذاكري',
    redeemed: 'تم استخدام التذكرة',
  },
];

for (const words of EVENINGS) {
  test(`from an empty phone to a redeemed ticket, in ${words.name}`, async ({ phone, page, backend }) => {
    // Triples the time limit, as one test covers the whole evening.
    test.slow();
    /** A stage of the evening, with a picture of where it ends. */
    const station = (name: string, steps: () => Promise<void>) =>
      test.step(name, async () => {
        // The picture is taken only once the steps have passed, so it shows the stage's end and a
        // failed stage leaves none here.
        await steps();
        await phone.shot(`evening-${words.name}-${name}`);
      });
    const title = page.getByRole('heading', { name: words.activity, exact: true });

    // Without a city the phone has to ask for one, which the next stage answers.
    await station('city', () => phone.start({ city: null }));

    await station('home', async () => {
      await chooseCity(phone, /Riyadh/, words.language);
      await expect(page.locator('html')).toHaveAttribute('dir', words.direction);
      await expect(page.getByTestId('home-card').first()).toContainText('SAR');
      await expect(page.getByTestId('start-animation')).toHaveCount(0);
    });

    // The image sets the result apart from other buttons that carry the same name. A locator is
    // looked up at each use, so it can be made before the search has run.
    const result = page.getByRole('button', { name: words.activity }).filter({ has: page.getByRole('img') });
    await station('search', async () => {
      await phone.field(words.searchField).fill(words.query);
      await page.keyboard.press('Enter');
      await expect.poll(phone.route).toBe('Search');
      await expect(result).toBeVisible();
    });

    await station('activity', async () => {
      await result.click();
      await expect(title).toBeVisible();
    });

    // Buying while logged out leads to the login form. The next stage logs in, lands on the same
    // activity and has to press the buy button again.
    await station('log-in', async () => {
      await phone.button(words.buy).click();
      await openLoginForm(phone);
    });

    await station('tickets', async () => {
      await logIn(phone);
      await expect(title).toBeVisible();
      await phone.button(words.buy).click();
      await addTickets(phone, words.adult, 2);
    });

    await station('payment', async () => {
      await buyNow(phone, words.order);
      await expectCheckout(phone);
      await chooseNewCard(page);
      await typeCard(page);
    });

    await station('success', async () => {
      await payNow(phone);
      await decideOnPage(page);
      await expectSuccess(phone);
      // The two adult tickets come to 100, all of it on the card and nothing from another source.
      expect(ledgerOf(backend)).toEqual({ card: 100 });
    });

    await station('bookings', async () => {
      await phone.button(words.viewTicket).click();
      await expect(phone.tab(words.myTickets)).toHaveAttribute('aria-selected', 'true');
      await expect(confirmedCards(page).first()).toContainText(words.activity);
    });

    await station('ticket', () => openNewestTickets(page, phone));

    await station('redeemed', async () => {
      await redeemWithPin(page, phone);
      await phone.answerAlert(words.redeemed);
      await expect(page.getByLabel(words.redeemed)).toBeInViewport();
      // The order held two tickets and one was redeemed, so the newest reservation reads `[true,
      // false]`: redeeming one must leave the other usable.
      expect(backend.world.reservations.at(-1)?.tickets.map(({ used }) => used)).toEqual([true, false]);
    });
  });
}

test('bare saved cards and a gateway that fails cost nothing, and the evening goes on', async ({
  phone,
  page,
  backend,
}) => {
  // Saved cards may come without digits or scheme, and the balance may be null. The reply stands
  // for the whole test, so every reading of the cards meets these gaps.
  const bare = { payment_informations: [{ id: 31, last4: null, scheme: null }], wallet_balance: null };
  backend.script('GET /payment_informations', { body: bare, times: Infinity });
  await phone.start({ member: true, city: 2 });
  await orderTwoAdults(phone);
  await chooseNewCard(page);
  await typeCard(page);

  // Three ways to fail: an error status, a page that is not JSON, and a well-formed reply without
  // a token.
  const failures = [{ status: 500 }, { body: '<html>Maintenance</html>' }, { body: { token: null } }];
  for (const [before, script] of failures.entries()) {
    backend.script('POST /cards/tokens', script);
    await payNow(phone);
    // Requests add up over the rounds, so round 0 waits for 1, round 1 for 2 and round 2 for 3.
    // This proves that each tap on pay made a fresh attempt before its alert is answered.
    await expect.poll(() => backend.requests('POST /cards/tokens')).toHaveLength(before + 1);
    await phone.answerAlert('Network Error');
  }
  // No reservation may be made before a card token exists.
  expect(backend.requests('POST /reservations')).toEqual([]);

  // The three planted failures are used up, so this fourth attempt goes through with the card
  // details typed at the start.
  await payNow(phone);
  await decideOnPage(page);
  await expectSuccess(phone);
  expect(ledgerOf(backend)).toEqual({ card: 100 });
});
