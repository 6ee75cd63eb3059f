/*
 * Checks the date and the heading of an entry in the community's stream.
 */
import { postedText, sentenceOf } from './entries';

// Only a text that begins like an ISO date is formatted; "25 Dec" passes through unchanged.
test.each([
  ['2025-03-14T15:05:00', 'Fri 14 March 2025 03:05 PM'],
  ['25 Dec', '25 Dec'],
  [null, ''],
])('the date %p reads %p', (date, text) => {
  expect(postedText(date)).toBe(text);
});

const words = { photo: 'added photos for', review: 'added a review for', activity: 'added an activity', at: 'at' };
const zoo = { id: 1, name: 'City Zoo', location_name: 'Downtown' };

// The last row's type is a key of `words` but no deed, so only the author is left.
test.each([
  ['photo', zoo, 'Omar added photos for City Zoo at Downtown'],
  ['review', zoo, 'Omar added a review for City Zoo at Downtown'],
  ['review', { ...zoo, location_name: null }, 'Omar added a review for City Zoo'],
  ['activity', zoo, 'Omar added an activity'],
  ['at', zoo, 'Omar'],
])('an entry of the type %s about %j is headed %p', (type, activity, sentence) => {
  expect(sentenceOf({ id: 1, type, author: 'Omar', activity }, words)).toBe(sentence);
});
