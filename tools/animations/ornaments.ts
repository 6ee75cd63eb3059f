/*
 * Supplies the ornaments that the seasonal films share: drawings as SVG text, and layers that set
 * such a drawing in motion. The layers begin and end on the same picture, and their frame count
 * has to match that of the film, 60 by default.
 */
import {
  at,
  circle,
  cream,
  dune,
  join,
  line,
  orange,
  shape,
  sparkle,
  star,
  yellow,
} from '../../server/pictures/shapes';
import { evenly, type Layer } from './document';

export const crescent = (fill: string) => shape('M10-39A40 40 0 1 0 38 14A31 31 0 0 1 10-39Z', fill);

export const lanternBody = (glass: string) =>
  join(
    shape('M0 0L12 13H-12ZM-9 42H9L12 48H-12Z', '#D18000', 2),
    shape('M-12 14H12L16 27L9 41H-9L-16 27Z', glass, 2),
    shape('M-4 17H4L6 27L3 38H-3L-6 27Z', cream),
  );

/** It swings about the top of its string. */
export const hanging = (length: number, ornament: string) =>
  line(`M0 0V${length}`, dune, 1.5) + at(0, length, 1, ornament);

/**
 * The last key is at `frames - 1`, the last frame that a film of this length shows.
 */
export const swinging = (art: string, x: number, degrees: number, frames = 60): Layer => ({
  art,
  position: [x, 0],
  rotation: { 0: degrees, [frames / 2]: -degrees, [frames - 1]: degrees },
});

export const twinkling = (x: number, y: number, from: number, to: number, frames = 60): Layer => ({
  art: sparkle(0, 0, 10, orange),
  position: [x, y],
  scale: { 0: evenly(from), [frames / 2]: evenly(to), [frames]: evenly(from) },
});

/**
 * 45 degrees is an eighth of a turn, in step with the star's 8, so it ends looking as it began.
 */
export const turningSun = (x: number, y: number, scale: number, frames = 60): Layer => ({
  art: at(0, 0, scale, star(0, 0, 22, orange, 8, 0.72), circle(0, 0, 14, yellow)),
  position: [x, y],
  rotation: { 0: 0, [frames]: 45 },
  steady: true,
});
