/*
 * Writes and reads what members share: reviews, comments, photos, suggestions, favourites and blog
 * posts. Forms are judged by the parts that reached the backend, and the feed by its cards, which
 * are found by the id of their review. Several tests hold a reply back with a promise, act while
 * it is pending, and then release it to see that nothing happens twice or closes the wrong screen.
 * The helpers assume a running app, except `openFeed`, which sets the home screen and starts it.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../../server';
import { expect, test, type Phone } from '../support/journey';
import { chooseCity, logIn, openLoginForm, openLoginModal } from '../support/steps/account';
import { expectRoute } from '../support/steps/activity';
import { addTickets } from '../support/steps/tickets';

const REVIEWS = 'POST /activities/501/reviews';
const SPLASH = 'Splash Bay Water Park';
const PICTURE =
  '<svg xmlns="http://www.w3.org/2000/svg" width="90" height="90"><circle cx="45" cy="45" r="40" fill="#38e"/></svg>';

/** The parts of the last form that went to a route, in their order; a file's content is left out. */
function partsOf(backend: Backend, route: string) {
  // A plain field has an empty line right after its name, so `name="review[stars]"`, the empty
  // line and `4` give a name and a value. A file has its file name there, so the second group
  // stays undefined and only the name is kept. The dot stops at a line end, so a value of several
  // lines would be cut after the first.
  const parts = String(backend.requests(route).at(-1)?.body).matchAll(/; name="([^"]+)"(?:\r\n\r\n(.*))?/g);
  return [...parts].map(([, name, value]) => (value === undefined ? [name] : [name, value]));
}

async function addPhoto(page: Page, phone: Phone, number: number) {
  await phone.button('Add photos').first().click();
  // The wait has to begin before the alert is answered, because the file chooser may open at once
  // and its event would be missed.
  const chooser = page.waitForEvent('filechooser');
  await phone.answerAlert('Add photos', 'Photo library');
  await (await chooser).setFiles({ name: 'us.svg', mimeType: 'image/svg+xml', buffer: Buffer.from(PICTURE) });
  // `number` is the place the new photo should take, counted from 1, so photos have to be added in
  // order.
  await expect(phone.button(`Remove photo ${number}`)).toBeVisible();
}

async function pickSplashBay(phone: Phone) {
  await phone.button('Choose an activity').click();
  await phone.field('Search for activities...').fill('splash');
  // The dot between the details belongs to a search result, which tells it apart from other
  // buttons with the activity's name.
  await phone.button(new RegExp(`^${SPLASH} .* • `)).click();
}

/**
 * The home screen has to be configured before the start, since the app opens with what it is given
 * then.
 */
async function openFeed(phone: Phone, backend: Backend, member: boolean) {
  backend.world.config.home_screen = 1;
  await phone.start({ member });
  await phone.tab('Reviews').click();
}

test('a review with photos survives a refusal, is sent once, and shows in the feed', async ({
  phone,
  page,
  backend,
}) => {
  backend.world.config.home_screen = 1;
  await phone.start({ member: true });
  await phone.open('ModalNavigator', { screen: 'Review' });
  const post = phone.button('Post review');
  // The button opens up once an activity is chosen. A missing rating does not disable it but is
  // explained by an alert, and nothing is sent.
  await expect(post).toBeDisabled();
  await pickSplashBay(phone);
  await post.click();
  await phone.answerAlert('Please rate the activity first');
  expect(backend.requests(REVIEWS)).toEqual([]);

  await page.getByRole('radio', { name: '4 out of 5 stars' }).click();
  await addPhoto(page, phone, 1);
  await addPhoto(page, phone, 2);
  await phone.field('Your review').fill('Great day');
  await phone.shot('review');
  backend.script(REVIEWS, { status: 422, body: { error: 'Not today' } });
  await post.click();
  await phone.answerAlert(/Error.*Not today/);

  let answer = () => {};
  backend.script(REVIEWS, { delay: new Promise<void>((resolve) => (answer = resolve)) });
  // The second click falls while the first request is held back. Two requests in all are then the
  // refused one and a single accepted one.
  await post.dblclick();
  answer();
  await phone.answerAlert('Thanks!');
  await expect(post).toBeHidden();
  expect(backend.requests(REVIEWS)).toHaveLength(2);
  // The parts are compared in order and in full, so a field that is added, lost or moved fails
  // here. The photos and the text must also have survived the refusal.
  expect(partsOf(backend, REVIEWS)).toEqual([
    ['review[review_attachments_attributes[0][attachment_attributes][image]'],
    ['review[review_attachments_attributes[1][attachment_attributes][image]'],
    ['user[authentication_token]', backend.world.users[0]?.authentication_token],
    ['review[content]', 'Great day'],
    ['review[stars]', '4'],
  ]);
  expect(await page.evaluate(() => window.app.stores.DataStore.needsReload)).toBe(true);

  await phone.tab('Reviews').click();
  await expect(phone.button(`Sara Ahmed ${SPLASH} Great day`)).toBeVisible();
});

test('a member claims an activity, proposes one and adds photos', async ({ phone, page, backend }) => {
  // A function, because the newest suggestion has to be read anew after each form.
  const sent = () => backend.world.catalogue.suggestions.at(-1);
  await phone.start({ member: true });
  await phone.open('ModalNavigator', { screen: 'Claim', params: { activity: { id: 501, name: SPLASH } } });
  await phone.field('E-mail address').fill('owner@example.test');
  await phone.button('Claim activity').click();
  await phone.answerAlert('We have your details');
  // Only the e-mail address was typed. The name and the phone number have to come from the
  // member's account.
  expect(partsOf(backend, 'POST /suggestions')).toEqual([
    ['suggestion[name]', 'Sara Ahmed'],
    ['suggestion[email]', 'owner@example.test'],
    ['suggestion[activity_id]', '501'],
    ['suggestion[phone]', '+971501234567'],
    ['suggestion[kind]', 'claim_activity'],
    ['user[authentication_token]', backend.world.users[0]?.authentication_token],
  ]);

  await phone.open('ModalNavigator', { screen: 'Edit' });
  await phone.field('Activity name').fill('Kite club');
  await phone.button('Choose a location').click();
  await phone.button('Jumeirah').click();
  // The picker has its own Jumeirah button, so it must be gone before the next line can speak for
  // the form.
  await expect(phone.text('Select a location')).toBeHidden();
  await expect(phone.button('Jumeirah')).toBeVisible();
  await phone.shot('add-activity');
  await phone.button('Add activity').click();
  await phone.answerAlert('Thank you for your suggestion');
  // Form values travel as text, so the id of the area is expected as a string of digits.
  expect(sent()?.fields).toMatchObject({ activity_name: 'Kite club', area_id: expect.stringMatching(/^\d+$/) });

  await phone.open('ModalNavigator', { screen: 'AddPhoto' });
  // Two buttons share this name: the first picks a photo, as `addPhoto` does, and the last sends
  // the form.
  const send = phone.button('Add photos').last();
  await expect(send).toBeDisabled();
  await pickSplashBay(phone);
  await send.click();
  await phone.answerAlert(/not sure what happened.*Please add a photo/);
  await addPhoto(page, phone, 1);
  await send.click();
  await phone.answerAlert('Thank you for sharing your photos!');
  expect(sent()).toMatchObject({ fields: { kind: 'user_photos', activity_id: '501' }, photos: [expect.anything()] });
});

test('a form that is taken while its picker is open closes itself, not the picker', async ({ phone, backend }) => {
  let answer = () => {};
  backend.script('POST /suggestions', { delay: new Promise<void>((resolve) => (answer = resolve)) });
  await phone.start({ member: true });
  await phone.open('ModalNavigator', { screen: 'Edit' });
  await phone.field('Activity name').fill('Kite club');
  await phone.button('Add activity').click();
  // The picker opens on top of the form while the answer is still held back, which sets up the
  // case under test.
  await phone.button('Choose a location').click();
  await expect.poll(phone.route).toBe('Areas');
  answer();
  await phone.answerAlert('Thank you for your suggestion');
  expect(await phone.route()).toBe('Areas');
  // One step back from the picker leads home, so the form beneath it was removed when its answer
  // came.
  await phone.pressBack();
  await expect.poll(phone.route).toBe('Home');
});

test('a link shows its review, to like and to answer', async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  await phone.openLink('/activities/501?review_id=5010');
  await expect(phone.button('All comments (2)')).toBeVisible();
  await expect(phone.text('Yousef A.').last()).toBeVisible();
  await expect(page.getByRole('img', { name: '5 out of 5 stars' })).toBeVisible();
  await expect(phone.button(/^Photo \d$/)).toHaveCount(2);
  await phone.button('like this').click();
  await expect(phone.button('12 likes')).toBeVisible();
  await phone.shot('review-details');

  await phone.button('Comment').click();
  await phone.field('Your comment').fill('See you there');
  await phone.button('Post comment').click();
  await phone.answerAlert('Thank you for sharing your comment.');
  expect(backend.requests('POST /reviews/5010/comments')).toMatchObject([
    { body: { comment: { comment: 'See you there' } } },
  ]);

  // No review has this id, so the screen has to say so and still offer the way to the activity.
  await phone.openLink('/activities/501?review_id=9');
  await expect(phone.text("Oops! We couldn't find a match")).toBeVisible();
  await page.getByRole('link', { name: SPLASH }).click();
  await expect(phone.button('Buy now')).toBeVisible();
  await phone.pressBack();
  await expect(phone.tab('Home')).toBeVisible();
});

test('every control of the feed asks a visitor to log in, and sends nothing', async ({ phone, page, backend }) => {
  await openFeed(phone, backend, false);
  await phone.field('Search').fill('splash');
  const controls = page.getByTestId('review-5010').getByRole('button', { name: /^(like|Reply|Hide|Remove|Share)/ });
  // `all()` takes the buttons that exist at that moment without waiting. The count has to be
  // settled first, or the loop might run over too few of them.
  await expect(controls).toHaveCount(8);
  for (const control of await controls.all()) {
    await control.click();
    await expect.poll(() => phone.route()).toBe('LoginModal');
    await phone.pressBack();
  }
  // A request for a like, a comment or a hidden entry would mean that a control acted before
  // asking for the login.
  expect(backend.requests(/likes|comments|hidden_items/)).toEqual([]);

  await page.getByTestId('review-5010').getByRole('button', { name: SPLASH }).click();
  await expect.poll(() => phone.route()).toBe('Activity');
});

test('the feed loads anew for another city, and for who has logged in', async ({ phone, page, backend }) => {
  const first = page.getByTestId(/^review-/).first();
  await openFeed(phone, backend, false);
  await expect(first).toContainText(SPLASH);
  // The search is left filled in when the city changes, and the new feed must still show a first
  // card that is from elsewhere.
  await phone.field('Search').fill('splash');
  await phone.open('ModalNavigator', { screen: 'CitySettings' });
  await chooseCity(phone, /Riyadh/);
  await phone.tab('Reviews').click();
  await expect(first).toBeVisible();
  await expect(first).not.toContainText(SPLASH);

  await openLoginModal(phone);
  await openLoginForm(phone);
  await logIn(phone);
  await phone.tab('Reviews').click();
  const token = backend.world.users[0]?.authentication_token;
  // The token in the latest request proves that the feed was asked for again as the member, not
  // kept from the visitor.
  await expect
    .poll(() => backend.requests('GET /streams/').at(-1)?.query)
    .toMatchObject({ 'user[authentication_token]': token });
});

test('a member answers a review in the feed, and hides it', async ({ phone, page, backend }) => {
  const card = page.getByTestId('review-5010');
  // Shortens the feed to the entries up to id 5012: 5010 stays, 5013 would go. The high `times`
  // covers the repeated loads during the test.
  backend.script(/streams/, {
    times: 99,
    edit: ({ streams }: { streams: { id: number }[] }) => ({ streams: streams.filter(({ id }) => id <= 5012) }),
  });
  await openFeed(phone, backend, true);
  const like = card.getByRole('button', { name: 'like' }).first();
  await like.click();
  await expect(like).toHaveAttribute('aria-selected', 'true');

  await card.getByRole('button', { name: 'Reply' }).click();
  await phone.field('Add a comment').fill('Is there shade?');
  await phone.shot('reply');
  await phone.button('Post').click();
  // The text of neighbouring elements is joined without a space, which is why the name runs into
  // the comment.
  await expect(card).toContainText('Sara AhmedIs there shade?');
  await phone.shot('feed');

  await card.getByRole('button', { name: 'Hide this review' }).click();
  await expect(card).toHaveCount(0);
});

test('a feed of 400 entries mounts only the cards near the screen', async ({ phone, page, backend }) => {
  const cards = page.getByTestId(/^review-/);
  const streams = Array.from({ length: 400 }, (_, id) => ({
    id,
    author: 'One of 400',
    stars: 5,
    content: 'Fun '.repeat(40),
  }));
  await openFeed(phone, backend, true);
  // The script below serves one request. The two loads at the start have to be over first, or one
  // of them would use it up.
  await expect.poll(() => backend.requests(/streams/)).toHaveLength(2);
  backend.script('GET /streams/', { body: { streams } });
  await phone.field('Search').fill('fun');
  await expect(cards.first()).toContainText('One of 400');
  // The list adds its rows in batches: it is at rest when two looks in a row find as many.
  let count = 0;
  // The left side is read before the new count arrives, so each look is compared with the one
  // before: 0 and 12 differ, then 12 and 12 agree. The first look cannot pass by chance, since a
  // card is already known to be there.
  await expect.poll(async () => count === (count = await cards.count()), { intervals: [700] }).toBe(true);
  expect(count).toBeLessThan(40);
});

test('favourites come and go with their hearts', async ({ phone, page, backend }) => {
  // The favourite has to be stored before the app starts and loads the member.
  Object.assign(backend.world.users[0] ?? {}, { favoriteIds: [501] });
  await phone.start({ member: true });
  await phone.tab('Profile').click();
  await phone.button('My favorite activities').click();
  await page.getByRole('button', { name: SPLASH }).click();
  await phone.button('Remove from favorites').click();
  await phone.pressBack();
  await expect(phone.text('No activities added to favorites')).toBeVisible();
});

test('a favourite of another city is priced in its currency, and sold there', async ({ phone, page, backend }) => {
  Object.assign(backend.world.users[0] ?? {}, { favoriteIds: [501] });
  await phone.start({ member: true, city: 2 });
  await phone.tab('Profile').click();
  await phone.button('My favorite activities').click();
  await expect(phone.text(/^AED 60/)).toBeVisible();
  await phone.shot('favourite-of-another-city');

  // The second press must not raise a second question, so no dialog may be left after the first is
  // answered.
  await phone.button('Buy now').dblclick();
  await phone.answerAlert('Do you want to switch to Dubai', 'No');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expectRoute(phone, 'Favorites');
  await phone.button('Buy now').click();
  await phone.answerAlert('Do you want to switch to Dubai', 'Yes');
  // Adding a ticket works only after the switch has led on to the tickets, where the price stays
  // in dirhams.
  await addTickets(phone, 'Day pass');
  await expect(phone.text('75.00 AED')).toBeVisible();
  await phone.shot('tickets-of-another-city');
});

test('a blog post is read, shared and followed to its activity', async ({ phone, page, backend }) => {
  const url = `${backend.url}/partners/blog/posts/first-water-park`;
  await phone.start();
  // The posts are loaded by hand, because this test opens their list directly instead of passing
  // through the home screen.
  await page.evaluate(() => window.app.stores.TavoHorizontalHomeStore.getblogPosts());
  await phone.open('ActivityFlow', { screen: 'BlogPosts' });
  await phone.button(/^A first day at the water park What to pack, when to arrive & how/).click();
  await phone.button('Share').click();
  expect(await phone.asked('share')).toMatchObject([{ url, title: 'A first day at the water park' }]);
  await page.getByRole('link', { name: 'See the activity' }).click();
  await expect(phone.button('Buy now')).toBeVisible();

  await phone.open('BetweenNavigator');
  // Only the address is given, without title or text, so the screen has to find the post by it.
  await phone.open('ActivityFlow', { screen: 'BlogDetails', params: { item: { url } } });
  await expect(phone.text('Agree on a meeting point.')).toBeVisible();
});

test('a link to a page of the web site that is no post shows the page, unless the family has moved on', async ({
  phone,
  page,
  backend,
}) => {
  const params = { item: { url: `${backend.url}/about` } };
  await phone.start();
  await phone.open('ActivityFlow', { screen: 'BlogDetails', params });
  // The address belongs to no post, so the app falls back to showing the web page itself in a
  // frame.
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
  await phone.shot('site-page');
  await phone.button('Close').click();
  await expect.poll(phone.route).toBe('Home');

  let answer = () => {};
  // The feed is held back so that another screen can be opened before the app learns whether the
  // address is a post.
  backend.script('/partners/blog/feed', { delay: new Promise<void>((resolve) => (answer = resolve)) });
  await phone.open('ActivityFlow', { screen: 'BlogDetails', params });
  await phone.open('ModalNavigator', { screen: 'Edit' });
  answer();
  // The posts in the store show that the answer has been handled, so the route can be judged now.
  await page.waitForFunction(() => window.app.stores.DataStore.blogPosts.length > 0);
  expect(await phone.route()).toBe('Edit');
  await phone.pressBack();
  // The web page took its place underneath the open form, and is found on going back.
  await expect.poll(phone.route).toBe('WebBrowseGeneral');
});
