/*
 * Turns a Stage into SVG text for scenes in the open air. Each scene starts with the stage's sky,
 * sun and clouds and paints forward from there, so distant things come first and the ground or
 * water laid over them hides their feet. Figures stand at a point given to at, and the stage's a,
 * b and c tie clothes and props together. A few fixed pieces are built once, when the module
 * loads, and reused as plain text.
 */
import {
  balloon,
  beachBall,
  bush,
  father,
  festive,
  hotAirBalloon,
  mother,
  palm,
  parasol,
  skyline,
  tree,
} from './figures';
import { flowers, meadow } from './props';
import {
  at,
  box,
  brown,
  circle,
  coral,
  cream,
  cycle,
  deep,
  dune,
  fade,
  green,
  ink,
  join,
  leaf,
  line,
  mirror,
  night,
  noise,
  orange,
  oval,
  pair,
  red,
  ring,
  sand,
  shape,
  star,
  teal,
  times,
  turn,
  water,
  white,
  yellow,
} from './shapes';
import { type Stage } from './stage';

/**
 * Only the right half is drawn; pair adds the left, so the origin is the middle of the splash.
 */
const splash = pair(line('M14-6Q22-26 36-28M24 0Q38-12 50-8', white, 5), circle(46, -34, 3.5, white));

/**
 * The water comes in layers that fill everything below their line. The slides end at 300 and 296,
 * so the layer at 290 swallows their ends, and the one at 318 covers the lower part of the two
 * swimmers. The swim rings come after it to float on top.
 */
export function waterpark({ outdoors, a, b, c, kid }: Stage) {
  // Shared by the slide and its pale highlight, so that the two can't drift apart.
  const swirl = 'M190 150C300 130 380 165 330 205C280 240 300 285 400 296';
  return join(
    outdoors,
    at(60, 285, 1.1, palm()),
    at(535, 285, 1.2, mirror(palm())),
    box(0, 268, 600, 40, sand),
    line('M150 150V280M204 150V280M150 190L204 235M204 190L150 235M338 190V280', white, 8),
    line('M180 160C220 200 190 270 270 300', c, 24),
    line(swirl, a, 30),
    fade(0.6, line(swirl, white, 9)),
    line('M148 150V104M206 150V104', white, 6),
    at(177, 146, 0.48, kid(2, 'wave')),
    box(136, 142, 82, 16, b, 6),
    shape('M132 102L177 66L222 102Z', b, 8),
    water(290, '#5CCBE8'),
    at(410, 338, 1.15, kid(0, 'cheer')),
    at(232, 352, 1.05, kid(1, 'wave')),
    water(318, '#38B2DE', 75),
    line('M382 306Q410 322 438 306', b, 20),
    line('M206 322Q232 336 258 322', red, 18),
    at(320, 322, 0.7, splash),
    at(120, 312, 0.9, turn(20, beachBall(a))),
    fade(0.3, water(368, white, 100)),
  );
}

/**
 * The boat sits between two layers of water. The white shape runs about 10 above the sand that is
 * painted over it, and the strip left showing is the foam.
 */
export const beach = ({ outdoors, a, b, kid }: Stage) =>
  join(
    outdoors,
    water(195, '#5CCBE8', 50, 5),
    at(
      330,
      200,
      1,
      shape('M0-12V-72L38-12Z', white, 2),
      shape('M-7-12V-56L-32-12Z', b, 2),
      shape('M-38-5H42L28 10H-26Z', a, 3),
    ),
    water(228, '#38B2DE', 75),
    shape('M0 262Q200 225 380 258T600 250V400H0Z', white),
    shape('M0 272Q200 238 380 268T600 262V400H0Z', sand),
    at(535, 310, 1.5, mirror(palm())),
    shape('M90 300H210L190 330H60Z', b, 6),
    at(150, 312, 1.1, turn(-9, parasol(a))),
    at(
      345,
      330,
      1,
      box(-46, -36, 92, 36, dune, 4),
      pair(box(26, -54, 24, 54, dune, 4)),
      box(-15, -68, 30, 60, dune, 4),
      box(-8, -22, 16, 22, brown, 7),
      line('M0-68V-90', brown, 2),
      shape('M1-90L20-83L1-76Z', red),
    ),
    at(250, 332, 1.25, kid(0, 'point')),
    at(440, 332, 1.15, kid(1, 'cheer')),
    at(140, 350, 0.9, turn(25, beachBall(red))),
    star(505, 360, 13, coral),
  );

/**
 * The net goes before the goal frame, which hides its ends at the posts. A star depth of 0.8 makes
 * the ball's centre almost a plain pentagon, and five outer patches 72 degrees apart complete the
 * circle. The number of points is spelled out only because depth comes after it.
 */
export const sport = ({ outdoors, a, kid, seed }: Stage) =>
  join(
    outdoors,
    at(
      0,
      245,
      1,
      times(9, (index) => at(index * 76, 0, 1.2, bush(index % 2 ? leaf : '#58B273'))),
    ),
    box(0, 245, 600, 155, green),
    fade(0.14, box(0, 270, 600, 28, white), box(0, 330, 600, 40, white)),
    fade(
      0.6,
      times(9, (index) => line(`M${346 + index * 18} 150V268`, white, 1.5)),
      times(6, (index) => line(`M330 ${166 + index * 19}H506`, white, 1.5)),
    ),
    line('M330 275V148H506V275', white, 8),
    line('M0 276H600M300 276L270 318H560L535 276', white, 3),
    at(420, 284, 1.05, kid(1, 'cheer')),
    at(190, 335, 1.7, kid(0, 'run')),
    line('M248 306L268 292M256 320L280 304', white, 3),
    at(
      305,
      268,
      1,
      circle(0, 0, 25, white),
      star(0, 0, 9, seed % 2 ? a : night, 5, 0.8),
      times(5, (index) => turn(index * 72, line('M0-8V-18', night, 1.5), oval(0, -20.5, 7, 4, night))),
    ),
    line('M70 290V215', white, 4),
    shape('M72 215L104 227L72 240Z', a),
  );

/**
 * Ropes, child and seat share one turn, so they swing together by 12 degrees about the middle of
 * the crossbar. The child on the tower comes before the railing, to stand behind it.
 */
export const playground = ({ outdoors, a, b, c, kid }: Stage) =>
  join(
    outdoors,
    meadow,
    at(45, 290, 1.2, tree()),
    at(565, 290, 1.35, tree('#58B273')),
    oval(300, 320, 240, 34, sand),
    line('M140 312V135M206 312V135M140 245H206M140 268H206M140 291H206', brown, 7),
    at(173, 222, 0.8, kid(0, 'wave')),
    box(134, 198, 78, 28, c, 5),
    shape('M124 138L173 90L222 138Z', a, 9),
    line('M214 218C262 218 252 306 312 308', b, 17),
    line('M352 314L372 160L392 314M470 314L490 160L510 314M372 160H490', a, 8),
    at(
      431,
      162,
      1,
      turn(12, line('M-28 0V96M28 0V96', white, 3), at(0, 120, 0.88, kid(1, 'cheer')), box(-33, 96, 66, 9, b, 4)),
    ),
    flowers,
  );

/**
 * Each cabin is turned back by the angle its spoke was turned, which keeps it upright: with seed
 * 2, spoke 3 stands at 135 + 18 = 153 degrees and its cabin gets -153. Change both angles
 * together. The hill comes after the wheel and hides the feet of its stand.
 */
export const themepark = ({ outdoors, a, b, c, kid, seed }: Stage) =>
  join(
    outdoors,
    fade(
      0.7,
      times(7, (index) =>
        line(`M${372 + index * 36} ${cycle([215, 160, 150, 190, 225, 215, 185], index)}V300`, white, 4),
      ),
    ),
    line('M330 270C380 230 390 140 435 146S490 260 600 175', b, 9),
    at(
      232,
      182,
      1,
      ring(0, 0, 100, white, 7),
      ring(0, 0, 60, white, 3),
      times(8, (index) =>
        turn(
          index * 45 + seed * 9,
          line('M0 0V-100', white, 3),
          at(
            0,
            -100,
            1,
            turn(
              -index * 45 - seed * 9,
              box(-16, -6, 32, 32, cycle(festive, index), 11),
              box(-10, 0, 20, 11, white, 4),
            ),
          ),
        ),
      ),
      line('M-50 125L0 0L50 125', a, 10),
      circle(0, 0, 16, yellow),
    ),
    shape('M0 300Q300 275 600 300V400H0Z', green),
    at(
      430,
      312,
      1,
      box(-62, -62, 124, 62, cream),
      pair(box(18, -62, 16, 62, a), box(48, -62, 14, 62, a)),
      shape('M-72-60Q-24-80 0-116Q24-80 72-60Z', a, 6),
      shape('M-26-57L0-116L26-57Z', cream),
      shape('M-16 0L0-46L16 0Z', night),
      line('M0-118V-136', white, 2),
      shape('M1-138L20-131L1-124Z', c),
    ),
    at(358, 222, 0.7, balloon(yellow)),
    at(326, 340, 1.02, kid(0, 'wave')),
    at(135, 342, 0.95, kid(1, 'cheer')),
    flowers,
  );

/**
 * Three tiers from the bottom up, each 9 narrower on both sides. Tier 0 has its base at -12 and
 * its tip at -66; tier 1 has its base at -42, so it overlaps the tier below.
 */
const fir = times(3, (index) =>
  shape(
    `M${-40 + index * 9} ${-12 - index * 30}L0 ${-66 - index * 28}L${40 - index * 9} ${-12 - index * 30}Z`,
    index % 2 ? teal : deep,
    7,
  ),
);

/**
 * The snowman's white circles are smaller than the bluish ones beneath and shifted up and left,
 * which leaves a shaded rim. The flakes take x from noise 0 to 35 and y from 50 to 85, so the two
 * never share an input; the seed plays no part, and they fall in the same places in each picture.
 */
export const snow = ({ outdoors, a, b, kid }: Stage) =>
  join(
    outdoors,
    shape('M-40 290L130 110L260 250L390 130L640 300Z', '#9CC3EA', 14),
    shape(
      'M130 110L176 160L148 152L130 172L110 152L84 160ZM390 130L450 171L414 168L392 186L374 164L346 171Z',
      white,
      14,
    ),
    shape('M0 262Q200 230 600 280V400H0Z', '#D2E7F8'),
    at(62, 300, 1.15, fir),
    at(540, 305, 1.3, fir),
    shape('M0 320Q300 290 600 325V400H0Z', '#EDF6FE'),
    at(
      300,
      332,
      1,
      pair(line('M30-84L70-112M56-102L72-98', brown, 4)),
      circle(0, -46, 49, '#D2E7F8'),
      circle(-4, -49, 45, white),
      circle(0, -116, 34, '#D2E7F8'),
      circle(-2, -118, 32, white),
      line('M-26-90Q0-78 26-90M16-84L22-58', a, 11),
      pair(circle(11, -122, 3.4, ink)),
      shape('M0-117L24-110L0-107Z', orange, 2),
      shape('M-28-138C-24-174 24-174 28-138Z', b, 4),
      circle(0, -170, 8, a),
      circle(0, -60, 4, ink),
      circle(0, -40, 4, ink),
    ),
    at(175, 334, 1.25, kid(0, 'cheer')),
    at(430, 334, 1.15, mirror(kid(1, 'run'))),
    times(36, (index) => circle(noise(index) * 600, noise(index + 50) * 250, 2 + (index % 3), white)),
  );

/**
 * Mirroring sends the far skyline to negative x, and the shift to 690 brings it back: x 300 lands
 * at 690 - 300 × 1.15 × 0.95, about 362. The water at 278 covers the foot of both skylines.
 */
export const city = ({ outdoors, a, b, kid }: Stage) =>
  join(
    outdoors,
    fade(0.45, at(690, 270, 1.15, at(0, 0, 0.95, mirror(skyline(white, 'none'))))),
    at(0, 280, 1, skyline(deep, '#8FDAD5')),
    at(120, 160, 0.7, hotAirBalloon(a)),
    water(278, '#5CCBE8', 50, 4),
    shape('M0 322Q300 296 600 322V400H0Z', sand),
    at(50, 345, 1.15, palm()),
    at(552, 345, 1.25, mirror(palm())),
    at(246, 340, 0.82, mother(a, cream)),
    at(296, 342, 0.8, kid(0, 'cheer')),
    at(348, 340, 0.82, father(b)),
  );
