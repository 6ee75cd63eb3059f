/*
 * Checks the texts, plurals, numbers, dates and language switch that `i18n`, `t` and `tFrom`
 * offer. The platform's direction and restart are mocks, and the direction says right to left, so
 * the module under test loads in Arabic. `atLoad` keeps that first state, because `beforeEach`
 * then sets English and clears the recorded calls. The locale is shared module state: a test that
 * needs Arabic sets it itself, and the next test starts in English again.
 */
import dayjs from 'dayjs';
import { autorun } from 'mobx';

import { direction } from '@/platform/direction';
import { restart } from '@/platform/restart';

import { i18n, t, tFrom, type TextFamily, type TextKey, type TextParams } from '.';

// Jest lifts these mocks above the imports, so `isRTL` is already true when the module reads it
// while loading.
jest.mock('@/platform/direction', () => ({ direction: { isRTL: true, force: jest.fn() } }));
jest.mock('@/platform/restart', () => ({ restart: jest.fn() }));

/**
 * Read at module level because the first `beforeEach` would wipe both the locale and the count of
 * `force` calls.
 */
const atLoad = { locale: i18n.locale, dates: dayjs.locale(), forced: jest.mocked(direction.force).mock.calls.length };

beforeEach(() => {
  jest.clearAllMocks();
  // The setter also turns dayjs back to English, so no Arabic date names leak into the next test.
  i18n.locale = 'en';
});

afterEach(() => jest.useRealTimers());

describe('texts', () => {
  // `months` is a list counted from 0, so `months.11` is December and `months.12` falls back to
  // its own key. The `$&` row shows that a value goes in literally and isn't searched for
  // placeholders again. A null value becomes empty text, and a locale without a table, such as
  // `fr`, reads English.
  test.each<[string, TextKey, TextParams | undefined, string]>([
    ['en', 'shared.and_x_more', { count: 1 }, ' and one more'],
    ['en', 'shared.and_x_more', { count: 3 }, ' and 3 more'],
    ['en', 'shared.children.other', undefined, 'childs'],
    ['en', 'shared.view_results', { count: 0 }, 'View 0 results'],
    ['en', 'months.11', undefined, 'December'],
    ['en', 'months.12', undefined, 'months.12'],
    ['en', 'modals.feedback', { location: '$& {{location}}' }, 'How was your visit to $& {{location}}?'],
    ['en', 'modals.feedback', { location: null }, 'How was your visit to ?'],
    [
      'en',
      'activity.change_city',
      { city: 'Riyadh' },
      'This is an activity from Riyadh. Do you want to switch to Riyadh and view activity?',
    ],
    ['en', 'shared.purchase_last_month', { count: null }, 'Purchases last month'],
    ['fr', 'tab.home', undefined, 'Home'],
    ['ar', 'newLoyalty.STC', undefined, 'STC'],
    ['ar', 'newLoyalty.amount', { provider: 'قطاف' }, 'ادفع باستخدام نقاط قطاف'],
    ['ar', 'reservationSuccess.inWallet', undefined, ''],
    ['ar', 'profile.kids', { count: 2 }, 'الأطفال'],
    ['ar', 'points.unit', { count: 5 }, 'نقاط'],
    ['ar', 'game.day', { count: 3 }, 'أيام'],
    ['ar', 'shared.purchase_last_month', { count: 12 }, 'عملية شراء الشهر الماضي'],
    ['ar', 'shared.purchase_last_month', { count: 7 }, 'عمليات شراء الشهر الماضي'],
    ['ar', 'reservation.ticketUnit', { count: 4 }, 'تذاكر'],
  ])('in %s, %s with %j reads %j', (locale, key, params, text) => {
    i18n.locale = locale;
    expect(t(key, params)).toBe(text);
  });

  test.each(['en', 'ar'])('in %s the question about a photo has one mark', (locale) => {
    i18n.locale = locale;
    // The pattern wants one question mark, Latin or Arabic, after a character that is neither. A
    // text ending in two marks fails.
    expect(t('photos.question', { text: t('alert.photos.desc') })).toMatch(/[^?؟][?؟]$/);
  });

  // Above 2 the form depends on the count modulo 100: 3 to 10 is `few`, 11 to 99 is `many`. So 103
  // leaves 3 and reads like 3, while 102 leaves 2 and takes `other`, not the dual.
  test.each([
    [1, 'إعجاب واحد'],
    [2, 'إعجابان'],
    [3, '3 إعجابات'],
    [10, '10 إعجابات'],
    [11, '11 إعجابًا'],
    [99, '99 إعجابًا'],
    [102, '102 إعجاب'],
    [103, '103 إعجابات'],
  ])('Arabic counts %d likes as %s', (count, text) => {
    i18n.locale = 'ar';
    expect(t('shared.like.count', { count })).toBe(text);
  });

  // The number 0 is a real value and is looked up as `ages.0`; only null and undefined give empty
  // text. `constructor.name` finds nothing because the lookup reads own names only, so the value
  // itself comes back.
  test.each<[TextFamily, string | number | null, string]>([
    ['bookings.status', 'no_show', 'No show'],
    ['ages', 0, '<1'],
    ['bookings.status', 'refunded', 'refunded'],
    ['shared', 'amount', 'amount'],
    ['shared', 'constructor.name', 'constructor.name'],
    ['currency', null, ''],
  ])('%s for the value %j reads %j', (family, value, text) => {
    expect(tFrom(family, value)).toBe(text);
  });
});

describe('numbers and dates', () => {
  // 1.005 is stored slightly below its written value, so plain `toFixed(2)` would give 1.00.
  // 999.999 must carry into a new group of thousands, and a negative that rounds to zero loses its
  // sign. Stripping touches decimals only: 100 keeps its zeros.
  test.each([
    [12, false, '12.00'],
    [12, true, '12'],
    [100, true, '100'],
    [12.5, false, '12.50'],
    [1.005, false, '1.01'],
    [999.999, false, '1,000.00'],
    [-1234567.5, true, '-1,234,567.5'],
    [-0.001, false, '0.00'],
  ])('%d, zeros stripped: %s, reads %s', (value, strip, text) => {
    expect(i18n.toNumber(value, { precision: 2, strip_insignificant_zeros: strip })).toBe(text);
  });

  test.each([
    ['%A', 'Monday'],
    ['%I:%M %p', '02:05 PM'],
    ['%a %-d %b', 'Mon 4 Jan'],
  ])('the pattern %s stays English in Arabic', (pattern, text) => {
    i18n.locale = 'ar';
    // Months count from 0 here, so this is 4 January 2027, a Monday, at 14:05 local time.
    expect(i18n.strftime(new Date(2027, 0, 4, 14, 5), pattern)).toBe(text);
  });

  test('Arabic dates keep Latin digits, and half past twelve is in the afternoon', () => {
    i18n.locale = 'ar';
    expect(dayjs('2027-01-04T12:30').format('D MMM hh:mm A')).toBe('4 يناير 12:30 م');
  });
});

describe('the language', () => {
  test('follows the running direction at load, without forcing it', () => {
    expect(atLoad).toEqual({ locale: 'ar', dates: 'ar', forced: 0 });
  });

  test('reaches those who observe a text', () => {
    const seen: string[] = [];
    // `autorun` reads the text once at once and again as soon as the locale changes, which makes
    // exactly two entries before `stop`.
    const stop = autorun(() => seen.push(t('tab.search')));
    i18n.locale = 'ar';
    stop();
    expect(seen).toEqual(['Search', 'بحث']);
  });

  test('switches at once and restarts half a second later', () => {
    // Fake timers must be in place before the switch, or its delay would run on the real clock.
    jest.useFakeTimers();
    i18n.switchLanguage('ar');
    expect(direction.force).toHaveBeenCalledWith(true);
    expect(i18n.locale).toBe('ar');
    jest.advanceTimersByTime(499);
    expect(restart).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(restart).toHaveBeenCalledTimes(1);
  });

  test('goes back to left to right when iOS switches to English', () => {
    i18n.IosSwitchLanguage('en');
    expect(direction.force).toHaveBeenCalledWith(false);
    expect(restart).toHaveBeenCalledTimes(1);
  });
});
