/*
 * Checks the links, titles and messages that `Actions` hands to the share sheet, and how it takes
 * a dismissed sheet or a refused calendar. The tests set the city through `Actions.init` or the
 * device's answers through `window.deviceSetup`, then read what reached the platform with `asked`.
 */
import { asked } from '@test/stores';

import { Constants } from '@/theme/constants';

import { Actions } from './actions';

const activity = { id: 12, name: 'Kayak', location_name: 'Hatta' };

function inCityWith(locale: 'ar' | null) {
  const tenant = { id: 1, name: 'Dubai', country_code: 'AE', locale };
  Actions.init({ account: () => ({ authentication_token: null, tenant }) });
}

// Each row holds the path, the title and the call. `A&B` must arrive as `A%26B`, or its `&` would
// begin another parameter, and the package title keeps the trailing space that `sharePackage`
// adds.
test.each([
  ['/activities/12?locale=ar', 'Kayak - Hatta', () => Actions.share(activity)],
  ['/activities/12?review_id=3', 'Kayak - Hatta', () => Actions.shareReview(activity, 3)],
  ['/activities/12?referral_code=A%26B&locale=ar', 'TAVO', () => Actions.shareActivityReferral(activity, 'A&B')],
  ['/sub_buckets/4?locale=ar', 'Kayak', () => Actions.shareBucket({ id: 4, name: 'Kayak' })],
  ['/packages/9?mode=simple', 'Kayak ', () => Actions.sharePackage({ id: 9, title: 'Kayak', mode: 'simple' })],
])('shares %s', async (path, title, share) => {
  inCityWith('ar');
  await share();
  expect(asked('share')).toMatchObject([
    { url: Constants.api_url + path, title, message: expect.stringContaining('found this Kayak on') },
  ]);
});

test('a city without a language shares English links', async () => {
  inCityWith(null);
  await Actions.share(activity);
  expect(asked('share')[0]?.url).toMatch(/\?locale=en$/);
});

test('a dismissed sheet does not count as a shared reservation', async () => {
  const onShared = jest.fn();
  window.deviceSetup = { share: 'dismissed' };
  await Actions.shareReservation('https://tavo.test/r/1', onShared);
  expect(onShared).not.toHaveBeenCalled();
  // With the setup emptied the sheet completes, so the single call counted below comes from this
  // second share.
  window.deviceSetup = {};
  await Actions.shareReservation('https://tavo.test/r/1', onShared);
  expect(onShared).toHaveBeenCalledTimes(1);
});

// `addToCalendar` catches the refusal itself, so the awaited call resolves and only the alert
// shows what happened.
test('a refused calendar is explained', async () => {
  window.deviceSetup = { calendar: 'denied' };
  await Actions.addToCalendar(activity, {});
  expect(asked('alert')).toMatchObject([{ title: 'No permission', buttons: ['Ok'] }]);
});
