/*
 * Turns a seed into the things scenes have in common: colours, a backdrop for outdoors and
 * indoors, and a way to draw the children. stageFor works them out once per picture and hands them
 * over as a Stage, from which a scene takes what it needs. Nothing here is random or remembered,
 * so equal seeds give equal stages.
 */
import { child, cloud, confetti, festive, sun, type Pose } from './figures';
import {
  at,
  blue,
  box,
  circle,
  coral,
  cycle,
  deep,
  fade,
  join,
  line,
  noise,
  orange,
  pair,
  pink,
  purple,
  red,
  shape,
  teal,
  times,
  turn,
  white,
  yellow,
  type Choices,
} from './shapes';

/** What the seed decides. Scenes are 600 × 400 and keep their subject within 100–500 by 70–330, so crops keep it. */
export interface Stage {
  seed: number;
  /** Three colours that go together. */
  a: string;
  b: string;
  c: string;
  /** Sky, sun and clouds. */
  outdoors: string;
  /** Wall and floor, which meet at 290. */
  indoors: string;
  /** The nth child of the picture. */
  kid: (nth: number, pose?: Pose) => string;
}

const skies: Choices<{ top: string; low: string; sun: string }> = [
  { top: '#7CCBF2', low: '#D9F3FB', sun: yellow },
  { top: '#FFB199', low: '#FFEBC2', sun: '#FFF6D6' },
  { top: '#7FDAD3', low: '#F1FBE6', sun: yellow },
  { top: '#A995E8', low: '#FFD3C9', sun: '#FFE9A8' },
  { top: '#FFD675', low: '#FFF6DF', sun: coral },
];

const rooms: Choices<{ wall: string; floor: string }> = [
  { wall: '#BDE9E5', floor: '#F3D19A' },
  { wall: '#FFE2A8', floor: '#7FCFC9' },
  { wall: '#FFD0CB', floor: '#B9A6EA' },
  { wall: '#D6CDF7', floor: '#F7C98F' },
  { wall: '#C1E4FA', floor: '#FFB9A8' },
];

/**
 * The gradient reaches `low` at three quarters of the height, y 300, and stays flat below. Its id
 * is fixed, so a picture should hold one backdrop.
 */
export const backdrop = (top: string, low: string) =>
  `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".75" stop-color="${low}"/></linearGradient>${box(0, 0, 600, 400, 'url(#sky)')}`;

/**
 * Spans 300 to each side of x 0, so callers move it to the middle of the picture.
 */
export const bunting = (y: number) =>
  pair(
    line(`M0 ${y}Q150 ${y + 60} 300 ${y}`, white, 2),
    times(7, (index) => {
      const along = (index + 1) / 8;
      // The point on the string's own curve: halfway along, the flag hangs at x 150 and y + 30,
      // without a tilt.
      return at(
        along * 300,
        y + 120 * along * (1 - along),
        1,
        turn((0.5 - along) * 40, shape('M-11 0H11L0 22Z', cycle(festive, index), 2)),
      );
    }),
  );

export function stageFor(seed: number): Stage {
  const weather = cycle(skies, seed);
  const room = cycle(rooms, seed);
  // Seven sets against five skies, so a pairing of the two returns only after 35 seeds.
  const [a, b, c] = cycle<[string, string, string]>(
    [
      [red, yellow, teal],
      [purple, teal, orange],
      [orange, blue, red],
      [blue, red, yellow],
      [deep, pink, yellow],
      [red, purple, teal],
      [pink, yellow, blue],
    ],
    seed,
  );
  return {
    seed,
    a,
    b,
    c,
    outdoors: join(
      backdrop(weather.top, weather.low),
      at(400 + noise(seed) * 120, 80 + noise(seed + 1) * 30, 1, sun(weather.sun)),
      fade(
        0.85,
        at(60 + noise(seed + 2) * 70, 90, 1, cloud()),
        at(250 + noise(seed + 3) * 110, 52, 0.7, cloud()),
        at(560, 160, 0.8, cloud()),
      ),
    ),
    indoors: join(
      box(0, 0, 600, 400, room.wall),
      fade(0.3, circle(300, 220, 190, white)),
      fade(0.6, confetti(600, 270, 22, [white])),
      box(0, 290, 600, 110, room.floor),
      fade(0.5, box(0, 284, 600, 8, white)),
    ),
    // The first child wears c, the second a and the third b.
    kid: (nth, pose) => child(seed + nth, cycle([c, a, b], nth), pose),
  };
}
