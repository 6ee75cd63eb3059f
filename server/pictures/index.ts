export const scenes = [
  'waterpark',
  'beach',
  'desert',
  'zoo',
  'aquarium',
  'museum',
  'science',
  'art',
  'cooking',
  'sport',
  'playground',
  'themepark',
  'snow',
  'cinema',
  'music',
  'restaurant',
  'farm',
  'city',
  'shop',
] as const;

export type Scene = (typeof scenes)[number];

/** A 3:2 illustration as SVG text; the same scene and seed always give the same picture. */
export function sceneSvg(scene: Scene, seed: number): string {
  const hue = (scenes.indexOf(scene) * 47 + seed * 13) % 360;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400" viewBox="0 0 600 400"><rect width="600" height="400" fill="hsl(${hue},60%,75%)"/></svg>`;
}
