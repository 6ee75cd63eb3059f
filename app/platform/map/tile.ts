// A made-up neighbourhood that goes on at each of its edges.
export const TILE_SIDE = 360;

/**
 * Draws the same path twice, first 2 units wider in the edge colour, so a road 7 wide lies on a
 * band of 9 and shows 1 unit of edge on each side. Lines that cross within one path share both
 * strokes, which leaves their junction open.
 */
const road = (path: string, width: number, color: string, edge: string) =>
  `<path d="${path}" stroke="${edge}" stroke-width="${width + 2}"/><path d="${path}" stroke="${color}" stroke-width="${width}"/>`;

/**
 * Each is x, y, width and height. The one at y 336 is 40 high and ends at 376, 16 below the tile,
 * so its twin at -24 (336 - 360) shows those 16 at the top.
 */
const houses = [
  [40, 192, 26, 14],
  [76, 192, 30, 14],
  [40, 225, 66, 14],
  [136, 194, 34, 42],
  [192, 194, 38, 16],
  [192, 220, 38, 16],
  [256, 194, 40, 40],
  [310, 194, 36, 18],
  [256, 264, 90, 12],
  [256, 296, 34, 14],
  [302, 296, 44, 14],
  [44, 268, 28, 40],
  [84, 268, 22, 40],
  [44, 334, 60, 16],
  [262, 336, 30, 40],
  [44, 4, 60, 14],
  [262, -24, 30, 40],
  [310, 4, 36, 20],
  [44, 134, 58, 32],
  [258, 134, 30, 34],
  [304, 112, 40, 54],
  [140, 154, 84, 14],
];

/**
 * Centres of circles of radius 6. Nearer than 6 to an edge, one would be cut off unless it had a
 * twin 360 away.
 */
const trees = [
  [142, 276],
  [160, 270],
  [220, 284],
  [208, 298],
  [146, 336],
  [214, 342],
  [226, 20],
  [142, 28],
  [156, 40],
];

/**
 * Later shapes cover earlier ones, so roads cross the river as bridges. What leaves at one edge
 * must enter at the opposite one: the river is at y 64 on both sides.
 */
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE_SIDE}" height="${TILE_SIDE}" fill="none">
<path fill="#f3f0e9" d="M0 0h360v360H0z"/>
<g fill="#e6e1d6">${houses.map(([x, y, width, height]) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="2"/>`).join('')}</g>
<path fill="#cbe6b8" d="M120 250h120v110H120zM120 0h120v110H120z"/>
<path stroke="#f3f0e9" stroke-width="3" d="M120 300C160 300 170 330 180 360M180 0C186 24 210 40 240 40M180 360C186 330 210 310 240 310"/>
<ellipse cx="184" cy="286" rx="20" ry="11" fill="#a5dbe8"/>
<g fill="#a3cf8b">${trees.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="6"/>`).join('')}</g>
<path stroke="#a5dbe8" stroke-width="38" d="M0 64C70 64 100 116 180 108S290 64 360 64"/>
${road('M28 0V360M240 0V360M0 180H360M0 320H120M240 320H360M180 180V250M28 215H120M240 285H360M0 285H28', 7, '#fff', '#ddd8cc')}
${road('M120 0V360M0 250H360', 12, '#ffe9ad', '#e9d08c')}
</svg>`;

/**
 * The encoding is needed: a bare `#` of a colour would start the URL's fragment, and a double
 * quote would end the CSS string.
 */
export const tile = `url("data:image/svg+xml,${encodeURIComponent(svg)}")`;
