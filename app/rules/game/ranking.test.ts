/*
 * Checks the leaderboard's cut at ten rows, the player's own row below it, and how a prize amount
 * reads.
 */
import { leaderboardOf, prizeAmount } from './ranking';

const ranking = Array.from({ length: 25 }, (_, place) => {
  const rank = place + 1;
  return { id: rank, rank, gamer_tag: null, coins: 0, game_profile_id: 100 + rank };
});
const rewards = [{ id: 1, rank: 1, promo_code: { name: 'Voucher' } }];

// Profile ids are 100 + rank, so 110 is the last listed row and gets no second one below. Without
// a profile id nobody is matched, and so there is no prize either.
test.each([
  ['the first', 101, undefined, 'Voucher'],
  ['the tenth', 110, undefined, undefined],
  ['the fifteenth', 115, 15, undefined],
  ['somebody without a profile', undefined, undefined, undefined],
])('ten rows, the own row and the prize of %s', (_, profileId, ownRow, prizeName) => {
  const { rows, below, prize } = leaderboardOf(ranking, rewards, profileId);
  expect([rows.length, below?.rank, prize?.name]).toEqual([10, ownRow, prizeName]);
});

test.each([
  [49.5, '50 SAR'],
  [49.4, '49 SAR'],
  [null, ''],
])('a prize of %s reads "%s"', (amount, text) => expect(prizeAmount({ amount }, 'SAR')).toBe(text));
