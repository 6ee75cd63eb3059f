/*
 * Draws the scenes with animals: desert, zoo, farm and aquarium. Each is a function of a stage,
 * which supplies colours, children and, for the land scenes, the outdoor background. Drawings are
 * joined from back to front on a ground 600 wide and 400 high, so the order of the arguments
 * decides what covers what. The animals are drawn around their own origin, then placed and scaled
 * by the scene.
 */
import { bush, hotAirBalloon, palm, tree } from './figures';
import { flowers, meadow } from './props';
import {
  at,
  blush,
  box,
  brown,
  circle,
  coral,
  cream,
  cycle,
  fade,
  green,
  ink,
  join,
  line,
  mirror,
  night,
  noise,
  orange,
  oval,
  pair,
  pink,
  red,
  ring,
  sand,
  shape,
  star,
  teal,
  times,
  turn,
  white,
  yellow,
} from './shapes';
import { backdrop, type Stage } from './stage';

/**
 * Faces right, with its feet at the origin. The far legs come first in a darker brown, and the
 * saddle lies over the hump, its top at about -126.
 */
const camel = (saddle: string) =>
  join(
    line('M-42-60L-48-3M24-60L32-3', '#B57942', 11),
    line('M-28-60L-24-3M10-60L6-3M26-76Q66-70 66-128', '#CF9455', 13),
    line('M24-78Q62-72 65-124M-54-84Q-66-74-64-54', '#CF9455', 7),
    shape('M-56-76C-56-104-40-100-32-114C-22-132 2-132 12-112C18-98 40-98 44-76C40-46-56-44-56-76Z', '#CF9455'),
    box(55, -144, 42, 23, '#CF9455', 11),
    oval(58, -145, 4, 7, '#B57942'),
    circle(74, -135, 2.4, ink),
    shape('M-34-112Q-10-140 14-112V-80H-34Z', saddle, 3),
    line('M-30-88H10', cream, 4, '1 8'),
  );

/**
 * The rider is drawn before the camel so that the saddle hides the legs: these start at about 182,
 * while the saddle, scaled by 1.25 from 335, begins at about 178. Moving or scaling the camel
 * means moving the rider too.
 */
export const desert = ({ outdoors, a, b, c, kid }: Stage) =>
  join(
    outdoors,
    at(150, 165, 0.9, hotAirBalloon(a)),
    at(520, 200, 0.45, hotAirBalloon(b)),
    shape('M0 240Q110 170 250 235T600 215V400H0Z', '#F7C98B'),
    at(50, 275, 0.85, palm()),
    shape('M0 290Q200 240 380 270T600 245V400H0Z', '#F0AE66'),
    at(
      470,
      290,
      1,
      shape('M-70 0L0-74L70 0Z', cream, 5),
      shape('M-38 0L0-74L38 0Z', c),
      shape('M-17 0L0-50L17 0Z', night),
    ),
    shape('M0 315Q240 350 600 305V400H0Z', '#E69650'),
    at(283, 206, 0.92, kid(1, 'cheer')),
    at(295, 335, 1.25, camel(a)),
    at(170, 338, 1.15, kid(0, 'wave')),
  );

/**
 * Faces right. The spots are rows of x, y and radius, drawn last to lie on the coat; the upper
 * ones follow the neck, which leans 18 to the right over a height of 100. The zeros are only
 * defaults for the types, as each row has three numbers.
 */
const giraffe = join(
  line('M-30-70V-4M-16-70V-4M16-70V-4M29-70V-4', '#F4AE35', 9),
  box(-38, -108, 76, 50, yellow, 24),
  line('M22-90L40-190', yellow, 22),
  line('M33-206L30-222M45-207L45-223M-37-92Q-48-84-47-66', brown, 4),
  box(26, -210, 48, 27, yellow, 13),
  oval(22, -202, 9, 5, yellow),
  oval(66, -195, 10, 12, cream),
  circle(47, -199, 2.6, ink),
  ...[
    [-20, -90, 8],
    [2, -76, 7],
    [8, -96, 6],
    [28, -122, 6],
    [33, -146, 5],
    [37, -168, 5],
    [26, -80, 5],
  ].map(([x = 0, y = 0, r = 0]) => circle(x, y, r, '#D9843B')),
);

/**
 * Faces left. The ear comes after the head and trunk because it overlaps the head, and the legs
 * come first so that the belly covers their tops.
 */
const elephant = join(
  box(-30, -50, 24, 50, '#8E9FC4', 8),
  box(30, -50, 24, 50, '#8E9FC4', 8),
  oval(14, -66, 56, 43, '#A3B3D6'),
  circle(-40, -86, 33, '#A3B3D6'),
  line('M-60-78Q-92-66-94-108', '#A3B3D6', 17),
  oval(-14, -86, 21, 28, '#8E9FC4'),
  oval(-14, -86, 13, 19, blush),
  circle(-50, -94, 3, ink),
  line('M-52-68Q-46-64-41-69', ink, 2),
);

/**
 * What stands nearer has a larger y and comes later. The two bushes at 392 reach below 400, so the
 * lower edge cuts them off and they frame the foreground.
 */
export const zoo = ({ outdoors, kid }: Stage) =>
  join(
    outdoors,
    meadow,
    at(55, 290, 1.35, tree()),
    at(550, 285, 1.2, palm()),
    at(185, 312, 1.08, giraffe),
    at(425, 315, 1.12, elephant),
    at(288, 338, 1.1, kid(0, 'cheer')),
    at(30, 392, 1.5, bush()),
    at(570, 392, 1.7, bush()),
  );

/**
 * Faces left. Eight circles, 45 degrees apart around a point 32 up, make the wool; each passes
 * through that point, so no hole is left in the middle.
 */
const sheep = join(
  line('M-14-16V-2M14-16V-2', ink, 5),
  times(8, (index) => at(0, -32, 1, turn(index * 45, circle(0, -13, 13, white)))),
  pair(circle(18, -32, 15, white)),
  oval(-32, -40, 11, 13, ink),
  oval(-22, -48, 8, 4, ink),
  circle(-35, -42, 2, white),
);

/**
 * Sixteen posts, 39 apart, run from 4 to 598 and so span the width. The barn comes after the fence
 * and hides the stretch behind it. One sheep is mirrored so that both look towards the middle.
 */
export const farm = ({ outdoors, kid }: Stage) =>
  join(
    outdoors,
    meadow,
    at(520, 275, 1.2, tree()),
    times(16, (index) => box(index * 39 + 4, 252, 9, 38, white, 4)),
    line('M0 264H600M0 279H600', white, 4),
    at(
      225,
      296,
      1,
      shape('M-80 0V-100L-52-148L0-172L52-148L80-100V0Z', red),
      line('M-88-92L-54-149L0-174L54-149L88-92', cream, 11),
      line('M-36-3V-74H36V-3ZM-36-74L36-3M36-74L-36-3', cream, 6),
      circle(0, -118, 17, cream),
      circle(0, -118, 11, night),
    ),
    at(350, 335, 1.25, kid(0, 'point')),
    at(455, 330, 1.1, sheep),
    at(135, 338, 0.8, mirror(sheep)),
    flowers,
  );

/**
 * Swims to the right around its middle, not its feet; mirror it for the other way. The body covers
 * the tip of the tail.
 */
const fish = (fill: string) =>
  join(
    shape('M-18 0L-40-15V15Z', fill, 4),
    oval(0, 0, 27, 17, fill),
    line('M-8-13Q-3 0-8 13', white, 5),
    circle(14, -4, 2.8, ink),
  );

/**
 * Paints its own water instead of using the outdoor background. Both colour lists have three
 * entries and share the seed, so upper and lower colours stay paired. The weeds are rooted at 320
 * and the sand is drawn after them, at 312 or higher, to hide their ends. The last piece of a weed
 * is 20, 36 or 52 long in turn. Of a bubble's position, only x depends on the seed.
 */
export const aquarium = ({ a, b, kid, seed }: Stage) =>
  join(
    backdrop(cycle(['#6FD6E8', '#62B8F5', '#67DCCB'], seed), cycle(['#2583C9', '#3A56B8', '#1B8C9E'], seed)),
    fade(
      0.12,
      times(4, (index) => shape(`M${60 + index * 150} 0h50l-70 330h-90Z`, white)),
    ),
    at(
      310,
      150,
      1.1,
      shape(
        'M-100 0C-100-66 20-66 62-12Q80-10 88-28L76-52Q98-50 102-36Q112-48 130-44L108-22C96 50-100 74-100 0Z',
        night,
      ),
      shape('M-98 12Q-20 30 60 27C10 56-88 56-98 12Z', '#D9F3FB'),
      oval(-4, 30, 20, 9, night),
      circle(-60, -6, 5, white),
      fade(0.6, circle(-70, 6, 6, pink)),
    ),
    at(140, 130, 0.9, fish(orange)),
    at(95, 190, 0.6, fish(yellow)),
    at(470, 220, 0.9, mirror(fish(yellow))),
    at(
      520,
      100,
      1,
      line('M-12 0q-6 14 0 26M0 0q6 16 0 34M12 0q6 14 0 26', blush, 3),
      shape('M-24 2C-24-32 24-32 24 2Z', pink, 4),
    ),
    times(8, (index) =>
      line(
        `M${cycle([25, 60, 105, 150, 445, 500, 545, 580], index)} 320q-16-22 0-42t0-${20 + (index % 3) * 16}`,
        cycle([green, b, teal, a], index),
        11,
      ),
    ),
    fade(
      0.5,
      times(16, (index) => ring(noise(index + seed) * 600, noise(index + 40) * 280, 3 + (index % 4) * 1.5, white, 1.6)),
    ),
    shape('M0 312Q300 290 600 312V400H0Z', sand),
    at(235, 342, 1.2, kid(0, 'wave')),
    at(365, 342, 1.1, kid(1, 'cheer')),
    star(480, 350, 13, coral),
  );
