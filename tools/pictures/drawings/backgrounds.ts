/*
 * Builds the record `backgrounds`, which maps file names to finished drawings: full-screen scenes,
 * header grounds, wave edges, the ticket and some smaller illustrations. The entries are put
 * together from figures and shapes that return SVG text, with a helper such as `fullScreen`,
 * `bubbles` or `waveEdge` where several pictures share a ground. Parts are painted in the order
 * they are passed, so the ground comes first and whatever stands in front comes last. The record
 * is built while the module loads, so the helpers and `family` have to be declared above it.
 */
import {
  balloon,
  child,
  cloud,
  confetti,
  father,
  gift,
  hotAirBalloon,
  mother,
  palm,
  skyline,
  sun,
  tree,
} from '../../../server/pictures/figures';
import {
  at,
  box,
  circle,
  clip,
  coral,
  cream,
  deep,
  dune,
  fade,
  green,
  heart,
  ink,
  join,
  line,
  mint,
  mirror,
  oval,
  pink,
  purple,
  red,
  ring,
  shape,
  sparkle,
  star,
  teal,
  times,
  turn,
  water,
  white,
  yellow,
} from '../../../server/pictures/shapes';
import { backdrop } from '../../../server/pictures/stage';
import { centred, drawing, glyph, lettering, type Drawings } from '../drawing';
import { coin, wallet } from './game';

/**
 * Placed around the origin so that the three can be scaled as one group. The `join` picture puts
 * it at x 57 with scale 0.6, so the mother stands at 57 − 52 × 0.6 = 25.8 and the father at 57 +
 * 54 × 0.6 = 89.4, within the width of 115.
 */
const family = join(
  at(-52, 0, 0.85, mother(purple, cream)),
  at(0, 2, 0.82, child(1, yellow, 'cheer')),
  at(54, 0, 0.85, father(red)),
);

/**
 * One piece per 2600 square points keeps the density alike in both sizes: 375 × 179 gives 26
 * pieces and 375 × 310 gives 45. No box is drawn, so the ground stays transparent.
 */
const stars = (w: number, h: number) => drawing(w, h, fade(0.28, confetti(w, h, Math.round((w * h) / 2600), [white])));

/** A quiet ground for white text. */
const bubbles = (w: number, h: number, fill: string, ...parts: string[]) =>
  drawing(
    w,
    h,
    box(0, 0, w, h, fill),
    fade(0.1, circle(w * 0.06, h * 0.1, w * 0.26, white)),
    fade(0.1, circle(w * 0.95, h * 0.85, w * 0.3, white)),
    fade(0.22, confetti(w, h, Math.round((w * h) / 5000), [white])),
    ...parts,
  );

/**
 * The shift of 300 × `scale` brings x 300 of the skyline to the middle of the picture, whatever
 * the scale. At 375 wide and 0.42 the skyline starts at 187.5 − 126 = 61.5. Its own y 0 lies on
 * the lower edge.
 */
const town = (w: number, h: number, scale: number) =>
  fade(0.16, at(w / 2 - 300 * scale, h, scale, skyline(white, 'none')));

/**
 * The scale of 2.03 makes 400 units of the backdrop reach the full height, as 400 × 2.03 = 812.
 * Confetti is kept to the upper 520 points, and `parts` are painted over both.
 */
const fullScreen = (top: string, low: string, ...parts: string[]) =>
  drawing(375, 812, at(0, 0, 2.03, backdrop(top, low)), fade(0.25, confetti(375, 520, 26, [white])), ...parts);

/**
 * The water line lies at half the height, 8.5 for a strip of 17. 375 / 8 = 46.875 goes into the
 * width exactly eight times. For the lower edge, `deals_bottom` turns the strip by 180° around the
 * origin, which moves it out of view, so it is shifted back by the full 375 × 25.
 */
const waveEdge = (fill: string, h: number) => water(h / 2, fill, 375 / 8, h * 0.7, 375);

/**
 * The outline keeps 2 points from the edges of 345 × 158, which leaves room for its stroke. Two
 * arcs of radius 12 bite into it at x 290, top and bottom, where the stub begins: 345 × 8 / 9.5 is
 * about 290. The stub's clip box and the dashed line repeat that 290, so the three must move
 * together.
 */
const ticket =
  'M14 2H278A12 12 0 0 0 302 2H331Q343 2 343 14V144Q343 156 331 156H302A12 12 0 0 0 278 156H14Q2 156 2 144V14Q2 2 14 2Z';

/**
 * The keys become file names, so renaming one renames its picture. In `reviewsHeader` the five
 * stars run from x 131 to 243 around the middle and rise towards it, with y 126, 123, 120, 123,
 * 126. `redeemed` is drawn around the origin and turned before it is moved to 128, 68, so the
 * stamp tilts around its own centre.
 */
export const backgrounds: Drawings = {
  // White text stands on the upper two thirds of these three.
  sand: fullScreen(
    deep,
    teal,
    fade(0.16, at(-30, 690, 0.72, skyline(white, 'none'))),
    water(680, '#7FDAD3', 60, 7),
    shape('M0 725Q190 690 375 722V812H0Z', dune),
    at(26, 750, 1.15, palm('#17756F')),
    at(352, 745, 0.95, mirror(palm('#17756F'))),
    at(300, 470, 0.55, fade(0.5, hotAirBalloon(yellow))),
  ),
  running: fullScreen(
    deep,
    '#7FDAD3',
    at(70, 470, 0.8, fade(0.5, cloud())),
    shape('M0 640Q140 590 375 630V812H0Z', '#A9DE94'),
    at(335, 660, 1.1, tree()),
    shape('M0 690Q220 645 375 690V812H0Z', green),
    at(258, 590, 0.9, balloon(red)),
    at(105, 700, 1.15, child(0, yellow, 'run')),
    at(212, 700, 1.3, child(1, red, 'run')),
  ),
  inviteRef: fullScreen(
    '#17756F',
    deep,
    fade(0.1, circle(187, 500, 160, white)),
    at(187, 600, 1.5, gift(red)),
    at(78, 604, 1.35, child(0, yellow, 'cheer')),
    at(298, 604, 1.35, child(1, purple, 'cheer')),
    at(150, 440, 0.36, coin),
    at(222, 412, 0.44, turn(15, coin)),
  ),
  // Stretched to any shape behind forms, so it holds nothing round and leaves the middle free.
  bgTop: drawing(
    375,
    812,
    box(0, 0, 375, 812, white),
    shape('M0 0H375V120C290 190 130 70 0 165Z', '#F0FAF9'),
    shape('M0 0H190C150 56 70 40 0 96Z', '#DBF2F1'),
    shape('M375 0H275C290 40 335 38 375 72Z', cream),
    shape('M0 812V770C120 735 250 800 375 745V812Z', '#F0FAF9'),
  ),
  skyline: drawing(
    500,
    268,
    at(400, 110, 0.7, sun(cream)),
    at(90, 120, 0.6, hotAirBalloon(coral)),
    at(0, 240, 0.84, skyline(mint, white)),
    water(240, '#9FDFDB', 50, 6),
    at(40, 268, 0.8, palm(teal, deep)),
    at(462, 268, 0.7, mirror(palm(teal, deep))),
  ),
  placeholder: drawing(
    451,
    474,
    box(0, 0, 451, 474, '#DBF2F1'),
    at(100, 170, 1, cloud()),
    at(360, 270, 0.8, cloud()),
    shape('M0 380Q160 320 451 390V474H0Z', mint),
    at(226, 305, 1.5, hotAirBalloon(teal)),
  ),
  trackingGirl: drawing(
    375,
    226,
    box(0, 0, 375, 226, mint),
    fade(0.5, circle(187, 150, 110, white)),
    at(60, 70, 0.7, cloud()),
    at(320, 100, 0.6, cloud()),
    shape('M0 200Q187 165 375 200V226H0Z', teal),
    at(246, 88, 0.85, turn(12, balloon(yellow))),
    at(128, 88, 0.85, turn(-12, balloon(purple))),
    at(187, 206, 1.4, child(1, red, 'cheer')),
    heart(80, 140, 10, coral),
    sparkle(300, 150, 11, yellow),
  ),
  TavoHeader: bubbles(375, 141, teal, town(375, 141, 0.42)),
  reviewsHeader: bubbles(
    375,
    153,
    teal,
    times(5, (index) => star(131 + index * 28, 126 - (2 - Math.abs(index - 2)) * 3, 9, yellow)),
  ),
  headerImage1: bubbles(425, 406, teal),
  'headerImage-checkout': bubbles(425, 305, teal),
  'headerImage-stc': bubbles(425, 305, '#4F008F'),
  'headerImage-apple': bubbles(425, 305, '#323232'),
  'headerImage-tamara': bubbles(425, 305, '#D5644E'),
  'top-sales': bubbles(425, 287, deep, town(425, 287, 0.71)),
  'deals-bg': bubbles(356, 97, teal),
  'deals-bg-red': bubbles(356, 97, red),
  'yellow-bubble-bg': bubbles(375, 480, '#F5A623'),
  'modal-bg': drawing(340, 420, fade(0.5, confetti(340, 420, 36))),
  circles: drawing(
    286,
    392,
    fade(0.14, ring(143, 196, 128, white, 24), ring(143, 196, 80, white, 24), circle(143, 196, 40, white)),
  ),
  stars: stars(375, 179),
  stars_bg: stars(375, 179),
  stars_large: stars(375, 310),
  waves: drawing(375, 17, waveEdge(white, 17)),
  deals_top: drawing(375, 25, waveEdge(red, 25)),
  deals_bottom: drawing(375, 25, at(375, 25, 1, turn(180, waveEdge(red, 25)))),
  // The stub takes the last 1.5 of 9.5 shares.
  ticket: drawing(
    345,
    158,
    shape(ticket, white),
    clip('stub', box(290, 0, 55, 158, white), shape(ticket, '#DBF2F1')),
    line(ticket, '#9FDFDB', 1.5),
    line('M290 22V138', teal, 1.5, '4 6'),
  ),
  cashBackRegister: drawing(
    294,
    76,
    box(0, 0, 294, 76, cream, 16),
    at(42, 42, 0.58, wallet),
    sparkle(276, 18, 7, yellow),
    sparkle(264, 60, 4, yellow),
  ),
  redeemed: drawing(
    256,
    136,
    at(
      128,
      68,
      1,
      turn(
        -10,
        fade(0.88, box(-114, -44, 228, 88, white, 14)),
        line('M-100-44H100Q114-44 114-30V30Q114 44 100 44H-100Q-114 44-114 30V-30Q-114-44-100-44Z', red, 6),
        lettering('REDEEMED', 0, -15, 38, red),
        lettering('تم الاستخدام', 0, 19, 24, red),
      ),
    ),
  ),
  deal: drawing(
    104,
    48,
    shape('M4 24L22 4H100V44H22Z', red, 7),
    circle(20, 24, 4, white),
    lettering('%', 52, 24, 34, white),
    sparkle(82, 18, 9, yellow),
    sparkle(90, 33, 5, yellow),
  ),
  finish: centred(62, circle(0, 0, 49, white), line('M-22 2L-7 17L23-16', teal, 11)),
  money_case: glyph('wallet', 40, 36, '#fff'),
  badge: drawing(28, 26, star(14, 13, 11, yellow, 10, 0.84), star(14, 13, 6, white)),
  pinkRibbon: centred(40, line('M-22 40L12-14C28-46-28-46-12-14', '#E2679A', 14), line('M-12-14L22 40', pink, 14)),
  'myTickets-floating': centred(
    40,
    circle(0, 0, 49, teal),
    turn(-20, shape('M-28-16H28V-6A6 6 0 0 0 28 6V16H-28V6A6 6 0 0 0-28-6Z', white, 4), star(0, 0, 8, red)),
  ),
  profile: centred(96, box(-50, -50, 100, 100, mint), circle(0, -10, 19, teal), oval(0, 46, 35, 31, teal)),
  join: drawing(115, 129, circle(57, 68, 56, mint), at(57, 112, 0.6, family)),
  fav: drawing(
    98,
    160,
    fade(0.5, oval(46, 153, 38, 6, mint)),
    line('M72 88Q66 66 70 48', ink, 1),
    heart(70, 27, 22, red),
    at(42, 154, 0.9, child(3, teal, 'wave')),
  ),
};
