// The pencil case of every drawing, the app's own pictures included. Each function returns SVG text.

export const teal = '#4BBFBA';
export const deep = '#1D9590';
export const ink = '#1E4C4A';
export const mint = '#C9ECEA';
export const red = '#F5484E';
export const coral = '#FF8A7A';
export const blush = '#FDDADA';
export const yellow = '#FEC143';
export const orange = '#FB9335';
export const cream = '#FFF4DC';
export const sand = '#F6DCA9';
export const dune = '#E2BA78';
export const blue = '#438DFE';
export const sky = '#A8DDF5';
export const green = '#7CCB74';
export const leaf = '#3E9F66';
export const purple = '#8B6FD6';
export const pink = '#F78FB3';
export const brown = '#9A6544';
export const night = '#263C6B';
export const white = '#FFFFFF';

/**
 * Two decimals keep the SVG text short. Scales pass through here too, which is why sceneCovering
 * rounds up beforehand: for a width of 680 it needs 1.1333, and plain rounding to 1.13 would cover
 * only 678.
 */
const short = (value: number) => Math.round(value * 100) / 100;

export const join = (...parts: string[]) => parts.join('');

/**
 * A count of 0 gives an empty string, which join accepts like any other part.
 */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * A list with at least one entry, so cycle never divides by a length of 0 and its fallback always
 * exists.
 */
export type Choices<T> = readonly [T, ...T[]];

/** The entry at `index`, going round the list. */
export const cycle = <T>(list: Choices<T>, index: number): T => list[Math.abs(index) % list.length] ?? list[0];

/** A repeatable number from 0 up to 1 for each whole number. */
export function noise(index: number) {
  // Without the added offset, index 0 would stay 0 through all the steps. Math.imul keeps the low
  // 32 bits exact, which an ordinary product of this size would lose.
  const once = Math.imul(index + 0x9e37, 0x85ebca6b);
  const twice = Math.imul(once ^ (once >>> 15), 0xc2b2ae35);
  // The >>> 0 makes the signed result unsigned, so the division gives at least 0 and stays below
  // 1.
  return ((twice ^ (twice >>> 13)) >>> 0) / 2 ** 32;
}

export const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(r)}" fill="${fill}"/>`;

/**
 * The stroke straddles `r`: a radius of 100 with width 7 covers 96.5 to 103.5.
 */
export const ring = (x: number, y: number, r: number, colour: string, width: number) =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(r)}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const box = (x: number, y: number, w: number, h: number, fill: string, radius = 0) =>
  `<rect x="${short(x)}" y="${short(y)}" width="${short(w)}" height="${short(h)}" rx="${radius}" fill="${fill}"/>`;

/** A filled outline; `soft` rounds its corners. */
export const shape = (d: string, fill: string, soft = 0) =>
  `<path d="${d}" fill="${fill}"${soft ? ` stroke="${fill}" stroke-width="${soft}" stroke-linejoin="round"` : ''}/>`;

/**
 * The round caps reach half the width beyond both ends.
 */
export const line = (d: string, colour: string, width: number, dashes?: string) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${dashes ? ` stroke-dasharray="${dashes}"` : ''}/>`;

/**
 * The parts are scaled first and then moved, so `x` and `y` are in the outer units: at (60, 285)
 * with scale 2, the point (10, -20) lands on (80, 245).
 */
export const at = (x: number, y: number, scale: number, ...parts: string[]) =>
  `<g transform="translate(${short(x)} ${short(y)}) scale(${short(scale)})">${join(...parts)}</g>`;

/**
 * Turns clockwise about the origin of the parts; wrap it in at to turn about another place.
 */
export const turn = (degrees: number, ...parts: string[]) =>
  `<g transform="rotate(${short(degrees)})">${join(...parts)}</g>`;

/**
 * Flips about x 0, not about the middle of the parts, so a drawing on the right ends up on the
 * left until at moves it back.
 */
export const mirror = (...parts: string[]) => `<g transform="scale(-1 1)">${join(...parts)}</g>`;

/** The parts and their mirror image. */
export const pair = (...parts: string[]) => join(...parts, mirror(...parts));

/**
 * The opacity applies to the group as a whole, so overlapping parts don't show through each other.
 */
export const fade = (opacity: number, ...parts: string[]) => `<g opacity="${short(opacity)}">${join(...parts)}</g>`;

/**
 * The id has to be unique in the finished document, since the clip is looked up by it.
 */
export const clip = (id: string, outline: string, ...parts: string[]) =>
  `<clipPath id="${id}">${outline}</clipPath><g clip-path="url(#${id})">${join(...parts)}</g>`;

/**
 * Walks round `points * 2` corners, starting straight up and alternating between the full radius
 * and `depth` of it. With r 13 and the defaults that is ten corners, 36 degrees apart, at 13 and
 * 6.76.
 */
export function star(x: number, y: number, r: number, fill: string, points = 5, depth = 0.52) {
  const corner = (index: number) => {
    const reach = index % 2 ? r * depth : r;
    const angle = (index * Math.PI) / points;
    return `${index ? 'L' : 'M'}${short(x + reach * Math.sin(angle))} ${short(y - reach * Math.cos(angle))}`;
  };
  return shape(`${times(points * 2, corner)}Z`, fill, short(r / 4));
}

/**
 * The outline is drawn for a radius of 10, hence the r / 10.
 */
export const sparkle = (x: number, y: number, r: number, fill: string) =>
  at(x, y, r / 10, shape('M0-10Q1.5-1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5-10 0Q-1.5-1.5 0-10Z', fill));

export const heart = (x: number, y: number, r: number, fill: string) =>
  at(x, y, r / 10, shape('M0-4C-3-11-10-8-10-2C-10 3-3 7 0 10C3 7 10 3 10-2C10-8 3-11 0-4Z', fill, 1));

/** Everything below a wavy line at `y`. */
export const water = (y: number, fill: string, length = 60, height = 9, width = 600) =>
  shape(
    `M${-length} ${y}q${length / 2} ${-height} ${length} 0${times(Math.ceil(width / length) + 1, () => `t${length} 0`)}V1200H${-length}Z`,
    fill,
  );

/**
 * The viewport also cuts off what reaches past the edges, such as water, which is filled down to
 * 1200.
 */
export const svg = (w: number, h: number, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">${join(...parts)}</svg>`;
