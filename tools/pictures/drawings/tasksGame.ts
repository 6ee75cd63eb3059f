/*
 * Draws the pictures of the tasks game and of its tutorial, exported as two tables that index.ts
 * places in separate folders. Larger pieces such as the castle, the lock and the checklist are
 * joined strings of shapes that stand on their own origin, and `at` then moves and scales them
 * into a picture. Parts are painted in the order they are listed, so what comes later covers what
 * came before.
 */
import {
  bush,
  child,
  cloud,
  confetti,
  flower,
  gift,
  hotAirBalloon,
  palm,
  tree,
} from '../../../server/pictures/figures';
import {
  at,
  blue,
  blush,
  box,
  brown,
  circle,
  cream,
  dune,
  fade,
  green,
  ink,
  join,
  line,
  mirror,
  orange,
  oval,
  pair,
  pink,
  purple,
  red,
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
import { centred, drawing, lettering, type Drawings } from '../drawing';
import { crown, trophy } from './badges';
import { chest, coin, gold, rays, sea } from './game';

/**
 * Stands on y 0 and grows upwards, into negative numbers. With a height of 52 the wall ends at
 * -52, the roof peaks at -84 and the pole reaches -98; the window hangs from the top, so it moves
 * with the height.
 */
const tower = (height: number) =>
  join(
    box(-15, -height, 30, height, cream),
    shape(`M-19 ${-height}L0 ${-height - 32}L19 ${-height}Z`, red, 3),
    line(`M0 ${-height - 32}v-14`, ink, 1.5),
    shape(`M1 ${-height - 47}l13 4l-13 5Z`, yellow, 1),
    box(-4, 12 - height, 8, 14, sea, 4),
  );

/**
 * The middle tower comes first and starts at -30, so the front wall, which rises to -44, hides its
 * foot.
 */
const castle = join(
  at(0, -30, 1, tower(52)),
  box(-48, -44, 96, 44, sand),
  times(4, (index) => box(index * 17 - 31, -51, 11, 9, sand, 1)),
  pair(at(50, 0, 1, tower(62))),
  shape('M-14 0V-18A14 14 0 0 1 14-18V0Z', brown),
);

/**
 * A closed outline of both edges of the path, 27 wide at the castle and 240 at the bottom of the
 * picture. It is painted twice: first with a border in the darker colour, then plain, so only a
 * rim of the first remains.
 */
const TRAIL =
  'M174 290C120 330 236 352 196 398C150 452 84 480 140 560C180 616 150 680 70 812H310C330 700 290 620 232 548C186 490 270 450 258 396C248 346 160 330 201 290Z';

/** The badges climb up the middle, so the scenery keeps to the sides. */
const land = drawing(
  375,
  812,
  box(0, 0, 375, 812, '#8FD8F5'),
  at(187, 290, 1, fade(0.2, rays(420, white))),
  at(40, 205, 0.8, cloud()),
  at(345, 232, 0.65, cloud()),
  at(318, 186, 0.62, hotAirBalloon(purple)),
  shape('M-20 320L50 240L120 320ZM250 320L325 256L400 320Z', '#7FC4C9', 16),
  shape('M0 322Q187 250 375 322V812H0Z', '#BCE79F'),
  at(187, 292, 0.92, castle),
  shape('M0 400Q90 350 190 400T375 380V812H0Z', '#A0DB86'),
  shape('M0 540Q110 580 220 530T375 520V812H0Z', green),
  shape(TRAIL, dune, 8),
  shape(TRAIL, sand),
  at(62, 352, 0.5, tree()),
  at(312, 350, 0.5, mirror(palm())),
  oval(326, 478, 62, 24, '#DDF3D0'),
  oval(328, 478, 54, 18, '#5CCBE8'),
  line('M296 476h16M326 484h20', white, 2.5),
  at(36, 500, 0.85, palm()),
  at(62, 640, 0.85, child(1, red, 'cheer')),
  at(330, 664, 0.36, chest),
  sparkle(304, 596, 8, white),
  sparkle(356, 588, 6, yellow),
  at(118, 386, 0.7, flower(white)),
  at(290, 424, 0.7, flower(pink)),
  at(286, 560, 0.9, flower(white)),
  at(104, 590, 0.9, flower(pink)),
  at(100, 690, 1, flower(white)),
  at(14, 736, 1.3, bush()),
  at(368, 744, 1.2, bush()),
);

/** Its number goes in the very middle. */
const badge = (rim: string, shade: string, disc: string, ribbon: string, top: string) =>
  drawing(
    80,
    120,
    at(
      40,
      60,
      1,
      pair(shape('M2 26L22 20L30 52L18 47L10 57Z', ribbon, 3)),
      top,
      star(0, 3, 34, shade, 14, 0.9),
      star(0, 0, 34, rim, 14, 0.9),
      circle(0, 0, 28, shade),
      circle(0, 0, 25.5, disc),
      fade(0.35, line('M-19-8A21 21 0 0 1-8-19', white, 3)),
    ),
  );

/**
 * Placed in the badge's own coordinates, above the disc where the crown of the active badge sits.
 * The body covers the ends of the shackle.
 */
const lock = join(
  line('M-7-44V-49A7 7 0 0 1 7-49V-44', '#66787D', 4),
  box(-12, -47, 24, 18, '#66787D', 4),
  circle(0, -41, 2.5, white),
);

/**
 * Serves both as an icon and in the tutorial. Its three rows lie at -13, 6 and 25, within the
 * sheet that runs from -31 to 40.
 */
const checkList = join(
  box(-36, -40, 72, 88, teal, 12),
  box(-28, -31, 56, 71, white, 6),
  box(-16, -48, 32, 18, orange, 7),
  times(3, (index) => at(0, index * 19 - 13, 1, line('M-20 0l5 5l8-10', red, 5), line('M3 0H20', sea, 5))),
);

/**
 * The footer's front box runs to 126 in a picture 90 high, so its lower round corners fall outside
 * and only the upper ones show.
 */
export const tasksGame: Drawings = {
  'game-background': land,
  milestone: badge(yellow, gold, red, purple, at(0, -42, 0.4, crown(yellow, orange))),
  'inactive-milestone': badge('#C3CED1', '#93A3A7', '#66787D', '#93A3A7', lock),
  'check-list': centred(26, checkList),
  // The coin total stands at either end, by the language, so the two ends are plain.
  'footer-bg': drawing(
    375,
    90,
    box(0, 0, 375, 60, yellow, 22),
    box(0, 6, 375, 120, sea, 20),
    fade(0.14, at(6, 18, 1, confetti(363, 68, 20, [white]))),
  ),
  gift2: centred(30, at(0, 47, 1.25, gift(purple))),
  error: centred(
    72,
    circle(0, 0, 50, blush),
    circle(0, 0, 39, red),
    line('M0-20V4', white, 10),
    circle(0, 21, 6, white),
  ),
};

/**
 * The given parts are painted over the shared disc and sparkles.
 */
const vignette = (...parts: string[]) =>
  drawing(
    160,
    120,
    circle(80, 60, 58, cream),
    sparkle(14, 30, 8, yellow),
    sparkle(146, 22, 6, teal),
    sparkle(150, 70, 5, red),
    ...parts,
  );

/**
 * Steps stand on y 114, so a height of 42 puts the top at 72. The children in step5 stand at those
 * tops, and must be moved when a height changes.
 */
const step = (x: number, height: number, place: number, fill: string) =>
  join(box(x - 20, 114 - height, 40, height, fill, 4), lettering(String(place), x, 114 - height / 2, 20, white));

/**
 * Builds upwards, each coin 9 above and partly over the last.
 */
const stack = (x: number, count: number) =>
  times(count, (index) => at(x, 106 - index * 9, 1, box(-20, -4, 40, 11, gold, 5.5), box(-20, -6, 40, 9, yellow, 4.5)));

export const tutorial: Drawings = {
  step3: vignette(at(72, 60, 1, turn(-6, checkList)), at(114, 90, 0.48, coin)),
  step5: vignette(
    step(39, 30, 2, teal),
    step(80, 42, 1, red),
    step(121, 22, 3, purple),
    at(39, 84, 0.48, child(2, orange, 'wave')),
    at(80, 72, 0.6, child(1, yellow, 'cheer')),
    at(121, 92, 0.48, child(0, blue, 'wave')),
  ),
  step9: vignette(at(80, 62, 1.1, trophy(yellow, orange)), at(34, 112, 0.6, gift(red)), at(126, 112, 0.5, gift(teal))),
  step10: vignette(stack(38, 4), stack(122, 3), stack(80, 6), at(80, 33, 0.5, coin)),
};
