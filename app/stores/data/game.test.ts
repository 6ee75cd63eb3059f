/*
 * Plays the leaderboard and the prize wheel against the server's game world. The leaderboard test
 * loads a good ranking first, then feeds the store bad replies and compares the alerts. The wheel
 * tests claim a code as a member and check that a visitor sends no request.
 */
import { asked, backend, startApp } from '@test/stores';

import { t } from '@/i18n';

import { DataStore } from '..';

test('the leaderboard stays when a reload brings an error page', async () => {
  await startApp({ member: true });
  window.deviceSetup = { position: 'denied' };
  backend.world.game.type = 'milestones';
  await DataStore.getHomeData();
  await DataStore.getGameRanking();
  const { gameRanking } = DataStore;
  expect(gameRanking?.[0]?.rank).toBe(1);

  backend.script('GET /ranks_with_rewards', { body: '<html>' });
  expect(await DataStore.getGameRanking()).toBe('error');
  expect(DataStore).toMatchObject({ gameRanking, loadingGameRanking: false });
  // A refusal with a message is shown in the server's words; the empty `{}` gets a general text
  // instead.
  for (const refusal of [{ message: 'The game is over' }, {}]) {
    backend.script('GET /ranks_with_rewards', { status: 422, body: refusal });
    await DataStore.getGameRanking();
  }
  expect(asked('alert').map(({ message }) => message)).toEqual([
    t('shared.data_not_loaded'),
    'The game is over',
    t('bookings.redeem.error'),
  ]);
});

test('a wheel code wins one of the prizes, once', async () => {
  backend.world.game.wheelCodes.push({ id: 7, userId: 501 });
  await startApp({ member: true });
  await DataStore.getWheelData();
  expect(DataStore.wheelCodes).toEqual([{ id: 7 }]);

  const { data: prize } = await DataStore.getWheelCodes(7);
  expect(DataStore.wheelData.map(({ id }) => id)).toContain(prize.id);
  // The first claim has spent code 7, so the second one is refused.
  await expect(DataStore.getWheelCodes(7)).rejects.toBeDefined();
});

test('a visitor asks for no prize wheel', async () => {
  await startApp();
  await DataStore.getWheelData();
  expect(backend.requests('GET /wheel_prices')).toEqual([]);
});
