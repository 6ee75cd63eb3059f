/*
 * Checks which pop-ups the app opens, in what order, and what their forms send. The journeys set
 * flags in the backend's world before the start, then dismiss or fill one pop-up to reach the
 * next. Scripted replies hold back, refuse or break single requests, so that double presses and
 * repeated attempts can be judged by what reached the server. Several journeys pass through the
 * game's claim first, since it comes before the others.
 */
import { expect, test } from '@test/journey';

import type { Backend } from '../../server';
import { chooseCity, logIn, openLoginForm } from '../support/steps/account';

const CLAIM = '5 Tavo Coins';
const CORRECTION = 'Contact details';

/**
 * Returns the backend's own record, so setting its phone changes what the server holds. The
 * fallback satisfies the types, and anything written to it is lost.
 */
const sara = ({ world }: Backend) => world.users.find(({ id }) => id === 501) ?? { email: '', phone: null };

// One test is registered for each kind of home. `as const` keeps the exact values, which go into
// the configuration as they stand, a string for the first and numbers for the others.
for (const [home, home_screen] of [
  ['main', '1'],
  ['vertical', 2],
  ['horizontal', 3],
] as const) {
  test(`on the ${home} home the pop-ups come one after the other`, async ({ phone, page, backend }) => {
    Object.assign(backend.world.home, { survey: true, takeover: true });
    backend.world.config.home_screen = home_screen;
    backend.world.game.type = 'milestones';
    // The phone is missing on the server here and in the account the app starts with, so the app
    // has a reason to ask for it.
    sara(backend).phone = null;
    // The account's refresh reloads a feed, and each of its replies brings the advert anew.
    backend.script(/GET .*\/users\/\d+$/, { status: 500 });
    await phone.start({ member: true, account: { phone: '' } });

    await expect(phone.text(CLAIM)).toBeVisible();
    // Several pop-ups are due at once, yet one dialog may be open. The others have to wait their
    // turn.
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await phone.button('Check Your Progress').click();
    await expect.poll(phone.route).toBe('Game');
    // Leaving for the game closes the claim, but the waiting survey must not open over another
    // screen. Coming back to the home lets the next one through.
    await expect(page.getByText('How often do you go out')).toBeHidden();
    await phone.open('Home');

    // The advert's own button is looked for on the two feed homes, its Close on all three.
    if (home !== 'main') await expect(phone.button('Get this deal')).toBeVisible();
    await expect(phone.button('Close')).toBeVisible();
    await expect(page.getByText('How often do you go out')).toBeHidden();
    await phone.shot(`pop-up-advert-${home}`);
    await phone.button('Close').click();
    await phone.button('Cancel').click();

    // Submitting before a number is typed must be refused with the form left open, so that the
    // same form can then be filled.
    await phone.button('submit').click();
    await expect(phone.text('Invalid phone Number')).toBeVisible();
    await phone.shot('pop-up-phone');
    await phone.field('New Phone Number').fill('+971501112233');
    await phone.button('submit').click();
    await expect(page.getByRole('dialog')).toBeHidden();
    // The number must have reached the server by the time the dialog is gone, and saving must not
    // have moved the app away from the home.
    expect([sara(backend).phone, await phone.route()]).toEqual(['+971501112233', 'Home']);
  });
}

test("the day's first log-in shows its claim on the main home", async ({ phone, backend }) => {
  backend.world.game.type = 'milestones';
  // Starts without a member, so the claim has to come from logging in and not from the launch.
  await phone.start();
  await phone.open('LoginNavigator', { screen: 'LoginModal' });
  await openLoginForm(phone);
  await logIn(phone);
  await expect(phone.text(CLAIM)).toBeVisible();
});

test('a survey is sent once, and only when every question is answered', async ({ phone, page, backend }) => {
  // A function, so that the requests are read afresh at each check.
  const sent = () => backend.requests('/survey_user_answers');
  backend.world.home.survey = true;
  await phone.start({ member: true });
  await page.getByRole('radio', { name: 'Every week' }).click();
  await page.getByRole('checkbox', { name: 'Water' }).click();
  await page.getByRole('checkbox', { name: 'Art' }).click();
  await page.getByRole('radio', { name: 'Every month' }).click();
  // The text question is still empty, so the press must show the message and send nothing.
  await phone.button('Confirm').click();
  await expect(phone.text('Please answer all questions.')).toBeVisible();
  await phone.shot('pop-up-survey');
  expect(sent()).toEqual([]);

  await page.getByPlaceholder('Add your openion here').fill('More shade');
  // The first sending fails. The answers must survive it, because Confirm is pressed again below
  // without filling anything in.
  backend.script('/survey_user_answers', { status: 500, body: { error: 'Internal Server Error' } });
  await phone.button('Confirm').click();
  await phone.answerAlert('Something went wrong');

  let answer = () => {};
  // The reply waits until `answer` is called. A promise runs its executor at once, so `answer` is
  // already the real resolver when it is used.
  backend.script('/survey_user_answers', { delay: new Promise<void>((resolve) => (answer = resolve)) });
  await phone.button('Confirm').click();
  // This press falls while the first is still unanswered and must not send the survey again.
  await phone.button('Confirm').click();
  answer();
  await phone.answerAlert('Survey Completed');
  await expect(phone.button('Confirm')).toBeHidden();

  // One row for each chosen option, so the multiple-choice question yields two. The radio question
  // yields one, since the later choice replaced the earlier.
  const survey_user_answers = [
    [1, 12, '', 'radio_button'],
    [2, 21, '', 'multiple_choice'],
    [2, 23, '', 'multiple_choice'],
    [3, 31, 'More shade', 'text'],
  ].map(([survey_question_id, survey_answer_option_id, content, question_type]) => ({
    survey_question_id,
    survey_answer_option_id,
    content,
    question_type,
  }));
  // The failed attempt is cut off. Exactly one request may remain, which proves that the two
  // presses sent one survey.
  expect(sent().slice(1)).toMatchObject([{ query: { survey_event_id: '31' }, body: { survey_user_answers } }]);
});

test('a corrected e-mail address outlasts a change of city, whatever the phone', async ({ phone, page, backend }) => {
  const foreign = '+447700900123';
  sara(backend).phone = foreign;
  backend.world.config.user_email_valid = false;
  await phone.start({ member: true, account: { phone: foreign } });
  await page.waitForFunction(() => window.app.stores.UserStore.initialized);
  await expect(phone.text(CORRECTION)).toBeVisible();
  // A single text field means that the e-mail address is asked for and the foreign number is left
  // alone.
  await expect(page.getByRole('dialog').getByRole('textbox')).toHaveCount(1);

  await phone.field('Email Address').fill('sara+1@example.test');
  await phone.button('submit').click();
  await expect(phone.text('Invalid Email')).toBeVisible();
  await phone.shot('pop-up-email');
  await phone.field('Email Address').fill('sara.new@example.test');
  backend.script('/personal_data', { status: 422, body: { error: 'Not today' } });
  await phone.button('submit').click();
  await phone.answerAlert('Not today');
  // Pressed again without retyping: the refusal must leave the form open and filled.
  await phone.button('submit').click();
  await expect(phone.text(CORRECTION)).toBeHidden();
  // The name and the foreign number go along unchanged with the new address, so correcting one
  // detail doesn't disturb the others.
  expect(backend.requests('/personal_data').map(({ body }) => body)).toContainEqual({
    name: 'Sara Ahmed',
    phone: foreign,
    email: 'sara.new@example.test',
  });

  await phone.button(/Dubai$/).click();
  await chooseCity(phone, /Riyadh/);
  // The change of city must not carry the old address back to the server.
  await expect.poll(() => sara(backend)).toMatchObject({ cityId: 2, email: 'sara.new@example.test' });
});

test('each reply of a feed opens its advert once, but not one that comes while it is open', async ({
  phone,
  page,
  backend,
}) => {
  backend.world.config.home_screen = 2;
  backend.world.home.takeover = true;
  backend.world.game.type = 'milestones';
  await phone.start({ member: true });
  await phone.button('Check Your Progress').click();
  await expect.poll(phone.route).toBe('Game');
  await phone.open('Home');
  await expect(phone.button('Get this deal')).toBeVisible();

  // Reloads the feed while its advert is open. That reply must not queue a second advert, so after
  // Close none may be showing.
  await page.evaluate(() => window.app.stores.TavoHomeStore.openList(null));
  await phone.button('Close').click();
  await expect(phone.button('Get this deal')).toBeHidden();

  // Another tab loads another feed, and its reply may open the advert again.
  await phone.tab('Trending now').click();
  await expect(phone.button('Get this deal')).toBeVisible();
});
