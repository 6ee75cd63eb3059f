/*
 * Describes the seasonal films that stand on canvases of their own sizes, from small badges to a
 * full portrait screen. Shared ornaments and figures are scaled and placed as art, then set
 * swinging, rocking, twinkling or turning about their origins. Layers run from back to front, so
 * sand listed late covers the foot of what stands in it. Each export becomes a document of that
 * name.
 */
import { beachBall, palm, parasol } from '../../server/pictures/figures';
import {
  at,
  blush,
  box,
  brown,
  circle,
  dune,
  join,
  line,
  mint,
  oval,
  red,
  ring,
  sand,
  shape,
  teal,
  white,
  yellow,
} from '../../server/pictures/shapes';
import type { Film, Layer } from './document';
import { crescent, hanging, lanternBody, swinging, turningSun, twinkling } from './ornaments';

/**
 * The position has to follow the spread, as it replaces the one at the top edge that swinging
 * sets.
 */
const rocking = (art: string, x: number, y: number, degrees: number, frames = 60): Layer => ({
  ...swinging(art, x, degrees, frames),
  position: [x, y],
});

/**
 * 60 frames at 30 a second, the same 60 that the motion helpers assume, so the films built with it
 * need not pass a frame count.
 */
const twoSeconds = (w: number, h: number, ...layers: Layer[]): Film => ({ w, h, rate: 30, frames: 60, layers });

export const ramadan = twoSeconds(
  100,
  100,
  swinging(hanging(14, at(0, 0, 1.6, lanternBody(teal))), 50, 8),
  twinkling(87, 34, 40, 100),
);

/**
 * The middle lantern starts at -5 degrees and the outer two at 7, so they swing against each
 * other.
 */
export const lant = twoSeconds(
  158,
  100,
  ...[36, 122].map((x) => swinging(hanging(16, lanternBody(red)), x, 7)),
  swinging(hanging(36, at(0, 0, 1.2, lanternBody(teal))), 79, -5),
);

/** Pale, since the logo stands in front of it. */
export const moon = twoSeconds(
  220,
  220,
  rocking(at(0, 0, 2.5, crescent('#FFEDB8')), 110, 110, 4),
  twinkling(176, 38, 50, 120),
  twinkling(202, 84, 80, 30),
);

export const eid = twoSeconds(
  100,
  100,
  rocking(crescent(yellow), 47, 52, 7),
  twinkling(72, 36, 70, 150),
  twinkling(89, 14, 90, 40),
);

/**
 * Three seconds long, so both layers are told of the 90 frames; otherwise they would rest for the
 * last third.
 */
export const helal: Film = {
  w: 512,
  h: 512,
  rate: 30,
  frames: 90,
  layers: [rocking(at(0, 0, 5, crescent(yellow)), 256, 256, 8, 90), twinkling(370, 190, 300, 600, 90)],
};

/**
 * 198 frames at 29.97 a second last about 6.6 seconds. Every layer is given the 198, which makes a
 * single slow swing of the whole film.
 */
export const ramadanzagel: Film = {
  w: 414,
  h: 736,
  rate: 29.97,
  frames: 198,
  layers: [
    rocking(at(0, 0, 2.4, crescent(yellow)), 207, 400, 6, 198),
    twinkling(262, 366, 140, 280, 198),
    ...[70, 344].map((x) => swinging(hanging(150, at(0, 0, 1.8, lanternBody(teal))), x, 5, 198)),
  ],
};

/**
 * The origin lies within the brim, which reaches from -13 to 5, so the hat rocks about its brim
 * while the tip makes the widest move.
 */
export const newyearHat = twoSeconds(
  100,
  100,
  rocking(
    join(
      shape('M-30-8C-26-70 22-76 38-34L20-38L30-8Z', red, 3),
      box(-37, -13, 74, 18, mint, 9),
      circle(38, -30, 9, mint),
    ),
    47,
    80,
    6,
  ),
);

/** The national colours with a palm: the flag itself bears the creed and is not for decoration. */
export const saudiFlag = twoSeconds(
  100,
  100,
  {
    art:
      shape('M0 0Q18-7 36 0T72 0V48Q54 55 36 48T0 48Z', '#006C35') +
      line('M36 38V20M36 20Q28 12 22 21M36 20Q44 12 50 21M36 20Q34 10 28 10M36 20Q38 10 44 10', white, 3),
    position: [17, 16],
    scale: { 0: [100, 100], 30: [92, 103], 60: [100, 100] },
    rotation: { 0: -1, 30: 3, 60: -1 },
  },
  { art: line('M16 10V92', dune, 5) },
);

export const summerBeach = twoSeconds(
  100,
  100,
  turningSun(73, 26, 0.95),
  rocking(at(0, 0, 0.48, parasol(red), line('M0 0V-94', brown, 7)), 43, 88, 4),
  { art: oval(48, 89, 42, 8, sand) },
);

/**
 * The ball comes last and stays in front of the water. It rises 72, from 322 to 250, by the middle
 * of the film and falls back in the second half, when it also turns back.
 */
export const summerSplash = twoSeconds(
  375,
  400,
  turningSun(290, 70, 1.9),
  rocking(at(0, 0, 1.15, palm()), 84, 330, 2),
  { art: oval(130, 338, 115, 26, sand) },
  {
    art: line('M24 350q27-12 54 0t54 0t54 0t54 0t54 0t54 0', '#5CCBE8', 26),
    position: { 0: [-6, 0], 30: [8, 3], 60: [-6, 0] },
  },
  {
    art: beachBall(red) + ring(0, 0, 20, blush, 1.5),
    position: { 0: [280, 322], 30: [280, 250], 60: [280, 322] },
    rotation: { 0: -20, 30: 40, 60: -20 },
  },
);
