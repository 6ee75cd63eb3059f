/*
 * Runs the game's replies: the player's profile, the ranking with its rewards, the tutorial, and
 * the prize wheel. Profile and ranking first pass requireEvent, which turns them off when no game
 * is running or another event is asked for. The wheel works without that check, on the user's
 * unspent codes: one route lists them, and another spends one and credits the wallet.
 */
import { type Context, Hono } from 'hono';

import type { RankingReply, WheelPrize } from '../../app/types/game';
import { coinsOf, gameProfileOf, gamePromoCodeOf, profileIdOf } from '../catalogue/game';
import { text } from '../data/catalogue/types';
import { gameEvent, rankRewards, rivals, tutorialSteps, walletCredit, wheelPrizes } from '../data/game';
import { userOf, visitorOf } from '../support/auth';
import { found, type Locale, localeOf, Refusal } from '../support/http';
import type { World } from '../world';

const wheelPrize = ({ id, amount }: (typeof wheelPrizes)[number], locale: Locale): WheelPrize => ({
  id,
  title: String(amount),
  subtitle: walletCredit[locale],
});

export function gameRoutes(world: World) {
  // A missing game_event_id converts to NaN, which equals no id, so it gets the same 404 as a
  // wrong one.
  function requireEvent(c: Context) {
    if (!world.game.type || Number(c.req.query('game_event_id')) !== gameEvent.id) {
      throw new Refusal(404, 'Game event not found');
    }
  }

  // Listing and spending share this filter, so a code that has been spent, or belongs to someone
  // else, cannot be found and spent.
  const unspentCodesOf = (userId: number) =>
    world.game.wheelCodes.filter((code) => code.userId === userId && !code.spent);

  return new Hono()
    .get('/api/v2/game_profiles/get_game_profile', async (c) => {
      requireEvent(c);
      const user = await userOf(c, world);
      // The profile follows the language stored with the user, while the wheel replies go by
      // localeOf for the request.
      return c.json(gameProfileOf(world, user, user.locale));
    })

    .get('/api/v2/user_events_promo_codes/promo_code', async (c) =>
      c.json(gamePromoCodeOf(world, await visitorOf(c, world))),
    )

    .get('/api/v2/gamer_ranks/ranks_with_rewards', async (c) => {
      requireEvent(c);
      const locale = (await visitorOf(c, world))?.locale ?? 'en';
      // Users without a player entry are left out. The tag is the part of the name before the
      // first space.
      const members = world.users.flatMap(({ id, name }) => {
        const player = world.game.players[id];
        return player ? [{ id: profileIdOf(id), tag: name.split(' ')[0] ?? null, coins: coinsOf(player) }] : [];
      });
      // Spreading into a new array leaves the shared rivals in order when it is sorted. Ranks are
      // positions, so equal scores get different ranks: coins of 80, 80 and 50 give 1, 2 and 3. As
      // the sort is stable, a rival comes before a member with the same score.
      const gamer_ranks = [...rivals, ...members]
        .sort((a, b) => b.coins - a.coins)
        .map(({ id, tag, coins }, index) => ({ id, rank: index + 1, gamer_tag: tag, coins, game_profile_id: id }));
      const name = text('Gift voucher', 'قسيمة هدية')[locale];
      // The place in rankRewards is the rank, so the first amount belongs to rank 1.
      const game_ranks_rewards = rankRewards.map((amount, index) => ({
        id: index + 1,
        rank: index + 1,
        promo_code: { name, amount },
      }));
      return c.json({ ranks_with_rewards: { gamer_ranks, game_ranks_rewards } } satisfies RankingReply);
    })

    .get('/api/v2/game_tutorials/steps', (c) => c.json({ steps: tutorialSteps }))

    .get('/api/v1/wheel_prices', async (c) => {
      const user = await userOf(c, world);
      return c.json({
        wheel_prices: wheelPrizes.map((prize) => wheelPrize(prize, localeOf(c))),
        wheel_price_codes: unspentCodesOf(user.id).map(({ id }) => ({ id })),
      });
    })

    .patch('/api/v1/wheel_price_codes/:id', async (c) => {
      const user = await userOf(c, world);
      const code = found(
        unspentCodesOf(user.id).find(({ id }) => id === Number(c.req.param('id'))),
        'Code',
      );
      // The code decides, so that a test knows where the wheel must stop.
      const prize = found(wheelPrizes[code.id % wheelPrizes.length], 'Prize');
      // Code 10 on a wheel of 8 prizes wins the one at index 2. The prize is found before anything
      // changes, so a failed lookup leaves the code unspent. No await stands between finding the
      // code and marking it, so two requests at once cannot both spend it.
      code.spent = true;
      user.walletBalance += prize.amount;
      return c.json(wheelPrize(prize, localeOf(c)));
    });
}
