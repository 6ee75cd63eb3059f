/*
 * Tries truncateString around a maximum of 5; the emoji takes two units, so the cut halves it.
 */
import { truncateString } from './truncate';

test.each([
  ['nothing gives null', '', null],
  ['a text of just the length stays', 'Kayak', 'Kayak'],
  ['one unit more is cut', 'Kayaks', 'Kayak...'],
  ['half an emoji is not left behind', 'Park🎡', 'Park...'],
])('%s', (_, text, expected) => expect(truncateString(text, 5)).toBe(expected));
