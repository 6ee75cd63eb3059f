import { balloon, cloud, confetti, father, festive, gift, hotAirBalloon, mother } from './figures';
import {
  at,
  blush,
  box,
  brown,
  circle,
  coral,
  cream,
  cycle,
  dune,
  fade,
  green,
  ink,
  join,
  leaf,
  line,
  mint,
  mirror,
  night,
  noise,
  orange,
  oval,
  pair,
  pink,
  purple,
  red,
  ring,
  sand,
  shape,
  sky,
  star,
  teal,
  times,
  turn,
  white,
  yellow,
} from './shapes';
import { backdrop, bunting, type Stage } from './stage';

const table = (cloth: string) => join(line('M165 270V335M435 270V335', brown, 11), box(130, 256, 340, 24, cloth, 9));
const lamp = (x: number, fill: string) =>
  at(x, 0, 1, line('M0 0V70', white, 3), circle(0, 98, 10, white), shape('M-30 96C-28 58 28 58 30 96Z', fill, 3));
const plant = join(
  times(5, (index) => at(0, -34, 1, turn(index * 24 - 48, oval(0, -36, 10, 32, index % 2 ? green : leaf)))),
  shape('M-20-38H20L15 0H-15Z', coral, 5),
);
const frame = (fill: string, ...content: string[]) =>
  join(box(-42, -34, 84, 68, white, 6), box(-35, -27, 70, 54, fill, 3), ...content);

const fish = (fill: string) =>
  join(
    shape('M-18 0L-40-15V15Z', fill, 4),
    oval(0, 0, 27, 17, fill),
    line('M-8-13Q-3 0-8 13', white, 5),
    circle(14, -4, 2.8, ink),
  );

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

export const museum = ({ indoors, a, b, kid, seed }: Stage) => {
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

const flask = (fill: string) =>
  join(
    shape('M-8-70H8V-44L28-4H-28L-8-44Z', white, 8),
    shape('M-14-28H14L26-5H-26Z', fill, 4),
    circle(2, -88, 6, fill),
    circle(-7, -106, 4, fill),
  );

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

const chefHat = join(box(-15, -102, 30, 13, white, 3), circle(0, -112, 13, white), pair(circle(14, -107, 10, white)));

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

const note = (fill: string) =>
  join(line('M0 0V-34L26-40V-6', fill, 4.5), oval(-7, 0, 9, 7, fill), oval(19, -6, 9, 7, fill));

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
