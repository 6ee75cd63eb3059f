/*
 * Draws the promotional pictures: shareDeal is put together by hand from figures and shapes, while
 * the others are ready scenes cut to a size through one helper.
 */
import { sceneCovering, type Scene } from '../../../server/pictures';
import { balloon, child, gift } from '../../../server/pictures/figures';
import {
  at,
  circle,
  fade,
  heart,
  oval,
  purple,
  red,
  sparkle,
  turn,
  white,
  yellow,
} from '../../../server/pictures/shapes';
import { drawing, type Drawings } from '../drawing';

/**
 * The same width and height go to the scene and to its frame, so the two can't drift apart. Scene
 * and seed together pick the view, so changing a seed changes the picture.
 */
const still = (scene: Scene, seed: number, w: number, h: number) => drawing(w, h, sceneCovering(scene, seed, w, h));

export const promotions: Drawings = {
  // Stands on teal and on red.
  shareDeal: drawing(
    150,
    97,
    fade(0.22, circle(75, 50, 44, white)),
    fade(0.15, oval(75, 90, 58, 4, '#000')),
    at(75, 34, 0.42, turn(6, balloon(white, white))),
    at(75, 89, 0.58, gift(purple)),
    at(33, 89, 0.72, child(0, yellow, 'wave')),
    at(117, 89, 0.72, child(1, white, 'cheer')),
    heart(12, 24, 5, white),
    sparkle(140, 14, 6, yellow),
    heart(75, 22, 5, red),
  ),
  topSalesPhoto: still('themepark', 0, 270, 287),
  dealPhoto: still('waterpark', 2, 214, 224),
  wideDealPhoto: still('desert', 8, 300, 120),
  'signup/guide': still('city', 0, 335, 400),
  'signup/deals': still('waterpark', 0, 335, 400),
  'signup/inspiration': still('art', 0, 335, 400),
  'signup/save': still('beach', 4, 335, 400),
};
