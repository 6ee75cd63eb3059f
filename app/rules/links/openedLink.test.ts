/*
 * Pins the steps that an opened link turns into, for web addresses and for the app's own scheme.
 * The first table gives links with their targets in order, the second gives links that must yield
 * an empty list.
 */
import { openedLinkTargets } from './openedLink';

const APP = 'https://app.tavo.test';
const hosts = { site: 'https://tavo.test', app: [APP, 'https://dashboard.tavo.test'] };
/**
 * Without a code the field is an empty string, not missing.
 */
const activity = (referral_code = '') => ({ kind: 'activity', id: '7', referral_code });

// Words are looked up in the path alone, so `utm_campaign=packages&next=/bookings/` adds no
// target. The review's id is read from the query, but only right behind "?" or "&", or
// `preview_id` would pass for it.
test.each([
  [`${APP}/activities/7?referral_code=AB12&locale=en`, [activity('AB12')]],
  [`${APP}/activities/7?referral_code=AB12?locale=en`, [activity('AB12')]],
  [`${APP}/activities/7?locale=ar&referral_code=AB12#top`, [activity('AB12')]],
  [`${APP}/activities/7?locale=en`, [activity()]],
  [`${APP}/activities/7/photos`, [activity()]],
  [`${APP}/activities/7?utm_campaign=packages&next=/bookings/`, [activity()]],
  [`${APP}/activities/7?review_id=31`, [activity(), { kind: 'review', id: '7', review_id: '31' }]],
  [`${APP}/activities/7?preview_id=31`, [activity()]],
  ['https://dashboard.tavo.test/tabs/activity/7', [activity()]],
  ['https://tavo.test/activities/7', [activity()]],
  [`${APP}/en/activities/7`, [activity()]],
  ['tavo://tavo/activity/7', [activity()]],
  ['tavo://activity/7?referral_code=AB12', [activity('AB12')]],
  ['tavo:/activity/7', [activity()]],
  ['tavo://bookings', [{ kind: 'bookings' }]],
  [`${APP}/sub_buckets/4?locale=en`, [{ kind: 'collection', id: '4' }]],
  [`${APP}/collections/4/summer`, [{ kind: 'collection', id: '4' }]],
  ['tavo://tavo/explore/4#top', [{ kind: 'collection', id: '4' }]],
  [`${APP}/packages/9?mode=bundle`, [{ kind: 'package', id: '9' }]],
  [`${APP}/bookings`, [{ kind: 'bookings' }]],
  [`${APP}/profile/invitefriends`, [{ kind: 'inviteFriends' }]],
  [`${APP}/game/3?mode=1`, [{ kind: 'game' }]],
  [`${APP}/profile`, [{ kind: 'tabBar' }]],
  ['https://tavo.test/a-game-for-rainy-days/', [{ kind: 'blogPost', url: 'https://tavo.test/a-game-for-rainy-days/' }]],
  ['https://tavo.test/activities', [{ kind: 'blogPost', url: 'https://tavo.test/activities' }]],
  [
    'https://tavo.test/category/activities/indoor',
    [{ kind: 'blogPost', url: 'https://tavo.test/category/activities/indoor' }],
  ],
])('%s', (link, targets) => {
  expect(openedLinkTargets(link, hosts)).toEqual(targets);
});

// In the app's scheme the word is "activity", so "activities" opens nothing there. A word must
// fill its whole segment, which keeps `/games` apart from "game", and the profile of a reservation
// must not open the tab bar.
test.each([
  '',
  'tavo://tavo/activities/7',
  'tavo://activities/7',
  `${APP}/activities/`,
  `${APP}/activities/../users`,
  `${APP}/categories/3/activities/12`,
  `${APP}/packages?mode=bundle`,
  `${APP}/reviews?review_id=31`,
  `${APP}/reservations/12/profile`,
  `${APP}/games`,
  'https://tavo.test/',
  'https://tavo.test.example.org/a-post',
])('"%s" opens nothing', (link) => {
  expect(openedLinkTargets(link, hosts)).toEqual([]);
});
