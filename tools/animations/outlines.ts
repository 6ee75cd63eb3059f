/*
 * Converts SVG text into the nested shape records of a Lottie document. The drawing is rendered
 * first, and its group and path tags are then read in order with regular expressions, while a
 * stack keeps the matrix and opacity of the groups still open. Transforms are worked into the
 * points themselves, so each resulting group has a neutral transform and keeps only its opacity.
 */
import { svg } from '../../server/pictures/shapes';
import { renderer } from '../pictures/drawing';

type Point = [number, number];
type Matrix = [number, number, number, number, number, number];

export const still = <T>(value: T) => ({ a: 0, k: value });

const round = (value: number, places = 1) => Number(value.toFixed(places));
const numbers = (text: string) => (text.match(/-?[\d.]+(?:e-?\d+)?/g) ?? []).map(Number);
const attribute = (tag: string, name: string) => new RegExp(` ${name}="([^"]*)"`).exec(tag)?.[1];
const apply = ([a, b, c, d, e, f]: Matrix, [x, y]: Point): Point => [a * x + c * y + e, b * x + d * y + f];
const offset = (from: Point, to: Point): Point => [round(to[0] - from[0]), round(to[1] - from[1])];

/**
 * Puts the tag's own matrix inside the outer one; without a transform the outer one comes back.
 * The two axes are directions and must not be shifted, hence the matrix without its offset. With
 * an outer scale of 2 and shift of 10, an inner shift of 5 ends at 20.
 */
function transformed(outer: Matrix, tag: string): Matrix {
  const [a = 1, b = 0, c = 0, d = 1, e = 0, f = 0] = numbers(attribute(tag, 'transform') ?? '');
  const linear: Matrix = [outer[0], outer[1], outer[2], outer[3], 0, 0];
  return [...apply(linear, [a, b]), ...apply(linear, [c, d]), ...apply(outer, [e, f])];
}

/** Lottie holds a curve as corners, each with the handles that lead in and out of it. */
function curve(path: string, matrix: Matrix) {
  // Corners, handles in and handles out; the three lists must end up equally long.
  const [v, i, o]: [Point[], Point[], Point[]] = [[], [], []];
  let last: Point = [0, 0];
  // Understands only capital M, L, Q, C and Z, with one segment to a command.
  for (const [, command, list = ''] of path.matchAll(/([MLQC])([^MLQCZ]*)/g)) {
    const values = numbers(list);
    const point = (index: number) => apply(matrix, [values[index * 2] ?? 0, values[index * 2 + 1] ?? 0]);
    const end = point(values.length / 2 - 1);
    // A quadratic curve becomes a cubic one with handles two thirds of the way to its control
    // point. From 0,0 to 30,0 with control 15,30 they lie at 10,20 and 20,20, stored as 10,20 and
    // -10,20 from their corners.
    const towardsHandle = ([x, y]: Point): Point => [x + ((point(0)[0] - x) * 2) / 3, y + ((point(0)[1] - y) * 2) / 3];
    const [leaving, arriving] =
      command === 'C'
        ? [point(0), point(1)]
        : command === 'Q'
          ? [towardsHandle(last), towardsHandle(end)]
          : [last, end];
    // The handle out belongs to the corner before, which a move does not have. The last corner
    // gets its empty one on return.
    if (command !== 'M') o.push(offset(last, leaving));
    i.push(offset(end, arriving));
    v.push(offset([0, 0], end));
    last = end;
  }
  return { ty: 'sh', ks: still({ c: path.includes('Z'), v, i, o: [...o, [0, 0]] }) };
}

/**
 * Needs six digits after the sign: #FF8000 gives 1, 0.502, 0 and an alpha of 1.
 */
const colour = (hex: string) =>
  still([...[1, 3, 5].map((start) => round(parseInt(hex.slice(start, start + 2), 16) / 255, 3)), 1]);

function group(tag: string, matrix: Matrix, opacity: number) {
  const [fill = 'none', stroke = 'none'] = [attribute(tag, 'fill'), attribute(tag, 'stroke')];
  // Points are already transformed, so the line has to be scaled too: a width of 2 under a scale
  // of 0.5 becomes 1.
  const width = round(Number(attribute(tag, 'stroke-width') ?? 1) * Math.hypot(matrix[0], matrix[1]));
  return {
    ty: 'gr',
    it: [
      ...(attribute(tag, 'd') ?? '').split(/(?=M)/).map((path) => curve(path, matrix)),
      ...(stroke === 'none' ? [] : [{ ty: 'st', c: colour(stroke), o: still(100), w: still(width), lc: 2, lj: 2 }]),
      ...(fill === 'none' ? [] : [{ ty: 'fl', c: colour(fill), o: still(100) }]),
      {
        ty: 'tr',
        p: still([0, 0]),
        a: still([0, 0]),
        s: still([100, 100]),
        r: still(0),
        o: still(Math.round(opacity * 100)),
      },
    ],
  };
}

/** Turns a drawing of plain fills and lines into Lottie shapes. The renderer first reduces it to groups and paths. */
export function outlines(art: string) {
  const top = { matrix: [1, 0, 0, 1, 0, 0] as Matrix, opacity: 1 };
  const open: (typeof top)[] = [];
  const shapes = [];
  for (const [tag] of renderer(svg(100, 100, art))
    .toString()
    .matchAll(/<\/g>|<(?:g|path)\b[^>]*>/g)) {
    const outer = open.at(-1) ?? top;
    const matrix = transformed(outer.matrix, tag);
    // A closing tag has no transform, so the matrix just worked out for it goes unused.
    if (tag === '</g>') open.pop();
    else if (tag.startsWith('<g'))
      open.push({ matrix, opacity: outer.opacity * Number(attribute(tag, 'opacity') ?? 1) });
    else shapes.push(group(tag, matrix, outer.opacity));
  }
  // Lottie lists the topmost first.
  return shapes.reverse();
}
