/*
 * Builds the record `badges`: category icons, faces, map markers, level medals, payment nameplates
 * and flags. Small functions return SVG text around the origin, and wrappers such as `level`,
 * `marker` and `nameplate` turn it into drawings of a given size. `inFolder` prefixes groups of
 * names with their folder before they are spread into the one record. `mapPin`, `flame`, `crown`
 * and `trophy` are exported, and the last two also serve the game pictures.
 */
import {
  at,
  blue,
  box,
  circle,
  cream,
  fade,
  heart,
  ink,
  join,
  line,
  night,
  orange,
  oval,
  pair,
  purple,
  red,
  shape,
  sky,
  sparkle,
  star,
  teal,
  times,
  turn,
  white,
  yellow,
} from '../../../server/pictures/shapes';
import { centred, drawing, inFolder, lettering, symbol, type Drawing, type Drawings } from '../drawing';

/** Its tip is at the origin; 80 high. */
export const mapPin = (fill: string) => shape('M0 0C-10-14-30-30-30-50A30 30 0 0 1 30-50C30-30 10-14 0 0Z', fill, 3);

/**
 * The two colours come in the same order as in `homeLists`, main before second, which lets
 * `trending` use this function directly.
 */
export const flame = (outer: string, inner: string) =>
  join(
    shape('M2-44C8-22 34-14 34 12C34 52-34 52-34 12C-34-2-26-10-20-18Q-16-8-11-8C-13-22-10-34 2-44Z', outer, 3),
    shape('M1-2C5 10 16 13 16 25C16 45-16 45-16 25C-16 13-4 10 1-2Z', inner),
  );

/**
 * The band is painted after the body and covers its lower edge: it starts at y 22, the body ends
 * at 24. The jewel is red whatever colours are passed.
 */
export const crown = (gold: string, shade: string) =>
  join(
    shape('M-34 24L-42-20L-18 0L0-32L18 0L42-20L34 24Z', gold, 6),
    circle(0, -35, 7, gold),
    pair(circle(42, -23, 6, gold)),
    box(-37, 22, 74, 14, shade, 6),
    circle(0, 6, 7, red),
  );

/**
 * Handles and stem are painted before the cup, which hides where they join: the handle starts at x
 * 24, inside the rim that ends at 26.
 */
export const trophy = (gold: string, shade: string) =>
  join(
    pair(line('M24-28H40C42-6 30 2 18 4', shade, 7)),
    box(-6, 8, 12, 22, shade),
    shape('M-26-38H26C30 30-30 30-26-38Z', gold, 5),
    box(-22, 28, 44, 13, gold, 5),
    star(0, -15, 10, white),
  );

/**
 * `mouth` and `eyes` are finished SVG, not options. The eyes have a default, which `emoji_happy_3`
 * replaces with hearts. The head's radius of 48 just fits the sheet of 100 × 100.
 */
const smiley = (mouth: string, eyes = pair(oval(16, -10, 5, 7, ink))) =>
  join(circle(0, 0, 48, yellow), pair(fade(0.3, circle(30, 10, 8, red))), eyes, mouth);
const smile = line('M-17 14Q0 32 17 14', ink, 7);
const laugh = shape('M-19 10H19C18 38-18 38-19 10Z', ink, 3);
/**
 * At scale 0.2 the head is 96 × 0.2 = 19.2 across, so it nearly fills the height of 20 and leaves
 * 2.4 points on either side.
 */
const wide = (face: string) => drawing(24, 20, at(12, 10, 0.2, face));

/**
 * The scale follows from the height, rounded down to hundredths: 37 / 0.9 = 41.1 gives 0.41, so
 * the pin of 80 becomes 32.8 high. The tip stays h / 15 above the lower edge because the white pin
 * behind is 1.09 times as large and sits 3 lower, which makes it show as a rim all round. `sign`
 * uses the pin's own units, where the centre of the head is 0, −50.
 */
const marker = (w: number, h: number, fill: string, sign: string) =>
  drawing(w, h, at(w / 2, h - h / 15, Math.floor(h / 0.9) / 100, at(0, 3, 1.09, mapPin(white)), mapPin(fill), sign));

/**
 * The emblem is drawn for the usual sheet of 100 and shrunk to 0.54, so a radius of 42 becomes
 * 22.7 and stays within the inner circle of 31.
 */
const level = (colour: string, ...emblem: string[]) =>
  centred(
    65,
    star(0, 0, 44, colour, 12, 0.88),
    fade(0.28, circle(0, 0, 35, white)),
    circle(0, 0, 31, colour),
    at(0, 0, 0.54, ...emblem),
  );

/**
 * The keys become file names. The drawers take their colours as arguments because each one is
 * drawn twice, in colour and in grey.
 */
const homeLists: Record<string, (main: string, second: string) => string> = {
  tavoChoices: (main, second) => join(star(-3, 4, 37, second), sparkle(35, -33, 13, main)),
  // Stroke and fill share one colour, so the glyph turns into a solid shape; the white line then
  // divides it again.
  tavoRecommendation: (main, second) =>
    join(symbol('thumbs-up', 80, main, main), line('M-19-5V38', white, 5), sparkle(34, -34, 13, second)),
  userFavorites: (main, second) => join(heart(-2, 2, 39, main), sparkle(36, 28, 12, second)),
  // Pin and hole share one scaled group. The tip lands at y 36, the middle of the oval below it.
  nearby: (main, second) => join(oval(0, 36, 30, 9, second), at(0, 36, 0.96, mapPin(main), circle(0, -50, 12, white))),
  trending: flame,
  tavoDeals: (main, second) =>
    join(
      star(0, 0, 41, main, 10, 0.84),
      line('M-14 16L14-16', white, 7),
      circle(-13, -13, 7, second),
      circle(13, 13, 7, second),
    ),
  new: (main, second) => join(sparkle(-8, 6, 40, second), sparkle(28, -27, 19, main), sparkle(32, 30, 12, main)),
};

/**
 * Makes two entries per list: `nearby` gives `nearby` in red and yellow and `nearby_inactive` in
 * greys. The return type keeps the pairs as tuples; without it they would widen to plain arrays.
 */
const homeListIcons = Object.entries(homeLists).flatMap(([name, draw]): [string, Drawing][] => [
  [name, centred(40, draw(red, yellow))],
  [`${name}_inactive`, centred(40, draw('#9E9E9E', '#C3C3C3'))],
]);

const initial = (size: number, ground: string, sign: string) => centred(size, circle(0, 0, 49, ground), sign);
const letter = (text: string) => lettering(text, 0, 0, 62, white);

/** Partners are named in our own lettering, on their colour; their logos are theirs. */
function nameplate(w: number, h: number, name: string, ground: string, colour = white) {
  // The smaller limit wins. "VISA" on 31 × 21 could be 13.02 by height but gets 31 × 1.5 / 4 =
  // 11.6 by width, while "qitaf" on 180 × 45 gets 27.9 by height. A longer name therefore shrinks
  // instead of running over the edge.
  const size = Math.min(h * 0.62, (w * 1.5) / name.length);
  return drawing(w, h, box(0, 0, w, h, ground, h / 4.5), lettering(name, w / 2, h / 2, size, colour));
}

/**
 * Centres the drawing in height only: 26 in 55 leaves 14.5 above. Its width is ignored, so it
 * should already equal `size`.
 */
const inSquare = (size: number, { h, body }: Drawing) => drawing(size, size, at(0, (size - h) / 2, 1, body));

const [qitaf, mokafaa, neqaty, disabled] = ['#4F008D', '#2A3BC8', '#1490D8', '#C3C3C3'];
const tamara = (w: number, h: number) => nameplate(w, h, 'tamara', '#FFD9B7', '#B5452F');

/**
 * Names may hold a slash of their own, so `social/tiktok` ends up as `icons/social/tiktok`. In the
 * flags `ae` and `eg` the white ground is painted first and stays visible as the middle band. The
 * edge of `qa` has nine teeth of 2 × 0.722, together 12.996 of its height of 13.
 */
export const badges: Drawings = {
  ...inFolder('hotizontalCategories', Object.fromEntries(homeListIcons)),
  ...inFolder('icons', {
    emoji_happy: wide(smiley(smile)),
    emoji_sad: wide(smiley(line('M-15 26Q0 10 15 26', ink, 7))),
    emoji_happy_1: centred(20, smiley(smile)),
    emoji_happy_2: centred(20, smiley(laugh)),
    emoji_happy_3: centred(20, smiley(laugh, pair(heart(18, -13, 11, red)))),
    marker: centred(27, circle(0, 0, 49, white), circle(0, 0, 41, teal), star(0, 1, 19, white)),
    marker_new: marker(33, 37, orange, sparkle(0, -50, 20, white)),
    marker_selected: marker(35, 43, red, star(0, -50, 15, white)),
    smallStar: centred(50, star(0, 3, 42, yellow)),
    fun_explorer: level(
      orange,
      circle(0, 0, 42, white),
      turn(40, shape('M0-32L12 0H-12Z', red, 3), shape('M0 32L12 0H-12Z', ink, 3)),
      circle(0, 0, 5, white),
    ),
    fun_superstar: level(blue, star(0, 2, 42, yellow), pair(circle(10, -2, 4, ink)), line('M-8 10Q0 18 8 10', ink, 4)),
    fun_champion: level(red, trophy(yellow, cream)),
    fun_guru: level(
      purple,
      shape('M-22-28H22L42-4L0 42L-42-4Z', sky, 5),
      shape('M0-28L18-4L0 42L-18-4Z', white),
      fade(0.5, line('M-41-4H41', blue, 3)),
    ),
    fun_master: level(night, crown(yellow, orange)),
    whatsapp: centred(
      70,
      fade(0.14, circle(0, 3, 42, ink)),
      circle(0, 0, 41, '#25C160'),
      symbol('message-circle-more', 50, white),
    ),
    'facebook/facebook': initial(56, '#1877F2', letter('F')),
    'gmail/google': initial(56, '#EA4335', letter('G')),
    'apple/apple': initial(56, '#000000', letter('A')),
    'social/facebook': initial(39, '#1877F2', letter('F')),
    'social/linkedin': initial(39, '#0A66C2', letter('L')),
    'social/instagram': initial(39, '#D6337F', symbol('camera', 56, white)),
    'social/youtube': initial(39, '#E62117', symbol('video', 56, white)),
    'social/tiktok': initial(39, '#000000', symbol('music', 52, white)),
  }),
  visa: nameplate(31, 21, 'VISA', '#1A1F71'),
  mastercard: nameplate(31, 21, 'MC', '#E4472B'),
  american_express: nameplate(31, 21, 'AMEX', '#2E77BC'),
  stcPay: nameplate(58, 21, 'stc pay', '#4F008F'),
  applePay: inSquare(55, nameplate(55, 26, 'Apple Pay', '#000000')),
  tamaraPay: inSquare(55, tamara(55, 26)),
  careem: drawing(140, 38, lettering('Careem', 70, 19, 36, white)),
  qitaf_logo: nameplate(180, 45, 'qitaf', qitaf),
  qitaf_logo_new: nameplate(99, 49, 'qitaf', qitaf),
  qitaf_disabled: nameplate(99, 49, 'qitaf', disabled),
  mokfaa_logo: nameplate(180, 45, 'mokafaa', mokafaa),
  mokfaa_logo_new: nameplate(80, 50, 'mokafaa', mokafaa),
  mokfaa_disabled: nameplate(80, 50, 'mokafaa', disabled),
  mobily_logo: nameplate(180, 45, 'neqaty', neqaty),
  mobily_logo_new: nameplate(80, 50, 'neqaty', neqaty),
  mobily_disabled: nameplate(80, 50, 'neqaty', disabled),
  merit_logo: nameplate(80, 50, 'merit', '#20265B'),
  ...inFolder('new-payment', {
    tamara: tamara(60, 28),
    'stc-pay': nameplate(60, 28, 'stc pay', '#4F008F'),
    'apple-pay': nameplate(60, 28, 'Apple Pay', '#000000'),
    'credit-card': drawing(
      60,
      28,
      box(9, 0, 42, 28, teal, 5),
      box(9, 6, 42, 5, ink),
      box(14, 17, 9, 6, yellow, 1.5),
      line('M29 20H45', white, 2.5),
    ),
  }),
  ...inFolder('flags', {
    ae: drawing(
      32,
      16,
      box(0, 0, 32, 16, white),
      box(0, 0, 32, 5.33, '#00843D'),
      box(0, 10.67, 32, 5.33, '#000000'),
      box(0, 0, 8, 16, '#EF3340'),
    ),
    eg: drawing(
      32,
      22,
      box(0, 0, 32, 22, white),
      box(0, 0, 32, 7.33, '#CE1126'),
      box(0, 14.67, 32, 7.33, '#000000'),
      oval(16, 11, 2, 2.8, '#C09300'),
    ),
    qa: drawing(32, 13, box(0, 0, 32, 13, '#8A1538'), shape(`M0 0H9${times(9, () => 'l3 .722l-3 .722')}H0Z`, white)),
  }),
};
