import { balloon, beachBall, palm, parasol } from '../../server/pictures/figures';
import {
  at,
  blush,
  box,
  brown,
  circle,
  coral,
  cream,
  cycle,
  deep,
  dune,
  join,
  line,
  mint,
  orange,
  oval,
  red,
  ring,
  sand,
  shape,
  sky,
  sparkle,
  star,
  teal,
  white,
  yellow,
} from '../../server/pictures/shapes';
import { evenly, type Film, type Layer } from './document';

const crescent = (fill: string) => shape('M10-39A40 40 0 1 0 38 14A31 31 0 0 1 10-39Z', fill);

const lanternBody = (glass: string) =>
  join(
    shape('M0 0L12 13H-12ZM-9 42H9L12 48H-12Z', '#D18000', 2),
    shape('M-12 14H12L16 27L9 41H-9L-16 27Z', glass, 2),
    shape('M-4 17H4L6 27L3 38H-3L-6 27Z', cream),
  );

/** It swings about the top of its string. */
const hanging = (length: number, ornament: string) => line(`M0 0V${length}`, dune, 1.5) + at(0, length, 1, ornament);

const swinging = (art: string, x: number, degrees: number, frames = 60): Layer => ({
  art,
  position: [x, 0],
  rotation: { 0: degrees, [frames / 2]: -degrees, [frames - 1]: degrees },
});

const twinkling = (x: number, y: number, from: number, to: number, frames = 60): Layer => ({
  art: sparkle(0, 0, 10, orange),
  position: [x, y],
  scale: { 0: evenly(from), [frames / 2]: evenly(to), [frames]: evenly(from) },
});

const rocking = (art: string, x: number, y: number, degrees: number, frames = 60): Layer => ({
  ...swinging(art, x, degrees, frames),
  position: [x, y],
});

const twoSeconds = (w: number, h: number, ...layers: Layer[]): Film => ({ w, h, rate: 30, frames: 60, layers });

const decorations = [
  { places: [43, 461], degrees: 4, art: hanging(172, star(0, 0, 10, yellow)) },
  { places: [108, 395], degrees: 5, art: hanging(196, at(0, 0, 1.4, lanternBody(teal))) },
  { places: [177, 328], degrees: 10, art: hanging(116, at(0, 12, 0.36, crescent(yellow))) },
];

export const ramadanm = twoSeconds(
  500,
  272,
  ...decorations.flatMap(({ places, degrees, art }) =>
    places.map((x) => swinging(art, x, x < 250 ? degrees : -degrees)),
  ),
  { art: hanging(180, at(0, 0, 1.15, lanternBody(red))), position: [250, 0], rotation: { 0: 0, 15: -5, 45: 5, 59: 0 } },
);

export const ramadan = twoSeconds(
  100,
  100,
  swinging(hanging(14, at(0, 0, 1.6, lanternBody(teal))), 50, 8),
  twinkling(87, 34, 40, 100),
);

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

export const helal: Film = {
  w: 512,
  h: 512,
  rate: 30,
  frames: 90,
  layers: [rocking(at(0, 0, 5, crescent(yellow)), 256, 256, 8, 90), twinkling(370, 190, 300, 600, 90)],
};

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

const turningSun = (x: number, y: number, scale: number): Layer => ({
  art: at(0, 0, scale, star(0, 0, 22, orange, 8, 0.72), circle(0, 0, 14, yellow)),
  position: [x, y],
  rotation: { 0: 0, 60: 45 },
  steady: true,
});

export const summerBeach = twoSeconds(
  100,
  100,
  turningSun(73, 26, 0.95),
  rocking(at(0, 0, 0.48, parasol(red), line('M0 0V-94', brown, 7)), 43, 88, 4),
  { art: oval(48, 89, 42, 8, sand) },
);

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

export const ballons: Film = {
  w: 1250,
  h: 1093,
  rate: 60,
  frames: 251,
  layers: [130, 420, 690, 1090, 270, 900, 560, 1160, 780].map((x, index) => ({
    art: at(0, 0, 2.2, balloon(cycle([red, yellow, teal], index))),
    position: { [index * 11]: [x, 1230], [163 + index * 11]: [x + (index % 2 ? -60 : 60), -150] },
    rotation: index % 2 ? -6 : 6,
    steady: true,
  })),
};

/** The second balloon of a column starts where the first one ends, so the loop has no seam. */
export const summerBallons: Film = {
  w: 1366,
  h: 2286,
  rate: 30,
  frames: 150,
  layers: [211, 379, 663, 1119].flatMap((x, index) => {
    const low = cycle([2440, 3300, 2860, 3640], index);
    const rising = (from: number, by: number): Layer => ({
      art: at(0, 0, 2.8, balloon(coral)),
      position: { 0: [x, from], 149: [x, from - by] },
      opacity: 43,
      steady: true,
    });
    return [rising(low, 1808), rising(low - 1808, 2048)];
  }),
};

const flake = line('M0-28V28M-24-14L24 14M24-14L-24 14', sky, 7);

const sleigh = join(
  line('M-160 52H-40Q-22 52-22 36M-60-6L90-10', yellow, 6),
  shape('M-128 0C-128-44-76-44-76 0ZM-116-42L-112-66L-88-42Z', red, 4),
  circle(-100, -32, 14, '#F6C9A3'),
  shape('M-115-30C-114 0-84 0-85-30Q-100-22-115-30Z', white),
  shape('M-166-18Q-140 8-70 4L-44-12Q-36 42-80 42H-126Q-164 40-166-18Z', deep, 4),
  line('M50 10L22 34M98 10L132 26M102-6L118-32M116-40L106-58M112-50L122-58', brown, 8),
  shape('M40 4a36 19 0 0 1 72 0a36 19 0 0 1-72 0M108-32a20 12 0 0 1 40 0a20 12 0 0 1-40 0', brown),
  circle(149, -32, 6, red),
);

const falling = (from: number): Layer => ({
  position: { 0: [0, from], 75: [50, from + 585], 225: [-50, from + 1755], 300: [0, from + 2340] },
  steady: true,
});

const flakesOn = (carrier: number) =>
  Array.from({ length: 18 }, (_, index): Layer => ({
    art: flake,
    carrier,
    position: [Math.round(((index * 0.618) % 1) * 980) + 50, 65 + index * 130],
    scale: evenly(50 + (index % 3) * 25),
  }));

export const snow: Film = {
  w: 1080,
  h: 2340,
  rate: 29.97,
  frames: 300,
  layers: [
    falling(-2340),
    falling(0),
    ...flakesOn(0),
    ...flakesOn(1),
    {
      art: sleigh,
      position: { 0: [-290, 1560], 110: [1200, 1100] },
      scale: { 0: evenly(150), 110: evenly(50) },
      rotation: -17,
      steady: true,
    },
  ],
};
