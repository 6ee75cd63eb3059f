/*
 * Draws the pictures of the games: coins, prizes, banners, wheels, progress bars and small icons,
 * gathered in the record `game`. Recurring things such as `coin`, `chest` and `wallet` are
 * constants of SVG text around the origin, scaled and turned wherever they are placed. `prize`,
 * `island` and `banner` supply a shared setting for several entries. The constants are built in
 * order while the module loads, so `coin` has to stay above the ones that contain it. `coin`,
 * `wallet` and `rays` are also used by other sets of drawings.
 */
import { confetti, festive, gift } from '../../../server/pictures/figures';
import {
  at,
  box,
  brown,
  circle,
  clip,
  cream,
  cycle,
  deep,
  dune,
  fade,
  green,
  heart,
  ink,
  join,
  leaf,
  line,
  orange,
  oval,
  pair,
  purple,
  red,
  ring,
  sand,
  shape,
  sparkle,
  star,
  teal,
  times,
  turn,
  white,
  yellow,
} from '../../../server/pictures/shapes';
import { centred, drawing, inFolder, lettering, symbol, type Drawings } from '../drawing';
import { crown, trophy } from './badges';

export const gold = '#D18000';
export const sea = '#1D6372';

/**
 * The darker disc lies 5 lower than the yellow one of the same radius, and the strip that shows
 * below looks like the coin's thickness. Together they run from y −47 to 48, so the coin fits the
 * sheet of 100.
 */
export const coin = join(
  circle(0, 3, 45, gold),
  circle(0, -2, 45, yellow),
  ring(0, -2, 34, '#F0A11F', 5),
  line('M-15-4L0 20L15-4', white, 10),
  circle(0, -16, 7.5, white),
);

/**
 * Twelve wedges at steps of 30°. Each is 2 × `reach` / 7.5 wide at its end, about 15°, so rays and
 * gaps are nearly equal. The outer ends are straight and their corners lie slightly beyond
 * `reach`, so the callers clip the result to a disc or card.
 */
export const rays = (reach: number, fill: string) =>
  times(12, (index) => turn(index * 30, shape(`M0 0L${-reach / 7.5} ${-reach}H${reach / 7.5}Z`, fill)));

/** A banner with room for a white title. */
const banner = (front: string, back: string) =>
  drawing(
    236,
    85,
    at(
      118,
      0,
      1,
      pair(shape('M80 34H114L104 56L114 78H80Z', back, 6)),
      box(-98, 20, 196, 54, back, 14),
      box(-98, 15, 196, 54, front, 14),
      fade(0.22, box(-88, 20, 176, 5, white, 2.5)),
    ),
  );

/**
 * The order gives the depth: lid, coins, then the box, whose upper edge at y −72 hides the lower
 * part of the coins. A coin leans by half its x, so the one at −52 turns by −26°, away from the
 * middle. The turn sits inside the shift, which makes the coin turn in place.
 */
export const chest = join(
  shape('M-84-70L-72-140Q0-168 72-140L84-70Z', '#7A4B31'),
  line('M-84-72L-72-140Q0-168 72-140L84-72', yellow, 10),
  ...[
    [-52, -82],
    [52, -84],
    [-22, -100],
    [24, -104],
    [0, -78],
  ].map(([x = 0, y = 0]) => at(x, y, 0.5, turn(x / 2, coin))),
  box(-88, -72, 176, 82, brown, 12),
  fade(0.25, line('M-84-38H84M-84-14H84', '#5B3A29', 2.5)),
  pair(box(54, -72, 16, 82, yellow)),
  box(-94, -78, 188, 17, yellow, 8),
  box(-17, -72, 34, 42, yellow, 10),
  circle(0, -52, 5.5, ink),
  line('M0-50V-41', ink, 4),
);

/**
 * The note and the coin are painted before the wallet, so they seem to stick out of it.
 */
export const wallet = join(
  at(-14, -26, 1, turn(-14, box(-30, -16, 60, 36, green, 4), circle(0, -1, 8, cream))),
  at(20, -26, 0.36, coin),
  box(-44, -22, 88, 62, deep, 11),
  box(-44, -15, 88, 55, teal, 11),
  box(16, 1, 32, 22, ink, 10),
  circle(28, 12, 4.5, yellow),
);

/**
 * The shadow and confetti lie behind `parts`, the two coins in front. The confetti is 259 wide and
 * starts at 24, which leaves the same margin on both sides of 307.
 */
const prize = (...parts: string[]) =>
  drawing(
    307,
    243,
    circle(153, 128, 108, cream),
    at(24, 14, 1, confetti(259, 140, 16)),
    fade(0.14, oval(153, 222, 118, 12, ink)),
    ...parts,
    at(48, 204, 0.4, coin),
    at(262, 202, 0.44, turn(16, coin)),
  );

/**
 * The paler oval lies 4 higher than the darker one, which then shows as the edge of the ground.
 * The gifts stand at y 84, close to the middle of both.
 */
const island = (...parts: string[]) =>
  drawing(200, 99, oval(100, 86, 78, 12, dune), oval(100, 82, 74, 11, sand), ...parts);
const padlock = join(
  line('M-8-6V-13A8 8 0 0 1 8-13V-6', sea, 4.5),
  box(-14, -8, 28, 23, sea, 6),
  circle(0, 3, 3.5, white),
);

/**
 * The index spreads the two tickets: the first lies at −4, −11 and turns by −18°, the second at 4,
 * 11 and turns by 6°. The red one is painted later and lies on top.
 */
const tickets = join(
  ...[teal, red].map((colour, index) =>
    at(
      index * 8 - 4,
      index * 22 - 11,
      1,
      turn(
        index * 24 - 18,
        shape('M-38-20H38V-7A7 7 0 0 0 38 7V20H-38V7A7 7 0 0 0-38-7Z', colour, 4),
        star(0, 0, 10, white),
      ),
    ),
  ),
);

const question = join(
  circle(0, 3, 46, gold),
  circle(0, -2, 46, yellow),
  circle(0, -2, 37, red),
  lettering('?', 0, -2, 68, white),
);

/**
 * The ribbon ends come first, so the star covers where they meet.
 */
const rosette = join(
  pair(shape('M4 10L26 4L36 42L22 37L13 47Z', red, 3)),
  star(0, -12, 32, yellow, 12, 0.86),
  circle(0, -12, 21, orange),
  star(0, -11, 12, white),
);

/**
 * A wedge spans 30°: its arc ends at 43 × sin 30° = 21.5 and 43 × cos 30° = 37.24, so twelve close
 * the circle without gaps. The studs lie at 46, midway between the wedges and the rim of 49, on
 * the borders between wedges.
 */
const wheel = join(
  circle(0, 0, 49, sea),
  times(12, (index) =>
    turn(index * 30, shape('M0 0V-43A43 43 0 0 1 21.5-37.24Z', cycle(festive, index)), circle(0, -46, 1.5, cream)),
  ),
  circle(0, 0, 11, white),
  at(0, 0, 0.2, coin),
);

/**
 * The stripes of `progressWhite` are spaced 32 apart, the same as the picture's height, so that
 * copies join without a seam. On the left edge the second stripe runs from y 22 to 36; the 4
 * points cut off below reappear at the top as the end of the first, which runs from −10 to 4.
 * Changing the height or the spacing alone would break the pattern.
 */
export const game: Drawings = {
  gameCoin: drawing(65, 57, at(32.5, 28.5, 0.58, coin)),
  'game-crown': drawing(65, 61, at(32.5, 33, 0.66, crown(yellow, orange))),
  rank: centred(43, trophy(yellow, orange)),
  challenges: centred(
    43,
    circle(0, 0, 46, red),
    circle(0, 0, 33, white),
    circle(0, 0, 21, red),
    circle(0, 0, 9, white),
  ),
  gameQuestionHeader: drawing(65, 61, at(32.5, 30.5, 0.6, question)),
  twoTickets: centred(39, tickets),
  todayCalendar: centred(
    52,
    box(-40, -34, 80, 76, red, 14),
    box(-35, -12, 70, 49, white, 9),
    pair(line('M20-42V-27', ink, 8)),
    line('M-15 13L-4 24L17 2', teal, 9),
  ),
  gameMoney: centred(52, at(0, 4, 0.98, wallet)),
  gameDiscountPercent: centred(52, star(0, 0, 42, red, 10, 0.84), symbol('percent', 52, white)),
  gameTreasure: prize(at(153, 210, 1, chest)),
  gameWallet: prize(at(153, 140, 2, wallet)),
  gameLogo: centred(
    100,
    circle(0, 0, 49, yellow),
    circle(0, 0, 44, sea),
    clip('disc', circle(0, 0, 44, white), fade(0.12, rays(50, white))),
    at(0, 25, 0.34, chest),
  ),
  lockedGift: island(at(100, 84, 1.05, gift('#B4C3C6', '#E6EDEE')), at(130, 68, 0.9, padlock)),
  unlockedGift: island(
    at(100, 84, 1.05, gift(red)),
    sparkle(48, 36, 11, yellow),
    sparkle(152, 24, 8, yellow),
    sparkle(158, 56, 6, white),
    at(54, 72, 0.22, coin),
  ),
  // Stretched along an upright bar; the stripes are repeated over it.
  gameProgressFill: drawing(52, 256, box(0, 0, 52, 256, '#FBB035', 8), fade(0.7, box(7, 3, 38, 250, '#FFCB43', 6))),
  progressWhite: drawing(
    45,
    32,
    fade(
      0.3,
      times(3, (index) => shape(`M0 ${index * 32 - 10}l45-22v14l-45 22Z`, white)),
    ),
  ),
  'game-bg': drawing(
    338,
    487,
    clip(
      'card',
      box(0, 0, 338, 487, white, 24),
      box(0, 0, 338, 487, '#FFFAEE'),
      at(169, 390, 1, rays(520, cream)),
      fade(0.7, at(10, 12, 1, confetti(280, 44, 9))),
    ),
  ),
  challengesBg: drawing(325, 435, box(0, 0, 325, 435, sea, 24), box(7, 7, 311, 421, '#FFFAEE', 18)),
  'challenge-header1': banner(sea, ink),
  'challenge-header2': banner(red, '#C22F3A'),
  'ranking-header': banner('#25B2AC', '#0A7E79'),
  'prize-ribbon': banner(purple, '#674DB0'),
  wheel: centred(
    60,
    at(
      0,
      44,
      1,
      shape('M0 0C-10-16-30-36-30-58A30 30 0 0 1 30-58C30-36 10-16 0 0Z', red, 5),
      circle(0, -58, 13, white),
    ),
  ),
  pizza_wheel: centred(300, wheel),
  arrow: centred(40, line('M-36 0H34M6-30L36 0L6 30', red, 13)),
  textArrow: centred(60, line('M-38-30C-40 14-6 30 34 22M16 4L36 22L20 42', yellow, 8)),
  congratulations: centred(160, at(-44, -44, 0.5, confetti(176, 110, 16)), at(0, 8, 0.9, trophy(yellow, orange))),
  betterLuck: centred(
    160,
    circle(0, 0, 48, cream),
    line('M0 0Q2 26 16 36', leaf, 4),
    times(4, (index) => turn(index * 90 + 45, heart(0, -17, 16, index % 2 ? leaf : green))),
  ),
  copy_btn: centred(32, box(-50, -50, 100, 100, teal, 24), symbol('copy', 56, white)),
  ...inFolder('icons', {
    gift: centred(25, at(0, 47, 1.25, gift(red))),
    gameQuestion: centred(34, question),
    ribbon: drawing(65, 61, at(32.5, 30, 0.6, rosette)),
  }),
};
