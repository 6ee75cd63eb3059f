/*
 * Builds the small furnishings that several scenes share, as SVG text. The pieces that never vary
 * are plain strings made once at load, while the lamp is a function because its place and colour
 * differ.
 */
import { flower } from './figures';
import { at, circle, coral, cycle, green, join, leaf, line, oval, pink, shape, times, turn, white } from './shapes';

export const meadow = join(
  shape('M0 250Q140 190 320 250T600 225V400H0Z', '#A9DE94'),
  shape('M0 295Q260 255 600 295V400H0Z', green),
);

/**
 * Colour and row both repeat every three flowers, so white stays at 368, pink at 379 and coral at
 * 390.
 */
export const flowers = times(7, (index) =>
  at(30 + index * 90, 368 + (index % 3) * 11, 0.9, flower(cycle([white, pink, coral], index))),
);

export const lamp = (x: number, fill: string) =>
  at(x, 0, 1, line('M0 0V70', white, 3), circle(0, 98, 10, white), shape('M-30 96C-28 58 28 58 30 96Z', fill, 3));

/**
 * The leaves fan from -48 to 48 degrees about a point just inside the pot, which is painted last
 * to hide their roots.
 */
export const plant = join(
  times(5, (index) => at(0, -34, 1, turn(index * 24 - 48, oval(0, -36, 10, 32, index % 2 ? green : leaf)))),
  shape('M-20-38H20L15 0H-15Z', coral, 5),
);
