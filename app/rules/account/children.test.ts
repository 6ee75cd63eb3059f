/*
 * Pins how a stored date of birth is read in its several spellings, and the months and ages that
 * are derived through that same reader.
 */
import { agesOf, birthDateOf, birthMonths } from './children';

// `new Date` would roll 29-02-2019 over to 1 March; the reader compares the month and answers
// null.
test.each([
  ['20180412', new Date(2018, 3, 12)],
  ['12-04-2018', new Date(2018, 3, 12)],
  ['2018-04-12', new Date(2018, 3, 12)],
  ['2018-04-01T00:00:00.000Z', new Date(2018, 3, 1)],
  ['29-02-2020', new Date(2020, 1, 29)],
  ['29-02-2019', null],
  ['2018-13-01', null],
  ['', null],
  [null, null],
])('the date of birth %p is %p', (text, date) => {
  expect(birthDateOf(text)).toEqual(date);
});

test('birth months keep their order and leave out a child without a date', () => {
  const children = ['03-09-2022', null, '20181201'].map((date_of_birth) => ({ date_of_birth }));
  expect(birthMonths(children)).toEqual(['2022-09', '2018-12']);
});

test('ages are completed years, one for each child, and 99 from the thirteenth birthday on', () => {
  // On 10 March 2027 the second child turns 13 and gets 99; the third is 12 for one more day.
  const children = ['20240110', '2014-03-10', '11-03-2014', '20261010', '20231231'].map((date_of_birth) => ({
    date_of_birth,
  }));
  expect(agesOf(children, new Date(2027, 2, 10, 9))).toEqual([3, 99, 12, 0, 3]);
});
