/*
 * Describes small films as plain data: layers listed from back to front, SVG text for their art,
 * and values keyed by frame wherever something moves. The animation script writes one document for
 * each export and names it after the export, so a helper here must stay unexported and a renamed
 * film gets a new file name.
 */
import { at, circle, line, red, shape, sparkle, teal, white, yellow } from '../../server/pictures/shapes';
import { flame, mapPin } from '../pictures/drawings/badges';
import { logoTeal, wordmark } from '../pictures/drawings/brand';
import { evenly, type Film } from './document';

/** The wordmark stands low on the canvas, to leave the dot room for its jump. */
const placed = (art: string) => at(10, 34, 0.52, art);

/**
 * The art already carries its place on the canvas, so a position here is only a shift from it: the
 * dot rises 30 by frame 25, dips 12 below its place by 55 and is home at 60.
 */
export const start: Film = {
  w: 158,
  h: 100,
  rate: 60,
  frames: 60,
  layers: [
    { art: placed(wordmark.letters(logoTeal)) },
    { art: placed(wordmark.startMark(red)), opacity: { 0: 100, 1: 0, 8: 100, 16: 0 } },
    { art: placed(wordmark.endMark(red)), opacity: { 0: 100, 1: 0, 10: 100, 20: 0 } },
    { art: placed(wordmark.dot(red)), position: { 0: [0, 0], 25: [0, -30], 55: [0, 12], 60: [0, 0] } },
  ],
};

function hoppingPin(pin: string, ground: string): Film {
  // Both rings use this same text, so the document stores it once. One spreads and fades from
  // frame 13 to 22 while the other grows in from 15 to 24, which leaves the picture of frame 0 at
  // the end.
  const art = line('M-12 0a12 4 0 0 0 24 0a12 4 0 0 0-24 0', ground, 2);
  return {
    w: 48,
    h: 48,
    rate: 24,
    frames: 28,
    layers: [
      { art, position: [24, 40], scale: { 13: evenly(100), 22: evenly(122) }, opacity: { 13: 100, 22: 0 } },
      { art, position: [24, 40], scale: { 15: evenly(0), 24: evenly(100) }, opacity: { 15: 0, 24: 100 } },
      {
        art: at(0, 0, 0.37, mapPin(pin), circle(0, -50, 12, white)),
        position: { 5: [24, 39], 10: [24, 33], 15: [24, 39] },
        scale: { 5: [100, 100], 10: [91, 106], 15: [106, 94], 18: [98, 102], 20: [100, 100] },
      },
    ],
  };
}

export const nearby = hoppingPin(red, teal);
export const nearby_inactive = hoppingPin('#9E9E9E', '#C3C3C3');

export const trending: Film = {
  w: 48,
  h: 48,
  rate: 24,
  frames: 28,
  layers: [
    {
      art: at(0, -17, 0.42, flame(red, yellow)),
      position: [24, 43],
      scale: { 0: [100, 100], 9: [94, 108], 19: [104, 95], 28: [100, 100] },
      rotation: { 0: -3, 14: 3, 28: -3 },
    },
  ],
};

/**
 * The pulse begins at 68 per cent of 49, about 33, hidden behind the disc of 34, and has faded out
 * by frame 45.
 */
export const play: Film = {
  w: 100,
  h: 100,
  rate: 30,
  frames: 45,
  layers: [
    {
      art: circle(0, 0, 49, white),
      position: [50, 50],
      scale: { 0: evenly(68), 45: evenly(100) },
      opacity: { 0: 70, 45: 0 },
    },
    { art: circle(0, 0, 34, white) + shape('M-8-13L14 0L-8 13Z', red, 6), position: [50, 50] },
  ],
};

export const neutral: Film = {
  w: 48,
  h: 48,
  rate: 30,
  frames: 60,
  layers: [
    { art: sparkle(0, 0, 20, yellow), position: [24, 24], scale: { 0: evenly(70), 30: evenly(100), 60: evenly(70) } },
  ],
};
