/*
 * Checks the seconds left until an end and how they are split into days and a clock.
 */
import { countdownParts, secondsLeft } from './countdown';

/**
 * The 900 milliseconds must be cut off: rounded up, they would turn the 45 seconds below into 44.
 */
const now = Date.parse('2030-01-01T00:00:00.900Z');

test.each([
  ['2031-01-06T01:01:01Z', '370 Day 01:01:01'],
  ['2030-01-01T00:00:45Z', '0 Day 00:00:45'],
  ['2029-12-31T23:59:59Z', '0 Day 00:00:00'],
  ['soon', '0 Day 00:00:00'],
  [undefined, '0 Day 00:00:00'],
])('an end at %s reads %s', (end, text) => {
  expect(countdownParts(secondsLeft(end, now), () => 'Day', false).join(' ')).toBe(text);
});

test('from the right the clock comes first', () => {
  // 262,861 seconds are 3 days of 86,400 and 3,661 more, which read 01:01:01.
  expect(countdownParts(262_861, (count) => `days of ${count}`, true)).toEqual(['01:01:01', '3 days of 3']);
});
