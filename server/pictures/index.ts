import * as animals from './animals';
import * as indoor from './indoor';
import * as outdoor from './outdoor';
import { at, mirror, svg } from './shapes';
import { stageFor } from './stage';
import * as workshops from './workshops';

const drawings = { ...outdoor, ...animals, ...workshops, ...indoor };

export type Scene = keyof typeof drawings;

export const scenes = Object.keys(drawings) as readonly Scene[];

/** A 3:2 illustration as SVG text; the same scene and seed always give the same picture. */
export function sceneSvg(scene: Scene, seed: number): string {
  const whole = Math.abs(Math.trunc(seed));
  const drawing = drawings[scene](stageFor(whole));
  return svg(600, 400, whole % 2 ? at(600, 0, 1, mirror(drawing)) : drawing);
}

/** A scene that covers `w` × `h` and may reach beyond; more of its sky is lost than of its ground. */
export function sceneCovering(scene: Scene, seed: number, w: number, h: number) {
  const scale = Math.ceil(Math.max(w / 600, h / 400) * 100) / 100;
  return at(w / 2 - 300 * scale, (h - 400 * scale) * 0.62, scale, sceneSvg(scene, seed));
}
