// Not in the theme's index: only the game's screens import this table, so the start doesn't pay for it.
import { picture } from './picture';

export const GameImages = {
  background: picture(require('../assets/img/game2/game-background.png'), 375, 812),
  milestone: picture(require('../assets/img/game2/milestone.png'), 80, 120),
  inactiveMilestone: picture(require('../assets/img/game2/inactive-milestone.png'), 80, 120),
  checkList: picture(require('../assets/img/game2/check-list.png'), 26, 26),
  footer: picture(require('../assets/img/game2/footer-bg.png'), 375, 90),
  gift: picture(require('../assets/img/game2/gift2.png'), 30, 30),
  error: picture(require('../assets/img/game2/error.png'), 72, 72),
  step3: picture(require('../assets/img/tutorial/step3.png'), 160, 120),
  step5: picture(require('../assets/img/tutorial/step5.png'), 160, 120),
  step9: picture(require('../assets/img/tutorial/step9.png'), 160, 120),
  step10: picture(require('../assets/img/tutorial/step10.png'), 160, 120),
} as const;

/** The card with the id n shows n things to count. */
export const DinCards = [
  { id: 1, image: picture(require('../assets/img/cards/picture1.png'), 150, 150) },
  { id: 2, image: picture(require('../assets/img/cards/picture2.png'), 150, 150) },
  { id: 3, image: picture(require('../assets/img/cards/picture3.png'), 150, 150) },
  { id: 4, image: picture(require('../assets/img/cards/picture4.png'), 150, 150) },
  { id: 5, image: picture(require('../assets/img/cards/picture5.png'), 150, 150) },
  { id: 6, image: picture(require('../assets/img/cards/picture6.png'), 150, 150) },
  { id: 7, image: picture(require('../assets/img/cards/picture7.png'), 150, 150) },
  { id: 8, image: picture(require('../assets/img/cards/picture8.png'), 150, 150) },
  { id: 9, image: picture(require('../assets/img/cards/picture9.png'), 150, 150) },
  { id: 10, image: picture(require('../assets/img/cards/picture10.png'), 150, 150) },
] as const;

/**
 * The ids run from 1 to 10 as in `DinCards`, and the same id in both tables means the same amount:
 * the two cards with the id 3 belong together, and `ResultImages[3]` is their picture. An eleventh
 * pair therefore needs an entry in all three tables, or the lookup of its result finds nothing. An
 * id is unique within one table only, so a list that mixes both kinds of card needs more than the
 * id to tell them apart.
 */
export const NumsCards = [
  { id: 1, image: picture(require('../assets/img/cards/number1.png'), 150, 150) },
  { id: 2, image: picture(require('../assets/img/cards/number2.png'), 150, 150) },
  { id: 3, image: picture(require('../assets/img/cards/number3.png'), 150, 150) },
  { id: 4, image: picture(require('../assets/img/cards/number4.png'), 150, 150) },
  { id: 5, image: picture(require('../assets/img/cards/number5.png'), 150, 150) },
  { id: 6, image: picture(require('../assets/img/cards/number6.png'), 150, 150) },
  { id: 7, image: picture(require('../assets/img/cards/number7.png'), 150, 150) },
  { id: 8, image: picture(require('../assets/img/cards/number8.png'), 150, 150) },
  { id: 9, image: picture(require('../assets/img/cards/number9.png'), 150, 150) },
  { id: 10, image: picture(require('../assets/img/cards/number10.png'), 150, 150) },
] as const;

/** By the id of the matched cards. */
export const ResultImages = {
  1: picture(require('../assets/img/cards/reward1.png'), 200, 200),
  2: picture(require('../assets/img/cards/reward2.png'), 200, 200),
  3: picture(require('../assets/img/cards/reward3.png'), 200, 200),
  4: picture(require('../assets/img/cards/reward4.png'), 200, 200),
  5: picture(require('../assets/img/cards/reward5.png'), 200, 200),
  6: picture(require('../assets/img/cards/reward6.png'), 200, 200),
  7: picture(require('../assets/img/cards/reward7.png'), 200, 200),
  8: picture(require('../assets/img/cards/reward8.png'), 200, 200),
  9: picture(require('../assets/img/cards/reward9.png'), 200, 200),
  10: picture(require('../assets/img/cards/reward10.png'), 200, 200),
} as const;

/**
 * Sounds have no size and no file per density, so they don't go through `picture`. The annotation
 * fixes the three keys: leaving one out, or adding a fourth without widening the union, doesn't
 * compile.
 */
export const GameSounds: Record<'click' | 'win' | 'lose', number> = {
  click: require('../assets/sounds/click.wav'),
  win: require('../assets/sounds/win.wav'),
  lose: require('../assets/sounds/lose.wav'),
};
