/*
 * Checks the day headings between wallet entries and the reading of a typed top-up amount.
 */
import { topUpAmount, walletRows } from './wallet';

// A heading appears only where the day differs from the entry above, so an unsorted day gets it
// twice.
test.each([
  [
    ['2027-03-03T10:00', '2027-03-03T09:00', '2027-03-02T09:00'],
    ['03 March 2027', '', '02 March 2027'],
  ],
  [
    ['2027-03-03T10:00', '2027-03-02T09:00', '2027-03-03T09:00'],
    ['03 March 2027', '02 March 2027', '03 March 2027'],
  ],
  [
    [null, 'soon', '2027-03-03T09:00'],
    ['', '', '03 March 2027'],
  ],
])('entries of %j keep their order, under the headings %j', (dates, headings) => {
  expect(walletRows(dates.map((created_at) => ({ created_at }))).map(({ heading }) => heading)).toEqual(headings);
});

// Fractions are cut off, which leaves nothing of 0.9.
test.each([
  ['100.9', 100],
  ['١٠٠', 100],
  [' 25 AED', 25],
  ['0.9', null],
  ['-5', null],
  ['9'.repeat(30), null],
])('a top-up of %p is for %p', (text, amount) => {
  expect(topUpAmount(text)).toBe(amount);
});
