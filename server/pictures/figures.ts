// People and props that several drawings share. Whatever stands has its feet at the origin.
import {
  at,
  blue,
  box,
  brown,
  circle,
  cream,
  cycle,
  fade,
  heart,
  ink,
  join,
  leaf,
  line,
  night,
  noise,
  orange,
  oval,
  pair,
  purple,
  red,
  ring,
  shape,
  sparkle,
  star,
  teal,
  times,
  turn,
  white,
  yellow,
} from './shapes';

/**
 * `feet` holds x and y of the left foot, then of the right, and must follow the ends of `legs`: in
 * `run` the raised leg ends at -25, -15 and its foot is at -27, -13. Changing one without the
 * other tears off a shoe.
 */
const poses = {
  stand: { arms: 'M-11-51L-21-30M11-51L21-30', legs: 'M-6-26V-5M6-26V-5', feet: [-8, -3, 8, -3] },
  wave: { arms: 'M-11-51L-21-30M11-51Q28-56 32-74', legs: 'M-6-26V-5M6-26V-5', feet: [-8, -3, 8, -3] },
  point: { arms: 'M-11-51L-19-30M11-51L37-57', legs: 'M-6-26L-8-5M6-26L8-5', feet: [-9, -3, 10, -3] },
  cheer: { arms: 'M-11-51Q-28-56-33-74M11-51Q28-56 33-74', legs: 'M-6-26L-11-5M6-26L11-5', feet: [-13, -3, 13, -3] },
  run: {
    arms: 'M-11-51L-26-44L-30-33M11-51L25-45L34-57',
    legs: 'M-5-26L-11-13L-25-15M5-26L16-18L18-5',
    feet: [-27, -13, 21, -3],
  },
} as const;

export type Pose = keyof typeof poses;

/**
 * Hair has five colours and six styles, both chosen by `look`, so a combination comes back only
 * after 30 looks. The origin is the middle of the face.
 */
function head(look: number, skin: string, scarf: string) {
  const hair = cycle(['#2E2430', '#5B3A29', '#2E2430', '#8A4B2A', '#3B2A26'], look);
  const fringe = shape('M-20 0C-23-28 23-28 20 0Q17-8 9-12Q-6-5-17-8Z', hair);
  const parting = shape('M-20 3C-24-28 24-28 20 3Q12-4 0-13Q-12-4-20 3Z', hair);
  // Each style is a pair: what lies behind the face and what lies before it. An empty string draws
  // nothing.
  const [behind, before] = cycle<[string, string]>(
    [
      ['', fringe],
      [pair(circle(22, -12, 9, hair), circle(17, -11, 4.5, yellow)), parting],
      ['', times(7, (index) => turn(index * 25 - 75, circle(0, -17, 7.5, hair)))],
      [shape('M-21-4C-21-28 21-28 21-4L23 21H-23Z', hair, 2), parting],
      ['', shape('M-19-6C-20-29 20-29 19-6Z', scarf) + line('M-17-7H27', scarf, 5)],
      [circle(0, -23, 9, hair), parting],
    ],
    look,
  );
  // Ears lie over the back hair but under the face, and the fringe comes last to cover the
  // forehead.
  return join(behind, pair(circle(18, 3, 4, skin)), circle(0, 0, 19, skin), face(), before);
}

/**
 * Drawn around the middle of a head with a radius of about 19; the adults scale it to fit theirs.
 */
export const face = () =>
  join(
    pair(circle(7, 1, 2.2, '#2E2430'), fade(0.35, circle(12, 7, 3.4, red))),
    shape('M-4.5 7H4.5C4 13-4 13-4.5 7Z', '#B8373F', 1),
  );

/**
 * Steps of two through five skins give neighbouring looks different ones and still reach all five:
 * looks 0 to 4 take the entries 1, 3, 0, 2 and 4.
 */
const skinOf = (look: number) => cycle(['#F6C9A3', '#D99B6C', '#EDB58A', '#B67A52', '#F9D5B8'], look * 2 + 1);

/** A child, 100 high; each `look` has its own skin and hair. */
export function child(look: number, shirt: string, pose: Pose = 'wave') {
  const { arms, legs, feet } = poses[pose];
  const skin = skinOf(look);
  // Odd looks wear a dress with bare legs and a heart; even ones wear dark trousers and a star.
  const dress = look % 2 === 1;
  // Legs and arms come before the shirt, which hides where they join. The head takes the shirt's
  // colour for its scarf, which only one of the six styles shows.
  return join(
    line(legs, dress ? skin : night, 9),
    oval(feet[0], feet[1], 7, 4.5, ink),
    oval(feet[2], feet[3], 7, 4.5, ink),
    line(arms, skin, 8),
    shape(dress ? 'M-9-55H9L17-24H-17Z' : 'M-10-55H10L11-28H-11Z', shirt, 7),
    fade(0.75, dress ? heart(0, -41, 4.5, white) : star(0, -41, 4.5, white)),
    at(0, -76, 1, head(look, skin, shirt)),
  );
}

/**
 * The robe reaches down to the shoes, so no legs are drawn. The scarf comes before the face, which
 * leaves a rim of it all round.
 */
export const mother = (robe: string, scarf: string) =>
  join(
    line('M-15-100L-33-62M15-100L33-62', robe, 12),
    pair(circle(35, -57, 5.5, '#EDB58A'), oval(9, -3, 8, 4, ink)),
    shape('M-14-106H14L25-9H-25Z', robe, 8),
    shape('M-22-130C-22-160 22-160 22-130C22-116 20-100 0-92C-20-100-22-116-22-130Z', scarf),
    at(0, -128, 0.8, oval(0, 0, 18, 20, '#EDB58A'), face()),
  );

/**
 * One arm hangs and the other is raised to wave. The beard lies over the head but under the face.
 */
export const father = (shirt: string) =>
  join(
    line('M-9-60V-7M9-60V-7', night, 14),
    pair(oval(11, -3, 9, 4.5, ink)),
    line('M-18-106L-35-62M18-106Q40-110 45-134', '#D99B6C', 10),
    shape('M-16-112H16V-60H-16Z', shirt, 9),
    at(
      0,
      -135,
      0.98,
      circle(0, 0, 19, '#D99B6C'),
      shape('M-19 0C-22 29 22 29 19 0Q16 15 0 16Q-16 15-19 0Z', '#2E2430'),
      face(),
    ),
    at(0, -135, 1, shape('M-20 0C-23-28 23-28 20 0Q17-10 9-12Q-6-9-16-10Z', '#2E2430')),
  );

/**
 * The bar's lower edge at 12 lies below both circles, which gives the cloud a flat base.
 */
export const cloud = (fill = white) =>
  join(box(-44, -12, 92, 24, fill, 12), circle(-13, -12, 19, fill), circle(14, -10, 15, fill));

/**
 * The two halos overlap, so the inner one looks denser: 0.2 and 0.3 together cover 0.44.
 */
export const sun = (fill = yellow) =>
  join(fade(0.2, circle(0, 0, 58, fill)), fade(0.3, circle(0, 0, 44, fill)), circle(0, 0, 31, fill));

/**
 * Three leaves, turned by -52, -10 and 32 degrees, are repeated on the other side. Their centre is
 * the top of the leaning trunk, at 13, -122, so the two must move together.
 */
export const palm = (leaves = leaf, trunk = brown) =>
  join(
    shape('M-7 0Q-6-70 10-122L17-120Q5-66 8 0Z', trunk),
    at(
      13,
      -122,
      1,
      pair(times(3, (index) => turn(index * 42 - 52, shape('M0 0Q32-30 64 8Q32-4 0 0Z', leaves, 4)))),
      pair(circle(5, 6, 5.5, trunk)),
    ),
  );

/**
 * The crown comes after the trunk and hides its upper end, and the pale highlight comes last.
 */
export const tree = (crown = leaf) =>
  join(
    box(-6, -60, 12, 60, brown, 4),
    circle(0, -98, 36, crown),
    pair(circle(25, -70, 27, crown)),
    fade(0.18, circle(-12, -106, 15, white)),
  );

/**
 * Unlike the tree it reaches about 21 below its origin, so place it where something covers its
 * lower part or the picture ends.
 */
export const bush = (fill = leaf) => join(circle(0, -8, 26, fill), pair(circle(28, 2, 19, fill)));

/**
 * Five petals at steps of 72 degrees close the circle, and the yellow middle covers their inner
 * ends.
 */
export const flower = (fill: string) =>
  join(
    line('M0 0V-18', leaf, 2.5),
    at(
      0,
      -22,
      1,
      times(5, (index) => turn(index * 72, circle(0, -5, 4, fill))),
      circle(0, 0, 3, yellow),
    ),
  );

/** Its knot is at the origin. */
export const balloon = (fill: string, string = ink) =>
  join(
    fade(0.45, line('M0 0Q-7 18 0 34Q6 48 0 62', string, 1.3)),
    shape('M0 0C-30-14-28-54 0-54C28-54 30-14 0 0L4 5H-4Z', fill),
    fade(0.5, line('M-13-35Q-12-43-5-45', white, 3.5)),
  );

/**
 * Three shapes of shrinking width share the same top and neck, so the cream one stays visible as a
 * stripe on either side of the middle.
 */
export const hotAirBalloon = (fill: string) =>
  join(
    line('M-10-22L-6-8M10-22L6-8', brown, 1.5),
    box(-8, -10, 16, 12, brown, 3),
    shape('M-11-22C-56-60-34-98 0-98C34-98 56-60 11-22Z', fill),
    shape('M-6-22C-30-60-18-98 0-98C18-98 30-60 6-22Z', cream),
    shape('M-2-22C-11-60-7-98 0-98C7-98 11-60 2-22Z', fill),
  );

/**
 * The lid juts out 5 on either side. The dark strip under it is its shadow, of which the lower 5
 * show, and the upright ribbon comes last to cross both box and lid.
 */
export const gift = (paper: string, ribbon = yellow) =>
  join(
    pair(line('M0-58C10-82 34-70 22-60Q12-56 0-58', ribbon, 6)),
    box(-28, -44, 56, 44, paper, 5),
    fade(0.14, box(-28, -44, 56, 8, night)),
    box(-33, -57, 66, 16, paper, 5),
    box(-6, -57, 12, 57, ribbon),
  );

/**
 * The origin is its middle, so a ball on the ground belongs 20 above it. Each coloured part curves
 * inwards to 8 from the middle, leaving a white band between them.
 */
export const beachBall = (fill: string) =>
  join(
    circle(0, 0, 20, white),
    shape('M0-20A20 20 0 0 0 0 20Q-16 0 0-20Z', fill),
    shape('M0-20A20 20 0 0 1 0 20Q16 0 0-20Z', yellow),
  );

/**
 * Three nested domes give the stripes, and they cover the top of the pole.
 */
export const parasol = (fill: string) =>
  join(
    line('M0 0V-130', white, 5),
    shape('M-82-96C-70-156 70-156 82-96Z', fill, 3),
    shape('M-50-95C-42-157 42-157 50-95Z', white),
    shape('M-18-95C-15-157 15-157 18-95Z', fill),
  );

/** Towers, a dome and a sail on a ground line 600 long. */
export const skyline = (fill: string, windows: string) =>
  join(
    times(13, (index) => {
      // Thirteen towers share seven heights, so the pattern starts again at the eighth.
      const height = cycle([62, 104, 76, 128, 58, 92, 48], index);
      // Towers are 38 wide and 47 apart: the first starts at -6 and the last ends at 596.
      const x = index * 47 - 6;
      // The number of window rows follows the height: 62 gives two and 128 gives five, 20 apart
      // from the top down. The tower goes 2 below the ground line.
      return (
        box(x, -height, 38, height + 2, fill, 5) +
        times(Math.floor(height / 24), (row) => box(x + 9, row * 20 + 13 - height, 20, 5, windows, 2.5))
      );
    }),
    shape('M282 0V-110H289V-165H295V-205L300-252L305-205V-165H311V-110H318V0Z', fill, 3),
    shape('M418 0V-176Q484-120 470 0Z', fill, 3),
    line('M428-130H444M428-106H453M428-82H458', windows, 5),
    shape('M166 0V-50C160-84 190-92 198-104C206-92 236-84 230-50V0Z', fill),
  );

/**
 * `as const` keeps this a tuple, which satisfies the demand of `confetti` for at least one colour.
 */
export const festive = [red, yellow, teal, purple, orange, blue] as const;

/**
 * Positions depend only on the index and the size, so the same call spreads its points alike: the
 * first lies at 0.3 of the width and 0.2 of the height, the second at about 0.05 and 0.77.
 */
export const confetti = (w: number, h: number, count: number, colours: readonly [string, ...string[]] = festive) =>
  times(count, (index) => {
    const colour = cycle(colours, index);
    // Shape and colour advance together, but five shapes against six colours meet in 30
    // combinations before one returns. With a single colour only the shapes vary.
    const bit = cycle(
      [
        sparkle(0, 0, 7, colour),
        circle(0, 0, 3, colour),
        star(0, 0, 5, colour),
        line('M-4 0H4', colour, 3.5),
        ring(0, 0, 3.5, colour, 2),
      ],
      index,
    );
    // Steps of these two ratios spread points evenly without forming rows.
    return at(
      ((index * 0.7549 + 0.3) % 1) * w,
      ((index * 0.5698 + 0.2) % 1) * h,
      0.7 + noise(index) * 0.6,
      turn(noise(index + 99) * 90, bit),
    );
  });
