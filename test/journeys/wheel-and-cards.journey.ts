/*
 * Plays the two games to their end, the wheel against the backend's codes and the matching game
 * against whatever board is dealt. The wheel journey ties each code to a final angle, a prize and
 * the wallet balance. The matching journey reads the cards from the page through boardOf before it
 * chooses, so it depends on no fixed layout.
 */
import type { Page } from '@playwright/test';

import { expect, test, type Phone } from '../support/journey';

test('two wheel codes win two prizes, each where the wheel stops', async ({ page, phone, backend }) => {
  backend.world.game.wheelCodes.push({ id: 7, userId: 501 }, { id: 8, userId: 501 });
  await phone.start({ member: true });
  await phone.tab('My Tickets').click();
  // The wheel is opened only once the codes have reached the store.
  await page.waitForFunction(() => window.app.stores.DataStore.wheelCodes.length > 0);
  await phone.open('WheelNavigator');

  // Both angles are four full turns plus the stopping place: 1740 = 4 × 360 + 300 and 1680 = 4 ×
  // 360 + 240.
  for (const [code, angle, prize] of [
    [7, 1740, 10],
    [8, 1680, 15],
  ]) {
    await expect(phone.button('Spin')).toBeEnabled();
    expect(backend.requests(/wheel_price_codes/).at(-1)?.path).toContain(`/wheel_price_codes/${code}`);
    // Compares the whole transform string, so the wait ends at exactly this angle and not at one
    // that looks the same after fewer turns.
    const stopped = page.waitForFunction(
      (turn) => document.querySelector<HTMLElement>('[data-testid=wheel]')?.style.transform === turn,
      `rotate(${angle}deg)`,
    );
    await phone.button('Spin').click();
    await expect(phone.button('Spin')).toBeDisabled();
    await stopped;
    await expect(page.getByRole('alert')).toContainText(`Congratulations!${prize} Wallet credit`);
    await phone.button('Ok').click();
  }
  await expect(page.getByTestId('wheel')).toHaveCount(0);
  expect(backend.requests(/wheel_price_codes/)).toHaveLength(2);
  // The prizes of 10 and 15 come on top of a balance of 30.
  expect(backend.world.users.find(({ id }) => id === 501)?.walletBalance).toBe(55);
});

/**
 * Reads the ids off the card labels, so "Picture 4" gives 4. The pair is the first picture whose
 * id is also among the numbers, or undefined when none matches. evaluateAll takes the cards as
 * they are without waiting, hence the wait for Reset first.
 */
async function boardOf(page: Page, phone: Phone) {
  await expect(phone.button('Reset')).toBeEnabled();
  const column = (name: RegExp) =>
    page
      .getByRole('button', { name })
      .evaluateAll((cards) => cards.map((card) => Number(card.ariaLabel?.split(' ')[1])));
  const [pictures, numbers] = [await column(/^Picture \d/), await column(/^Number \d/)];
  return { pictures, numbers, pair: pictures.find((id) => numbers.includes(id)) };
}

test('a child misses once, finds three pairs and starts over', async ({ page, phone }) => {
  await phone.start();
  await phone.open('MatchingGame');
  const first = await boardOf(page, phone);
  await phone.button(`Picture ${first.pair}`).click();
  await phone.button(`Number ${first.numbers.find((id) => id !== first.pair)}`).click();
  await phone.answerAlert('lets try again');

  for (let round = 0; round < 3; round += 1) {
    const { pair } = await boardOf(page, phone);
    await phone.button(`Number ${pair}`).click();
    // After the miss the picture is still chosen.
    if (round > 0) await phone.button(`Picture ${pair}`).click();
    await expect(phone.text(/Awesome you are Amazing/)).toBeVisible();
    await phone.button('Done').click();
    await expect(phone.button(`Picture ${pair}`)).toHaveCount(0);
  }
  const sounds = (await phone.asked('sound')).map((entry) => /click|win|lose/.exec(JSON.stringify(entry))?.[0]);
  // Two choices and the miss, then a single choice and the win, because the picture was still
  // chosen.
  expect(sounds.slice(0, 5)).toEqual(['click', 'click', 'lose', 'click', 'win']);

  await phone.button('Reset').click();
  await expect.poll(() => boardOf(page, phone)).toEqual(first);
});
