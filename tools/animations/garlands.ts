/*
 * Builds the wide films that decorate the home in a season, all on one strip of 500 by 72. Each
 * film is a list of layers from back to front: local drawings and shared figures become art text,
 * and helpers such as the bobbing and twinkling ones add the keys by frame. Every export is
 * written out as a film under its own name, so drawings and helpers stay private. The frame count
 * given to the strip must agree with the one its moving layers use.
 */
import { balloon, cloud, hotAirBalloon } from '../../server/pictures/figures';
import {
  at,
  box,
  brown,
  circle,
  cycle,
  deep,
  dune,
  join,
  leaf,
  line,
  orange,
  purple,
  red,
  shape,
  star,
  teal,
  times,
  turn,
  white,
  yellow,
  type Choices,
} from '../../server/pictures/shapes';
import type { Film, Layer } from './document';
import { crescent, hanging, lanternBody, swinging, turningSun, twinkling } from './ornaments';

/** The room that a season has on the home: a strip across it, above the search field. */
const strip = (frames: number, ...layers: Layer[]): Film => ({ w: 500, h: 72, rate: 30, frames, layers });

/**
 * Starts and ends at the same height and tilt, so it repeats without a jump. A negative `by`
 * reverses the motion: with -3 the layer starts 3 below `y`, tilted by 6 degrees, while its
 * neighbour with 3 starts above.
 */
const bobbing = (art: string, x: number, y: number, by: number, frames: number): Layer => ({
  art,
  position: { 0: [x, y - by], [frames / 2]: [x, y + by], [frames]: [x, y - by] },
  rotation: { 0: -by * 2, [frames / 2]: by * 2, [frames]: -by * 2 },
});

/**
 * The two places of each ornament add up to 500, which mirrors them about the middle of the strip.
 */
const decorations = [
  { places: [43, 457], degrees: 6, art: hanging(34, star(0, 4, 10, yellow)) },
  { places: [108, 392], degrees: 7, art: hanging(16, lanternBody(teal)) },
  { places: [177, 323], degrees: 10, art: hanging(14, at(0, 14, 0.38, crescent(yellow))) },
];

/**
 * Ornaments right of the middle get the opposite angle, so the two halves swing as mirror images.
 */
export const ramadanm = strip(
  60,
  ...decorations.flatMap(({ places, degrees, art }) =>
    places.map((x) => swinging(art, x, x < 250 ? degrees : -degrees)),
  ),
  { art: hanging(10, at(0, 0, 1.2, lanternBody(red))), position: [250, 0], rotation: { 0: 0, 15: -6, 45: 6, 59: 0 } },
  ...[74, 213, 426].map((x) => twinkling(x, 54, 30, 70)),
  ...[143, 287, 357].map((x) => twinkling(x, 54, 70, 30)),
);

/** Shown for Eid and for the Saudi national day, so green leads. */
const party: Choices<string> = [leaf, yellow, teal, red];

/**
 * One swag of 125, a quarter of the strip. The colours start one further along in each swag.
 */
const pennants = (swag: number) =>
  join(
    line('M0 0Q62.5 36 125 0', dune, 1.5),
    times(5, (index) => {
      // The cord is a quadratic curve with its control point at height 36, so at a share t of its
      // width it hangs 72 * t * (1 - t) deep. The first pennant has t = 1/6 and sits 10 down; the
      // middle one sits 18 down and is not turned. Change the cord and this formula together.
      const along = (index + 1) / 6;
      const pennant = shape('M-7 1H7L0 17Z', cycle(party, index + swag), 2);
      return at(along * 125, 72 * along * (1 - along), 1, turn((0.5 - along) * 56, pennant));
    }),
  );

/**
 * The balloons hang where two swags meet. The sparkles need the 120 as well: with their default of
 * 60 they would stand still for the second half.
 */
export const ballons = strip(
  120,
  { art: times(4, (swag) => at(swag * 125, 0, 1, pennants(swag))) },
  ...[125, 250, 375].map((x, index) =>
    bobbing(
      join(line('M0 0Q-4 6 0 13', dune, 1.2), at(0, 0, 0.62, balloon(cycle([red, leaf, yellow], index), 'none'))),
      x,
      54,
      index % 2 ? -3 : 3,
      120,
    ),
  ),
  ...[40, 205, 420].map((x) => twinkling(x, 56, 30, 80, 120)),
  ...[85, 295, 462].map((x) => twinkling(x, 56, 80, 30, 120)),
);

export const summerBallons = strip(
  120,
  turningSun(250, 38, 1.15, 120),
  ...[112, 222, 388].map((x, index): Layer => ({
    art: at(0, 0, 0.48, cloud('#CDEBF9')),
    position: {
      0: [x - 8, 40 + (index % 2) * 16],
      60: [x + 8, 40 + (index % 2) * 16],
      120: [x - 8, 40 + (index % 2) * 16],
    },
  })),
  ...[46, 168, 326, 454].map((x, index) =>
    bobbing(at(0, 27, 0.56, hotAirBalloon(cycle([red, teal, purple, orange], index))), x, 39, index % 2 ? -3 : 3, 120),
  ),
);

const flake = line('M0-7V7M-6-3.5L6 3.5M6-3.5L-6 3.5', '#7CCBF2', 1.8);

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

/**
 * Its foot lies at the origin, and the bank of snow, a later layer, covers it.
 */
const fir = join(
  box(-2, -6, 4, 6, brown),
  shape('M0-38L10-22H5L14-7H-14L-5-22H-10Z', leaf, 2),
  star(0, -40, 4, yellow),
);

/** It falls by the strip's height while the one above takes its place, so the loop has no seam. */
const snowfall = (from: number): Layer => ({
  art: times(14, (index) => at(18 + index * 36, 8 + ((index * 0.618) % 1) * 56, 0.6 + (index % 3) * 0.22, flake)),
  position: { 0: [0, from], 240: [0, from + 72] },
  steady: true,
});

/**
 * At 0.32 the sleigh reaches some 50 to either side of its origin, so at -60 and at 560 it is out
 * of sight and its return to the start goes unseen.
 */
export const snow = strip(
  240,
  snowfall(-72),
  snowfall(0),
  { art: join(...[34, 62, 250, 440, 470].map((x, index) => at(x, 65, index % 2 ? 0.8 : 1.1, fir))) },
  { art: shape('M0 64Q60 56 125 64T250 63T375 63T500 62V72H0Z', '#E3F4FC') },
  { art: at(0, 0, 0.32, sleigh), position: { 0: [-60, 42], 120: [250, 28], 240: [560, 36] }, steady: true },
);
