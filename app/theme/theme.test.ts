/*
 * Checks font scaling, mirrored icons, icon names, browser pictures and fallback flags. Tests that
 * depend on the phone load a new copy of the theme through `themeOn`; `flagSvg` and `picture`
 * don't, so one import serves.
 */
import { flagSvg } from './flags';
import { picture } from './picture';

type Theme = typeof import('.');

/** The theme reads the phone once, as it loads. */
function themeOn({ os = 'android', width = 375, density = 2, isRTL = false }) {
  // Without this the theme loaded for an earlier phone would come back from the cache.
  jest.resetModules();
  // `doMock` isn't hoisted as `mock` is, so it can use the arguments; it must still precede the
  // load.
  jest.doMock('@/platform/device', () => ({ device: { os, window: { width, height: 800 } } }));
  jest.doMock('@/platform/direction', () => ({ direction: { isRTL } }));
  window.devicePixelRatio = density;
  return jest.requireActual<Theme>('.');
}

// On the 360 wide phone 12 × 1.125 is 13.5, which rounds to 14, and Android takes off 2.
test.each([
  { os: 'ios', width: 375, density: 2, size: 14 },
  { os: 'android', width: 360, density: 3, size: 12 },
  { os: 'android', width: 320, density: 2, size: 10 },
])('a font size of 12 becomes $size on $os in a window $width wide', ({ size, ...phone }) => {
  expect(themeOn(phone).NormalizeFont(12)).toBe(size);
});

test('in Arabic the left and right chevrons swap, but for the small one', () => {
  // Two separate copies of the theme, hence `toEqual` and not `toBe`.
  const [english, arabic] = [themeOn({}).Icons, themeOn({ isRTL: true }).Icons];
  expect(english.chevron_left_dark).not.toEqual(english.chevron_right_dark);
  expect(arabic.chevron_left_dark).toEqual(english.chevron_right_dark);
  expect(arabic.chevron_right_large_positive).toEqual(english.chevron_left_large_positive);
  expect(arabic.small_chevron_right).toEqual(english.small_chevron_right);
});

test('a name from the server is an icon only if it names a single picture', () => {
  // Every plain object inherits "constructor", so a bare `in` check would accept it.
  expect(['popular_inactive', 'social', 'constructor', ''].map(themeOn({}).isIconName)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('the browser is given the sharpest file at the same size', () => {
  const source = { uri: '/assets/logo.1a2b.png', width: 73, height: 30 };
  expect(picture(source).src).toEqual({ ...source, uri: '/assets/logo.1a2b@3x.png' });
});

test('a country without a flag gets the neutral one', () => {
  expect(flagSvg('AN')).toBe(flagSvg('default'));
  expect(flagSvg('AN')).toMatch(/^<svg/);
  // Four different results show that lower case works and that XK has a flag of its own.
  expect(new Set(['ae', 'SA', 'XK', 'AN'].map(flagSvg)).size).toBe(4);
});
