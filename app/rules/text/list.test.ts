/*
 * Checks that listText skips empty items and takes the comma from script or flag.
 */
import { listText } from './list';

test.each([
  [['Zoo', null, '', 'Al Ain'], undefined, 'Zoo, Al Ain'],
  [['Zoo', 'العين'], undefined, 'Zoo، العين'],
  [['1-2', '5'], true, '1-2، 5'],
])('%j, Arabic: %s, reads %p', (items, isArabic, text) => expect(listText(items, isArabic)).toBe(text));
