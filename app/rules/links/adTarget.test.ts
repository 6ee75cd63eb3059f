/*
 * Pins whether an advert's link leads to a screen, a web page or nowhere. A category id that is no
 * number rules out the web page too, while an unusable activity id such as ".." falls back to it.
 * Links that are neither http nor https, and name no screen, lead nowhere.
 */
import { adTarget } from './adTarget';

const site = 'https://app.tavo.test';

test.each([
  [`${site}/activities/12?locale=en`, { kind: 'activity', id: '12' }],
  ['https://dashboard.tavo.test/activities/activity/12/edit', { kind: 'activity', id: '12' }],
  [`${site}/categories/3/activities/12#top`, { kind: 'activity', id: '12' }],
  [`${site}/sub_buckets/4?locale=ar`, { kind: 'bucket', id: '4' }],
  [`${site}/categories/12`, { kind: 'category', id: '12' }],
  [`${site}/categories/12a`, null],
  [`${site}/packages/9?mode=simple`, { kind: 'package', id: '9' }],
  [`${site}/activities/../users`, { kind: 'page', address: `${site}/activities/../users` }],
  [`${site}/blog/summer-activities`, { kind: 'page', address: `${site}/blog/summer-activities` }],
  ['javascript:alert(1)//https://tavo.test', null],
  ['file:///etc/hosts', null],
  [null, null],
])('%s', (link, expected) => expect(adTarget(link)).toEqual(expected));
