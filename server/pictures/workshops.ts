/*
 * Turns a Stage into SVG text for scenes about making and finding things out. Parts are painted
 * from back to front, and the children are placed before or after a prop according to which should
 * be in front. Science is the exception to the stage's room: it builds a night sky from backdrop
 * itself. The small helpers draw around their own origin, and the scenes move and scale them with
 * at.
 */
import { confetti } from './figures';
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
  leaf,
  line,
  night,
  orange,
  oval,
  pair,
  purple,
  red,
  ring,
  shape,
  sky,
  teal,
  times,
  turn,
  white,
  yellow,
} from './shapes';
import { backdrop, bunting, type Stage } from './stage';

/**
 * Centred on the origin, with a white border 7 wide; the content is painted over the fill and
 * isn't clipped to it.
 */
const frame = (fill: string, ...content: string[]) =>
  join(box(-42, -34, 84, 68, white, 6), box(-35, -27, 70, 54, fill, 3), ...content);

/**
 * The plates on the back come before the body, which hides their lower ends. A column is one
 * string of shaft, top and foot, so map yields one part for each x.
 */
export const museum = ({ indoors, a, b, kid, seed }: Stage) => {
  // One colour for legs, body, neck and head, so that the separate shapes read as a single animal.
  const hide = cycle([teal, green, purple], seed);
  return join(
    indoors,
    ...[40, 560].map(
      (x) => box(x - 20, 30, 40, 262, white) + box(x - 30, 14, 60, 20, white, 6) + box(x - 30, 280, 60, 18, white, 6),
    ),
    at(440, 115, 1, frame(b, shape('M-28 22L-8-14L6 8L14-2L30 22Z', cream))),
    box(205, 290, 270, 26, white, 8),
    at(
      335,
      292,
      1,
      times(5, (index) => at(0, -30, 1, turn(index * 20 - 22, shape('M-11-70L0-94L11-70Z', a, 4)))),
      box(-44, -44, 26, 44, hide, 9),
      box(18, -44, 26, 44, hide, 9),
      shape('M-62-70C-40-122 50-116 72-70Q96-44 140-62C120-14 60-26 0-24Q-56-24-62-70Z', hide),
      line('M-44-66Q-84-84-82-172', hide, 32),
      box(-132, -200, 68, 40, hide, 20),
      circle(-100, -185, 3.5, ink),
      line('M-120-173Q-110-167-101-172', ink, 2.5),
      fade(0.35, circle(0, -80, 10, white), circle(30, -66, 7, white), circle(-22, -58, 6, white)),
    ),
    at(150, 335, 1.35, kid(0, 'point')),
  );
};

/**
 * The liquid goes over the glass, and the two bubbles above the neck share its colour.
 */
const flask = (fill: string) =>
  join(
    shape('M-8-70H8V-44L28-4H-28L-8-44Z', white, 8),
    shape('M-14-28H14L26-5H-26Z', fill, 4),
    circle(2, -88, 6, fill),
    circle(-7, -106, 4, fill),
  );

/**
 * The rocket is drawn upright and turned 22 degrees as a whole. Flames and fins come before the
 * hull, which covers where they join. The helmet shares the child's at, so it keeps its fit if the
 * scale changes.
 */
export const science = ({ a, b, c, kid, seed }: Stage) =>
  join(
    backdrop(night, cycle(['#6A55C0', '#2877A8', '#A2559E'], seed)),
    confetti(600, 290, 34, [white, yellow, white]),
    at(150, 120, 1, circle(0, 0, 34, orange), turn(-18, line('M-34-8C-90 10 90 26 34-8', cream, 6))),
    circle(520, 90, 20, teal),
    shape('M0 315Q300 255 600 315V400H0Z', '#D6CDF7'),
    fade(0.5, oval(90, 350, 36, 9, purple), oval(520, 360, 28, 7, purple)),
    at(
      335,
      178,
      1.05,
      turn(
        22,
        shape('M-18 56Q0 140 18 56Z', orange),
        shape('M-9 56Q0 104 9 56Z', yellow),
        pair(shape('M26 6Q58 30 52 70L22 50Z', a, 4)),
        shape('M0-100C44-60 42 10 24 58H-24C-42 10-44-60 0-100Z', white),
        shape('M0-100Q20-82 28-56H-28Q-20-82 0-100Z', a),
        circle(0, -16, 21, b),
        circle(0, -16, 14, sky),
      ),
    ),
    at(195, 335, 1.3, fade(0.3, circle(0, -77, 33, white)), ring(0, -77, 33, white, 2.5), kid(0, 'point')),
    at(440, 325, 1, flask(c)),
    at(492, 330, 0.65, flask(green)),
  );

/**
 * The arcs of the rainbow share a centre: arc 0 starts at 288 with a radius of 62 and arc 1 at 300
 * with 50, so both centre on 350. Each span is twice its radius, which makes an exact half. The
 * steps of 12 leave a gap of 1 between strokes 11 wide.
 */
export const art = ({ indoors, a, b, c, kid }: Stage) =>
  join(
    indoors,
    at(300, 0, 1, bunting(20)),
    line('M300 326L350 92L400 326', brown, 9),
    box(262, 112, 176, 136, white, 8),
    ...[red, orange, yellow, teal].map((colour, index) =>
      line(`M${288 + index * 12} 222a${62 - index * 12} ${66 - index * 12} 0 0 1 ${124 - index * 24} 0`, colour, 11),
    ),
    circle(414, 136, 11, yellow),
    box(252, 244, 196, 12, dune, 5),
    line('M246 246L280 212', brown, 5),
    circle(282, 210, 6, red),
    at(190, 334, 1.55, kid(0, 'point')),
    ...[a, b, c].map((colour, index) =>
      at(
        432 + index * 44,
        330 + (index % 2) * 10,
        1,
        box(-17, -36, 34, 36, white, 5),
        box(-17, -38, 34, 14, colour, 5),
        line('M-6-28V-16', colour, 7),
      ),
    ),
    oval(320, 358, 34, 8, a),
    at(60, 310, 1.1, plant),
  );

/**
 * Drawn in the child's own coordinates, so it has to sit in the same at as the child.
 */
const chefHat = join(box(-15, -102, 30, 13, white, 3), circle(0, -112, 13, white), pair(circle(14, -107, 10, white)));

/**
 * The counter comes after the children and hides them from 254 down. The cake, the bowl and the
 * egg follow it; the first two have their origin at 254, so they rest on its top edge.
 */
export const cooking = ({ indoors, a, b, c, kid }: Stage) =>
  join(
    indoors,
    lamp(90, a),
    lamp(510, b),
    at(190, 305, 1.6, kid(0, 'wave'), chefHat),
    at(412, 305, 1.5, kid(1, 'cheer'), chefHat),
    box(100, 262, 400, 80, c, 8),
    fade(
      0.3,
      times(3, (index) => box(118 + index * 125, 286, 114, 44, white, 6)),
    ),
    box(88, 254, 424, 18, white, 8),
    at(
      300,
      254,
      1,
      box(-54, -46, 108, 46, brown, 8),
      box(-38, -84, 76, 40, a, 8),
      line('M-47-42q8 14 16 0t16 0t16 0t16 0t16 0t14 0', cream, 11),
      line('M-31-82H31', white, 12),
      circle(0, -98, 10, red),
      line('M0-106Q2-116 10-118', leaf, 2.5),
    ),
    at(470, 254, 1, line('M2-24L18-52', brown, 5), shape('M-26-28H26C24 6-24 6-26-28Z', b, 3)),
    oval(125, 244, 8, 10, cream),
  );
