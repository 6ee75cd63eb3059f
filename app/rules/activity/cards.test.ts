/*
 * Checks the card helpers by tables of cases: what counts as a missing figure, and how a card's
 * fields choose its button and its price.
 */
import { isDealEligible, labelsOf, listButtonOf, percentOff, ratingOf, wholeCashback } from './cards';

// From "1,200" to 900 saves 300 of 1200, so 25. A missing price turns into NaN, which fails the
// test for more than 0, as a dearer current price does.
test.each([
  [200, 150, 25],
  ['1,200', 900, 25],
  [null, 900, null],
  [0, 10, null],
  [100, null, null],
  [100, 120, null],
])('from %p to %p the saving is %p per cent', (old, current, percent) => {
  expect(percentOff(old, current)).toBe(percent);
});

// Digits must come first, so "up to 5" gives null, while "0" is a real figure.
test.each([
  [12.5, 12],
  ['0', 0],
  ['up to 5', null],
  [null, null],
])('a cashback of %p shows as %p', (cashback, shown) => {
  expect(wholeCashback(cashback)).toBe(shown);
});

// Hidden reviews give false, but shown ones without an average give 0.
test.each([
  [false, 5, false],
  [true, null, 0],
  [true, 3.5, 4],
])('reviews shown %p with an average of %p give the stars %p', (show_reviews, average_rating, stars) => {
  expect(ratingOf({ show_reviews, average_rating })).toBe(stars);
});

const ticket_url = 'https://tickets.test';

// The last row shows that button and price are decided apart: the video flag rules out the link
// and no `book_now` is set, yet a deal with a ticket link allows the price.
test.each([
  [{ book_now: 'tavo' }, false, 'book', true],
  [{ book_now: 'rayna' }, false, 'book', false],
  [{ book_now: 'rayna' }, true, 'book', true],
  [{ book_now: 'booking_platform' }, true, 'book', false],
  [{ ticket_url, book_now: 'rayna' }, false, 'link', false],
  [{ ticket_url, book_now: 'tavo', has_youtube_url: true }, false, 'book', true],
  [{ ticket_url, has_youtube_url: true }, true, null, true],
])('a list card of %j, deal %p, has the button %p and a price: %p', (fields, hasDeal, button, hasPrice) => {
  const activity = { id: 1, ...fields };
  expect([listButtonOf(activity), isDealEligible(activity, hasDeal)]).toEqual([button, hasPrice]);
});

test('without ages the first chip is a category', () => {
  expect(labelsOf('', ['Parks'])).toEqual([{ type: 'category', name: 'Parks' }]);
});
