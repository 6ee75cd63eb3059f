/*
 * Plays the reward game as a member and as a visitor: booking to earn coins, reading a challenge,
 * taking the tour. Every test picks the kind of game in backend.world before phone.start, because
 * the app learns of it while it loads. The two booking tests share payAndCheckProgress and begin
 * with a member who has done the tour. What the screen shows is checked next to the requests that
 * reached the backend.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../../server';
import { expect, test, type Phone } from '../support/journey';
import { logIn } from '../support/steps/account';
import { payBySavedCard } from '../support/steps/checkout';
import { orderTwoAdults } from '../support/steps/tickets';

/**
 * A stored gameTutorial of false means that the tour is done. Without it the tour's dialog would
 * lie over the board and the first look at the purse would fail.
 */
const knowsTheGame = { city: 2, member: true, account: { gameTutorial: false } };

const purse = (phone: Phone, coins: number) => phone.button(`TaVO Coins: ${coins}`);
const fillOf = async (page: Page) => (await page.getByTestId('game-fill').boundingBox())?.height;
/**
 * One opening of the game by a member makes two requests that match, so the list grows from 2 to 4
 * when the game is opened again.
 */
const loadsOf = (backend: Backend) => backend.requests(/get_game_profile|ranks_with_rewards/);

/**
 * Needs the game to be open with 5 coins in the purse, since its first step is to go back. The
 * booking earns 100, so the purse must read 5 + 100 = 105 on the return.
 */
async function payAndCheckProgress(page: Page, phone: Phone) {
  await phone.button('Back').click();
  await orderTwoAdults(phone);
  await payBySavedCard(page, phone);
  await expect(phone.text('100 Tavo Coins')).toBeVisible();
  await phone.button('Check Your Progress').click();
  await expect(purse(phone, 105)).toBeVisible();
}

test('a booking fills the bar, opens the first gift and shows in the history', async ({ page, phone, backend }) => {
  backend.world.game.type = 'milestones';
  await phone.start(knowsTheGame);
  await phone.button('Check Your Progress').click();
  await expect(purse(phone, 5)).toBeVisible();
  // The comma in the pattern matters: a name that ends in ", unlocked" does not match, so the
  // count drops from 4 to 3 once a gift opens.
  await expect(phone.button(/, locked$/)).toHaveCount(4);
  expect(await fillOf(page)).toBeCloseTo(50, 1);
  const ofEvent = { query: { game_event_id: '41', tenant_id: '2' } };
  // Matching against an array also fixes its length, so a third request would fail here.
  await expect.poll(() => loadsOf(backend)).toMatchObject([ofEvent, ofEvent]);

  await payAndCheckProgress(page, phone);
  expect(await fillOf(page)).toBeCloseTo(278.38, 1);
  await expect.poll(() => loadsOf(backend)).toHaveLength(4);
  await expect(phone.button(/, locked$/)).toHaveCount(3);
  await phone.shot('game-board');
  await phone.button('50 Discount 5%, unlocked').click();
  await phone.button('ok').click();

  await purse(phone, 105).click();
  // The history lists the booking before the daily log-in, and its 100 and 5 add up to the purse's
  // 105.
  await expect(page.getByRole('dialog')).toContainText(/100Reservation.*5Daily Login/);
  await phone.pressBack();

  await phone.button('Leaderboard').click();
  await expect(page.getByRole('listitem')).toHaveCount(11);
  await expect(page.getByRole('listitem').last()).toHaveText('Sara105');
  await expect(page.getByRole('dialog')).toContainText('Current Prize-');
  await phone.button('Prizes').click();
  // The locator spans the whole page, so the eleven rows of the leaderboard must be gone before
  // exactly three prizes can match.
  await expect(page.getByRole('listitem')).toHaveText([/500 SAR/, /300 SAR/, /100 SAR/]);
});

test('a booking wins two badges, and a challenge shows what is still missing', async ({ page, phone, backend }) => {
  backend.world.game.type = 'milestones_tasks';
  await phone.start(knowsTheGame);
  await phone.button('Check Your Progress').click();
  await expect(purse(phone, 5)).toBeVisible();
  await expect(phone.button(/, locked$/)).toHaveCount(4);

  await payAndCheckProgress(page, phone);
  await expect(phone.button(/, unlocked$/)).toHaveText(['1', '2']);
  await phone.button('Challenge 2, unlocked').click();
  // The texts run together without spaces: "Collect200" is the task and "105/200" its progress.
  // Hence Collect stays unchecked at 105 of 200, while the purchase is checked at 1 of 1.
  await expect(page.getByRole('dialog')).toHaveText(
    /Challenge #2Collect200105\/200Purchase From 1 Activities1\/1Rewards:Discount10%$/,
  );
  await expect(page.getByRole('checkbox', { name: 'Collect' })).not.toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'Purchase From 1 Activities' })).toBeChecked();
});

test('the tour leaves with its screen, begins anew, and once finished stays away', async ({ page, phone, backend }) => {
  backend.world.game.type = 'milestones_tasks';
  await phone.start({ city: 2, member: true });
  await phone.button('Check Your Progress').click();
  await phone.button('Next').click();
  await phone.pressBack();
  // The phone's back button must leave the tour at its second step. Only leaving the screen takes
  // the dialog away.
  await expect(phone.text('Tap to read how the game works.')).toBeVisible();
  await phone.open('Home');
  await expect(page.getByRole('dialog')).toBeHidden();

  await phone.button('Reward game').click();
  // Begins with the first text again, although the tour was left at its second step.
  for (const text of ['Here is a quick tour.', /^Tap to read/, 'Each level has a target', /^Tap to see/]) {
    await expect(phone.text(text)).toBeVisible();
    await phone.button('Next').click();
  }
  await phone.button('Finish').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect.poll(() => phone.stored('@Tavo:account')).toContain('"gameTutorial":false');
});

test('a visitor is asked to sign up after the tour, and nothing is loaded', async ({ page, phone, backend }) => {
  backend.world.game.type = 'milestones';
  await phone.start({ city: 2 });
  await phone.button('Reward game').click();
  await phone.button('Skip').click();
  await phone.button('close').click();
  await phone.button('Leaderboard').click();
  await expect(phone.text('To see this feature you must Sign Up')).toBeVisible();
  await phone.button('Close').click();

  await phone.button('Back').click();
  await phone.button('Reward game').click();
  await expect(page.getByRole('heading', { name: 'Sign Up' })).toBeVisible();
  await phone.button('Ok').click();
  await expect.poll(phone.route).toMatch(/^Register/);
  // Comes last so that it covers both visits to the game and the leaderboard.
  expect(loadsOf(backend)).toEqual([]);
});

test('a skipped tour is back after a log-in', async ({ phone, backend }) => {
  backend.world.game.type = 'milestones';
  await phone.start({ city: 2 });
  await phone.button('Reward game').click();
  await phone.button('Skip').click();
  await phone.button('close').click();
  await phone.button('Back').click();

  await phone.tab('My Tickets').click();
  await logIn(phone);
  await phone.button('Check Your Progress').click();
  // The click waits for the button, so it fails if the visitor's earlier Skip still counted after
  // the log-in.
  await phone.button('Skip').click();
  await expect(purse(phone, 5)).toBeVisible();
});
