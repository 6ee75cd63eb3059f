/*
 * Draws adverts as SVG from a scene, a subject, an offer and, in some layouts, a button. A table
 * of named layouts fixes the sizes and hands the advert to one of three compositions. Each lays
 * the scene down, covers part of it with a yellow shape and a coloured one set 7 back, which
 * leaves a thin yellow rim, and puts the words on top.
 */
import { confetti } from './figures';
import { at, box, cycle, fade, join, mirror, night, red, shape, svg, white, yellow } from './shapes';
import { sceneCovering, type Scene } from '.';
import { words } from './words';

export type Advert = {
  scene: Scene;
  seed: number;
  subject: string;
  offer: string;
  action: string;
  rightToLeft: boolean;
};

const groundOf = ({ seed }: Advert) => cycle(['#17756F', '#5B43A8', night], seed);

const button = ({ action }: Advert) => join(box(-66, -18, 132, 36, red, 18), words(action, 20, 108, white));

/** The words on a panel at the start of the line, the scene beside it. */
function sideBySide(advert: Advert, w: number, h: number, panel: number, margin: number) {
  const { scene, seed, subject, offer, rightToLeft } = advert;
  // The control point lies 40 beyond the corners and the curve bulges by half of that: a reach of
  // 256 runs from 244 at the corners to 264 in the middle.
  const edge = (reach: number, fill: string) =>
    shape(`M0 0H${reach - 12}Q${reach + 28} ${h / 2} ${reach - 12} ${h}H0Z`, fill);
  const ground = join(
    edge(panel + 7, yellow),
    edge(panel, groundOf(advert)),
    fade(0.12, confetti(panel - 20, h, 14, [white])),
  );
  // Words fill the space from the margin to 16 short of the panel's reach: for the banner 18 to
  // 240, so the middle is 129 and the room 222.
  const middle = (panel + margin - 16) / 2;
  const room = panel - margin - 16;
  // The scene starts where the panel's corners end, so no gap shows. From right to left the ground
  // is mirrored, but the words are only moved, or they would read backwards.
  return svg(
    w,
    h,
    at(rightToLeft ? 0 : panel - 12, 0, 1, sceneCovering(scene, seed, w - panel + 12, h)),
    rightToLeft ? at(w, 0, 1, mirror(ground)) : ground,
    at(
      rightToLeft ? w - middle : middle,
      h / 2,
      1,
      at(0, -56, 1, words(subject, 24, room, white)),
      at(0, -6, 1, words(offer, 54, room, yellow)),
      at(0, 54, 1, button(advert)),
    ),
  );
}

/** For the whole screen. Short phones cut off its top and bottom, which hold nothing. */
function poster(advert: Advert) {
  const { scene, seed, subject, offer } = advert;
  const curtain = (reach: number, fill: string) => shape(`M0 0H375V${reach}Q187 ${reach + 44} 0 ${reach}Z`, fill);
  const floor = (top: number, fill: string) => shape(`M0 812H375V${top}Q187 ${top + 44} 0 ${top}Z`, fill);
  // The scene ends at 626, just below the floor's edge, which dips from 603 at the sides to 625 in
  // the middle.
  return svg(
    375,
    812,
    at(0, 286, 1, sceneCovering(scene, seed, 375, 340)),
    curtain(293, yellow),
    curtain(286, groundOf(advert)),
    floor(596, yellow),
    floor(603, groundOf(advert)),
    fade(0.16, confetti(375, 270, 22, [white]), at(0, 640, 1, confetti(375, 170, 12, [white]))),
    at(187, 160, 1, words(subject, 30, 310, white)),
    at(187, 230, 1, words(offer, 80, 310, yellow)),
    at(187, 684, 1.5, button(advert)),
  );
}

/** The words under the scene; `lines` are their middles. */
function captioned(advert: Advert, h: number, top: number, lines: [subject: number, offer: number], room: number) {
  const { scene, seed, subject, offer } = advert;
  // The edge dips by 15, so the ground's falls to top + 22, still within the scene, which ends at
  // top + 30.
  const floor = (from: number, fill: string) => shape(`M0 ${h}H400V${from}Q200 ${from + 30} 0 ${from}Z`, fill);
  return svg(
    400,
    h,
    sceneCovering(scene, seed, 400, top + 30),
    floor(top, yellow),
    floor(top + 7, groundOf(advert)),
    fade(0.12, at(0, top + 30, 1, confetti(400, h - top - 30, 12, [white]))),
    at(200, lines[0], 1, words(subject, 28, room, white)),
    at(200, lines[1], 1, words(offer, 60, room, yellow)),
  );
}

const layouts = {
  banner: (advert: Advert) => sideBySide(advert, 600, 240, 256, 18),
  block: (advert: Advert) => sideBySide(advert, 440, 240, 220, 30),
  strip: (advert: Advert) => sideBySide(advert, 690, 192, 370, 70),
  /** Shown square, a little upright or a little wide, so the words keep away from every edge. */
  tile: (advert: Advert) => captioned(advert, 400, 220, [276, 326], 290),
  package: (advert: Advert) => captioned(advert, 320, 172, [222, 275], 360),
  poster,
};

export type AdvertShape = keyof typeof layouts;

/**
 * Taken from the table, so a new layout joins this list and the type by itself.
 */
export const advertShapes = Object.keys(layouts) as readonly AdvertShape[];

export const advertSvg = (form: AdvertShape, advert: Advert) => layouts[form](advert);
