import {
  at,
  box,
  circle,
  fade,
  join,
  line,
  pair,
  red,
  ring,
  teal,
  white,
  yellow,
} from '../../../server/pictures/shapes';
import { centred, drawing, type Drawings } from '../drawing';

export const logoTeal = '#3DB1AC';

/** The wordmark's parts on a sheet of 264 × 110. Its "v" and the dot above it are a child who cheers. */
export const wordmark = {
  letters: (colour: string) =>
    join(
      line('M12 20H70M41 20V97M115 51V97M141 51L163 96L185 51', colour, 17),
      ring(91, 74, 23, colour, 17),
      ring(228, 74, 23, colour, 17),
    ),
  dot: (colour: string) => circle(163, 26, 13, colour),
  startMark: (colour: string) => line('M141 17L133 10', colour, 6),
  endMark: (colour: string) => line('M185 17L193 10', colour, 6),
};

const whole = (letters: string, accent: string) =>
  join(wordmark.letters(letters), wordmark.dot(accent), wordmark.startMark(accent), wordmark.endMark(accent));

const logo = (w: number, h: number, letters: string, accent: string) =>
  drawing(w, h, at(0, 0, Math.floor((h / 110) * 100) / 100, at(2, 1, 1, whole(letters, accent))));

const cheeringChild = (accent: string) =>
  join(line('M-22-8L0 31L22-8', white, 16), circle(0, -27, 12, accent), pair(line('M21-33L28-39', accent, 5)));

export const logos: Drawings = {
  logo: logo(73, 30, logoTeal, red),
  'tavo-logo2': logo(73, 30, white, yellow),
  'logo-light': logo(119, 49, white, yellow),
  tavo: drawing(264, 110, whole(logoTeal, red)),
};

/** What the phone itself shows of the app; measured in pixels. */
export const launcher: Drawings = {
  icon: centred(
    1024,
    box(-50, -50, 100, 100, teal),
    fade(0.14, circle(0, 0, 43, white)),
    at(0, 1, 0.7, cheeringChild(yellow)),
  ),
  // Android cuts its own shape from this one and keeps only the middle two thirds.
  'adaptive-icon': centred(1024, at(0, 1, 0.48, cheeringChild(yellow))),
  // Android keeps only its outline, and draws that 24 points wide.
  notification: centred(96, at(0, 1.5, 1.12, cheeringChild(white))),
  splash: drawing(1024, 1024, at(182, 374, 2.5, whole(logoTeal, red))),
  favicon: centred(64, box(-50, -50, 100, 100, teal, 24), at(0, 1, 0.9, cheeringChild(yellow))),
};
