/*
 * Draws the app's small icons and collects them in one table from name to drawing. Helpers fix
 * what a family shares, such as arrows, ticked and empty boxes or a symbol on a disc, and the
 * tables call them with a size and a colour; the remaining entries are named symbols or shapes
 * laid out by hand. The tables are merged at the end, and index.ts renders each entry at three
 * densities into PNG files named after its key. Everything runs on import, so the helpers must
 * stand above the tables that use them.
 */
import { Colors } from '../../../app/theme/colors';
import {
  blush,
  box,
  circle,
  cream,
  deep,
  fade,
  line,
  mint,
  shape,
  times,
  yellow,
} from '../../../server/pictures/shapes';
import { centred, drawing, glyph, inFolder, symbol, type Drawings } from '../drawing';

/**
 * The colours come from the app's own theme, so a change there reaches the icons only when the
 * pictures are written again. A few colours used once or twice are read straight from Colors
 * below.
 */
const { assertive, dark, light, positive, positivedark, royal, royalLight, stabledark } = Colors;

/** The common size. */
const regular = (name: string, colour: string, fill?: string) => glyph(name, 20, 20, colour, fill);

/**
 * An open arrowhead of two strokes that fills its w by h frame when it points left or right. All
 * three paths are worked out, and `towards` picks one.
 */
function chevron(w: number, h: number, colour: string, towards: 'left' | 'right' | 'down') {
  // Arrows up to 5 wide get a thinner stroke, since 2 would take half the width of a 4-wide one.
  const pen = w > 5 ? 2 : 1.2;
  // A stroke spreads half its width to either side of its path, so the ends are kept that far
  // inside the frame or they would be cut off. At 9 by 16 the pen is 2, which gives near 1, farX 8
  // and farY 15, and the left arrow runs from 8,1 to 1,8 to 8,15.
  const [near, farX, farY] = [pen / 2, w - pen / 2, h - pen / 2];
  // The downward arrow takes its depth from the width alone, w / 5 above and below the middle, so
  // extra height only adds empty space. At 15 by 8 it goes from 1,1 to 7.5,7 to 14,1, which with
  // the stroke just fills the height; a flatter frame would cut it.
  const paths = {
    left: `M${farX} ${near}L${near} ${h / 2}L${farX} ${farY}`,
    right: `M${near} ${near}L${farX} ${h / 2}L${near} ${farY}`,
    down: `M${near} ${h / 2 - w / 5}L${w / 2} ${h / 2 + w / 5}L${farX} ${h / 2 - w / 5}`,
  };
  return drawing(w, h, line(paths[towards], colour, pen));
}

/**
 * Makes the left and right arrows of one family with names built from it: 'large_positive' gives
 * chevron_left_large_positive and chevron_right_large_positive. A search for such a full name
 * won't lead here, so look for the family.
 */
const chevrons = (family: string, w: number, h: number, colour: string): Drawings => ({
  [`chevron_left_${family}`]: chevron(w, h, colour, 'left'),
  [`chevron_right_${family}`]: chevron(w, h, colour, 'right'),
});

/**
 * Laid out around 0,0 like the other centred art, which reaches about 48 to 50 each way whatever
 * the final size. The stroke width of 12 is in those same units.
 */
const tick = line('M-22 2L-7 17L23-16', light, 12);
/**
 * The default radius gives a square with round corners. A radius of 48 is half the box's side of
 * 96 and turns it into a circle, which is how the round checkmarks are made. The tick comes last
 * so that it lies on top of the box.
 */
const ticked = (size: number, colour: string, radius = 24) =>
  centred(size, box(-48, -48, 96, 96, colour, radius), tick);
/**
 * The rim is what stays visible of the outer box around a smaller one, 8 units on each side. The
 * inner radius is 8 less as well, so the rim keeps its width round the corners: 24 goes with 16,
 * and 48 with 40, which is again a full circle. The middle is painted light, not left open, and a
 * radius under 8 would turn negative.
 */
const empty = (size: number, colour: string, radius = 24) =>
  centred(size, box(-48, -48, 96, 96, colour, radius), box(-40, -40, 80, 80, light, radius - 8));
/**
 * Both strokes are in one path. They end 34 from the middle, which leaves room for their width of
 * 10 inside the frame.
 */
const cross = (size: number, colour: string) => centred(size, line('M-34-34L34 34M34-34L-34 34', colour, 10));
/**
 * The disc must come before the symbol, or it would cover it. A square of 54 reaches about 38 from
 * the middle at its corners, well within the disc's radius of 49.
 */
const onDisc = (size: number, name: string, ground: string, colour: string) =>
  centred(size, circle(0, 0, 49, ground), symbol(name, 54, colour));

/** Solid, since the tab bar shows them as small as 14 points. */
const tabs: Drawings = {
  home_light: centred(20, shape('M0-42L42-8V42H16V22C16 0-16 0-16 22V42H-42V-8Z', light, 11)),
  blog_light: centred(
    20,
    shape(
      'M-26-44H26Q48-44 48-22V6Q48 28 26 28H0L-22 46Q-26 48-26 43V28Q-48 28-48 6V-22Q-48-44-26-44ZM-24-22a5 5 0 0 0 0 10H24a5 5 0 0 0 0-10ZM-24-3a5 5 0 0 0 0 10H6a5 5 0 0 0 0-10Z',
      light,
    ),
  ),
  profile_light: centred(20, circle(0, -24, 24, light), shape('M-37 43C-37 0 37 0 37 43Z', light, 10)),
  heart_light: regular('heart', light, light),
  ticket_light: centred(
    20,
    shape(
      'M-38-36H38Q49-36 49-25V-12A12 12 0 0 0 49 12V25Q49 36 38 36H-38Q-49 36-49 25V12A12 12 0 0 0-49-12V-25Q-49-36-38-36ZM0-21L-7-8L-21-6L-11 5L-13 19L0 12L13 19L11 5L21-6L7-8Z',
      light,
    ),
  ),
  categorize: centred(
    20,
    box(-47, -47, 42, 42, light, 12),
    circle(26, -26, 22, light),
    box(-47, 5, 42, 42, light, 12),
    box(5, 5, 42, 42, light, 12),
  ),
};

/**
 * Two entries depend on sums. The chosen radio button is three discs of radius 48, 39 and 26, each
 * covering the last, which leaves a rim of 9, a gap of 13 and a dot. The dotted circle goes once
 * round at radius 6, a length of about 37.7; its dash and gap add up to 3.14, so twelve dots close
 * the ring evenly, and another radius needs another gap.
 */
const controls: Drawings = {
  ...chevrons('dark', 9, 16, dark),
  ...chevrons('light', 9, 16, light),
  ...chevrons('positive', 4, 7, positive),
  ...chevrons('orange', 4, 7, Colors.orange),
  ...chevrons('large_positive', 4, 8, positive),
  ...chevrons('large_assertive', 4, 8, assertive),
  small_chevron_right: chevron(4, 7, royal, 'right'),
  chevron_down: chevron(15, 8, royal, 'down'),
  chevron_down_assertive: chevron(9, 13, assertive, 'down'),
  min: drawing(12, 2, box(0, 0, 12, 2, light, 1)),
  plus: drawing(12, 12, line('M1 6H11M6 1V11', light, 2)),
  // Shown as squares, whatever their entries say.
  minNew: drawing(13, 13, line('M1 6.5H12', dark, 2)),
  plusNew: drawing(13, 13, line('M1 6.5H12M6.5 1V12', dark, 2)),
  close: cross(20, dark),
  closeLight: cross(20, light),
  cross: cross(17, dark),
  checked: ticked(16, positive),
  unchecked: empty(16, royalLight),
  checkbox_checked: ticked(25, positive),
  checkbox: empty(25, royalLight),
  checkedRed: ticked(18, assertive),
  unCheckedRed: empty(18, assertive),
  checkedCircleGreen: ticked(18, positive, 48),
  unCheckedCircleGreen: empty(18, positive, 48),
  radioChecked: centred(16, circle(0, 0, 48, positive), circle(0, 0, 39, light), circle(0, 0, 26, positive)),
  radioUnchecked: empty(16, royalLight, 48),
  checkmarkCircle: ticked(40, positive, 48),
  checkTiny: centred(11, circle(0, 0, 49, light), line('M-22 2L-7 17L23-16', positivedark, 14)),
  checkmark_royal: glyph('check', 10, 8, royal),
  checkmark_light: glyph('check', 10, 8, light),
  menuIcon: centred(29, line('M-36-24H36M-36 0H36M-36 24H12', light, 8)),
  circleShadowed: drawing(17, 14, fade(0.15, circle(8.5, 7.5, 6.5, dark)), circle(8.5, 6.5, 6, light)),
  dottedCircle: drawing(17, 14, line('M8.5 1a6 6 0 0 1 0 12a6 6 0 0 1 0-12', positive, 1.4, '0.1 3.04')),
  fill_star: glyph('star', 10, 10, yellow, yellow),
  outline_star: glyph('star', 10, 10, stabledark),
  fill_star_large: glyph('star', 30, 30, yellow, yellow),
  outline_star_large: glyph('star', 30, 30, stabledark),
  plus_circle_large: onDisc(40, 'plus', positive, light),
  plus_circle_large_assertive: onDisc(40, 'plus', assertive, light),
  filterControls: centred(44, box(-50, -50, 100, 100, positive, 24), symbol('sliders-horizontal', 52, light)),
  largeWallet: onDisc(40, 'wallet', mint, deep),
  contactPhone: onDisc(33, 'phone', positive, light),
  contactMail: onDisc(33, 'mail', positive, light),
  contactLoc: onDisc(33, 'map-pin', positive, light),
  trackingHeart: onDisc(50, 'heart', blush, assertive),
  trackingTouch: onDisc(50, 'pointer', mint, deep),
  trackingStats: onDisc(50, 'trending-up', cream, Colors.gameGold),
};

/**
 * The last colour, where there is one, fills the heart, and the one before it draws the outline.
 * Go by these arguments and not by the names: heart_assertive is filled while heart_positive is an
 * outline, and heart_fill has a light outline around another colour.
 */
const hearts: Drawings = {
  favorite_fill: glyph('heart', 12, 12, assertive, assertive),
  favorite_outline: glyph('heart', 12, 12, assertive),
  heart_dark: glyph('heart', 20, 16, dark),
  heart_fill_dark: glyph('heart', 20, 16, dark, dark),
  heart_outline_light: glyph('heart', 20, 16, light),
  heart_fill_light: glyph('heart', 20, 16, light, light),
  heart_assertive: glyph('heart', 20, 16, assertive, assertive),
  heart_positive: glyph('heart', 20, 16, positive),
  heart_fill: glyph('heart', 25, 25, light, assertive),
  heart_outline: glyph('heart', 25, 25, light),
};

/**
 * Most of these are named symbols in one dark tone. In the filled calendar the index of each dot
 * gives its place in two rows of three: index 4 is in column 1 of the second row, at 6.5 across
 * and 11.4 down. The two figures have their bodies drawn over the strokes of their limbs.
 */
const small: Drawings = {
  phone_small: glyph('smartphone', 6, 10, positivedark),
  category: glyph('tag', 8, 8, positivedark),
  clock: glyph('clock', 8, 8, positivedark),
  age: glyph('user-round', 8, 8, positivedark),
  pin: glyph('map-pin', 7, 10, positivedark),
  clock_orange: glyph('clock', 10, 10, Colors.orange),
  clock_positive: glyph('clock', 10, 10, positive),
  clock_small: glyph('clock', 10, 10, positivedark),
  clock_new: glyph('clock', 10, 10, royal),
  globe_small: glyph('globe', 10, 10, positivedark),
  calendar_small: glyph('calendar', 10, 10, positivedark),
  profile_small: glyph('user-round', 10, 10, positivedark),
  childIcon: drawing(
    9,
    12,
    circle(4.5, 2.5, 2.4, positivedark),
    line('M0.8 5L4.5 6.8L8.2 5M3.4 7V11.2M5.6 7V11.2', positivedark, 1.5),
    box(2.7, 5.6, 3.6, 3.6, positivedark, 1),
  ),
  manIcon: drawing(
    9,
    18,
    circle(4.5, 2.4, 2.3, positivedark),
    line('M1 11V7.5Q1 6.2 2.5 6.2H6.5Q8 6.2 8 7.5V11M3.4 11V17M5.6 11V17', positivedark, 1.5),
    box(2.6, 6, 3.8, 6, positivedark),
  ),
  terms: glyph('file-text', 10, 12, positivedark),
  sortPositive: glyph('arrow-up-down', 15, 11, positive),
  datepicker: glyph('calendar', 13, 13, royal),
  calendar_small_Filled: drawing(
    13,
    15,
    box(0, 2, 13, 13, positive, 3),
    line('M3.8 1V3.5M9.2 1V3.5', deep, 1.6),
    times(6, (index) => circle(3.3 + (index % 3) * 3.2, index < 3 ? 8 : 11.4, 1, light)),
  ),
  map: glyph('map', 15, 14, positivedark),
  share: glyph('share-2', 15, 15, positivedark),
  share_fill: glyph('share-2', 15, 15, positivedark, positivedark),
  discount: glyph('badge-percent', 15, 15, assertive),
  message_circle: glyph('message-circle', 15, 15, royal),
  thumbs_up: glyph('thumbs-up', 17, 17, royal),
  thumbs_up_light: glyph('thumbs-up', 17, 17, light),
  payment: glyph('credit-card', 17, 14, royal),
  external: glyph('external-link', 18, 18, positive),
};

/** The rows of menus are teal; otherwise the name's ending gives the colour. */
const rows: Drawings = {
  phone: glyph('smartphone', 12, 20, positive),
  marker_positive: glyph('map-pin', 14, 20, positive),
  marker_dark: glyph('map-pin', 14, 20, dark),
  pin_light: glyph('map-pin', 14, 20, light),
  camera: glyph('camera', 20, 16, dark),
  award: glyph('award', 20, 19, positive),
  partner: glyph('handshake', 22, 18, positive),
  invite: glyph('user-round-plus', 20, 22, positive),
  add_calendar: glyph('calendar-plus', 23, 23, positive),
  why: glyph('circle-question-mark', 24, 24, positive),
  ceditCard: glyph('credit-card', 24, 24, positivedark),
  share_light: regular('share-2', light),
  share_dark: regular('share-2', dark),
  partners: regular('handshake', positive),
  myvoucher: regular('wallet', positive),
  search: regular('search', royal),
  datepicker_dark: regular('calendar-plus', dark),
  tag_dark: regular('tag', dark),
  ages: regular('baby', positive),
  home_dark: regular('house', dark),
  home_assertive: regular('house', assertive),
  profile_dark: regular('user-round', dark),
  profile_assertive: regular('user-round', assertive),
  plus_circle: regular('circle-plus', positive),
  plus_circle_assertive: regular('circle-plus', assertive),
  globe: regular('globe', positive),
  key: regular('key-round', positive),
  logout: regular('log-out', positive),
  faq: regular('circle-question-mark', positive),
  about: regular('info', positive),
  done: regular('circle-check', positive),
  calendar_dark: regular('calendar-days', dark),
  edit_dark: regular('pencil', dark),
  edit_assertive: regular('pencil', assertive),
  information_dark: regular('info', dark),
  review_dark: regular('star', dark),
  emoji_dark: regular('smile', dark),
  talk_assertive: regular('messages-square', assertive),
  filter: regular('sliders-horizontal', dark),
  filter_assertive: regular('sliders-horizontal', assertive),
  facilities: regular('sofa', dark),
  facilities_assertive: regular('sofa', assertive),
  opening_hours: regular('clock', dark),
  indoor_light: regular('house', light),
  indoor_dark: regular('house', dark),
  outdoor_light: regular('tree-palm', light),
  outdoor_dark: regular('tree-palm', dark),
  email: regular('mail', positive),
  file: regular('file-text', positive),
  booking: regular('ticket', dark),
  booking_assertive: regular('ticket', assertive),
  feed: regular('newspaper', dark),
  feed_assertive: regular('newspaper', assertive),
};

/**
 * Each action gives two entries with the same symbol, so Earth becomes activityEarth1, light on
 * the strong colour, and activityEarth2, deep on the pale one. flatMap removes one level of
 * nesting only, which leaves a flat list of eight key and drawing pairs, and `as const` keeps them
 * typed as pairs for Object.fromEntries.
 */
const activityActions = Object.entries({ Earth: 'globe', Edit: 'pencil', Location: 'map-pin', Phone: 'phone' }).flatMap(
  ([action, name]) => [
    [`activity${action}1`, onDisc(34, name, positive, light)] as const,
    [`activity${action}2`, onDisc(34, name, Colors.positivelight, deep)] as const,
  ],
);

/**
 * A key that occurs in two tables silently takes the later one's drawing. Keys and folder names
 * end up in file paths, so renaming one here also needs a change wherever the app requires the
 * picture: the next run deletes the PNG files of the old name.
 */
export const glyphs: Drawings = {
  ...tabs,
  ...controls,
  ...hearts,
  ...small,
  ...rows,
  ...inFolder('activtyConditionalIcons', Object.fromEntries(activityActions)),
  ...inFolder('newHomeIcons', {
    filterCalendar: regular('calendar-days', positivedark),
    filterLocation: regular('map-pin', positivedark),
    filterTrending: regular('trending-up', positivedark),
  }),
};
