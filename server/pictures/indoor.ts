/*
 * Turns a Stage into SVG text for scenes set inside a building. Each scene joins its parts from
 * back to front, so the order of the arguments decides what hides what. Most start from the
 * stage's ready wall and floor, while the cinema paints its own dark room. The result is a bare
 * fragment: sceneSvg puts it in an svg root and flips it for odd seeds.
 */
import { balloon, cloud, father, festive, gift, hotAirBalloon, mother } from './figures';
import { lamp, plant } from './props';
import {
  at,
  box,
  brown,
  circle,
  cream,
  cycle,
  dune,
  fade,
  green,
  ink,
  join,
  line,
  mint,
  night,
  orange,
  oval,
  pair,
  red,
  sand,
  shape,
  sky,
  times,
  turn,
  white,
  yellow,
} from './shapes';
import { bunting, type Stage } from './stage';

/**
 * The curtain is drawn once to the right of x 0, paired and moved to 300, so its top inner edges
 * land at 130 and 470 and lap over the screen, which spans 110 to 490. The scallops are 60 apart
 * with a radius of 36, so no gap shows. The seats follow the children to hide what lies below 310.
 */
export const cinema = ({ a, kid, seed }: Stage) =>
  join(
    box(0, 0, 600, 400, night),
    box(110, 62, 380, 190, cycle([sky, '#FFD9B0', mint], seed), 12),
    shape('M110 215Q220 165 320 212T490 195V240Q490 252 478 252H122Q110 252 110 240Z', green),
    circle(430, 108, 20, yellow),
    at(225, 125, 0.7, cloud()),
    at(305, 192, 1.15, hotAirBalloon(a)),
    at(
      300,
      0,
      1,
      pair(
        shape('M300 0H170Q176 150 254 214Q236 270 240 330H300Z', red),
        fade(0.18, line('M212 0Q214 120 266 205M256 0Q256 110 280 200', night, 7)),
        line('M252 214H300', yellow, 9),
      ),
    ),
    times(10, (index) => circle(30 + index * 60, 4, 36, '#D93840')),
    at(195, 345, 1.3, kid(0, 'cheer')),
    at(405, 345, 1.25, kid(1, 'wave')),
    times(6, (index) => box(index * 104 - 8, 310, 96, 110, '#D93840', 26)),
    at(
      300,
      335,
      1,
      times(7, (index) => circle(-27 + index * 9, -72 - (index % 2) * 11, 12, index % 3 ? cream : yellow)),
      shape('M-36-68H36L27 0H-27Z', white, 3),
      line('M-22-64L-17-3M0-64V-3M22-64L17-3', red, 8),
    ),
  );

/**
 * The origin is the foot of the left stem, so turn tilts the note about that point.
 */
const note = (fill: string) =>
  join(line('M0 0V-34L26-40V-6', fill, 4.5), oval(-7, 0, 9, 7, fill), oval(19, -6, 9, 7, fill));

/**
 * The drumsticks come before the second child and the drum after, so the child stands between
 * them.
 */
export const music = ({ indoors, a, b, c, kid }: Stage) =>
  join(
    indoors,
    fade(0.35, shape('M60 0H110L330 300H120ZM540 0H490L270 300H480Z', white)),
    box(70, 300, 460, 40, night, 14),
    at(225, 312, 1.6, kid(0, 'wave')),
    at(
      218,
      258,
      1,
      turn(
        58,
        box(-4, -84, 8, 70, brown, 2),
        box(-7, -96, 14, 18, ink, 4),
        circle(0, -16, 18, '#D9843B'),
        circle(0, 8, 24, '#D9843B'),
        circle(0, -8, 8, ink),
      ),
    ),
    at(390, 290, 1.35, line('M-33-74L-48-96M33-74L48-96', brown, 3), kid(1, 'cheer')),
    at(
      390,
      314,
      1,
      box(-50, -58, 100, 56, red, 6),
      line('M-44-52L-22-8L0-52L22-8L44-52', cream, 3),
      line('M-48-58H48M-48-3H48', yellow, 10),
    ),
    at(130, 170, 1, turn(-12, note(a))),
    at(300, 130, 1.1, note(c)),
    at(475, 140, 0.9, turn(14, note(b))),
    at(300, 0, 1, bunting(10)),
  );

/**
 * The legs go first so that the top covers their upper ends.
 */
const table = (cloth: string) => join(line('M165 270V335M435 270V335', brown, 11), box(130, 256, 340, 24, cloth, 9));

/**
 * The family is painted before the table, which hides them from 256 down. Each straw comes before
 * its glass for the same reason.
 */
export const restaurant = ({ indoors, a, b, c, kid }: Stage) =>
  join(
    indoors,
    lamp(150, b),
    lamp(450, b),
    lamp(300, a),
    at(48, 312, 1.2, plant),
    at(552, 312, 1.2, plant),
    at(190, 322, 1.25, mother(a, cream)),
    at(410, 322, 1.22, father(b)),
    at(300, 290, 1.3, kid(0, 'cheer')),
    table(white),
    box(138, 270, 324, 56, white, 8),
    fade(
      0.8,
      times(8, (index) => box(148 + index * 41, 282, 18, 44, c, 3)),
    ),
    at(
      300,
      256,
      1,
      oval(0, 0, 62, 14, dune),
      oval(0, -2, 54, 10, yellow),
      times(5, (index) => oval(-36 + index * 18, -5 + (index % 2) * 6, 6, 3, red)),
    ),
    ...[222, 378].map((x) => line(`M${x} 232l6-16`, red, 3) + box(x - 10, 230, 20, 28, orange, 4)),
  );

/**
 * A strip of the awning is 40 wide and its circle has a radius of 20, centred on the strip's lower
 * edge at 136, so the strip ends in a half circle. Both use the same colour test and must change
 * together.
 */
export const shop = ({ indoors, a, b, c, kid }: Stage) =>
  join(
    indoors,
    box(170, 130, 290, 176, white, 8),
    box(186, 160, 170, 116, sky, 6),
    box(372, 160, 72, 146, c, 6),
    circle(384, 240, 4, white),
    at(228, 276, 0.95, gift(a)),
    at(
      310,
      276,
      0.9,
      pair(circle(17, -76, 9, brown), circle(20, -8, 11, brown), circle(24, -34, 8, brown)),
      oval(0, -24, 22, 24, brown),
      circle(0, -60, 22, brown),
      oval(0, -54, 9, 7, sand),
      pair(circle(9, -65, 2.4, ink)),
      circle(0, -56, 3, ink),
      oval(0, -20, 12, 14, sand),
    ),
    times(
      8,
      (index) =>
        box(155 + index * 40, 92, 40, 44, index % 2 ? cream : a) +
        circle(175 + index * 40, 136, 20, index % 2 ? cream : a),
    ),
    box(148, 80, 334, 18, b, 9),
    at(168, 172, 0.9, balloon(yellow)),
    at(128, 335, 1.35, kid(0, 'wave')),
    ...festive.slice(2, 4).map((colour, index) => at(470 + index * 46, 335, 0.9 - index * 0.25, gift(colour))),
  );
