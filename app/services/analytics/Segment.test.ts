/*
 * Checks which events `Segment` sends to the engagement service, the analytics service and our
 * server's log, and with which properties. `startIn` supplies fixed sources with a chosen city and
 * puts a spy in place of `Tracking.tracker`, while `sent` reads what reached the other two.
 */
import { asked } from '@test/stores';

import { analytics } from '@/platform/analytics';
import type { AccountEssentials } from '@/types/account';

import type { EventName } from './events';
import { Segment } from './Segment';
import { Tracking } from './Tracking';

const essentials = { authentication_token: 'token' } as AccountEssentials;
/**
 * Events have a name, so recorded calls without one are left out of the counts.
 */
const sent = (facility: string) => asked(facility).filter(({ name }) => name);

/**
 * These fields may reach the analytics service. The last test expects them there, without the
 * name, phone, e-mail and `FBID` that `profile` adds.
 */
const birthMonths = { Identity: 501, children: ['2020-11'] };
const profile = { ...birthMonths, Name: 'Mona', Phone: '+971501234567', Email: 'mona@example.test', FBID: '7' };

function startIn(city: string | null) {
  Segment.init({
    cityName: () => city,
    homeScreen: () => 2,
    profile: () => profile,
    essentials: () => essentials,
  });
  return jest.spyOn(Tracking, 'tracker').mockResolvedValue();
}

// Without this, the refusing `logEvent` of one test would carry over into the next.
afterEach(() => jest.restoreAllMocks());

test('an event is stamped and reaches both services and our server', async () => {
  const serverLog = startIn('Dubai');
  // The caller's `Riyadh` must give way to `Dubai`, because `track` writes its stamps over the
  // given properties.
  await Segment.track('activitySelected', { id: 5, city: 'Riyadh' });
  const properties = { id: 5, city: 'Dubai', version: '2.0', homeType: 'Vertical' };
  expect(sent('engagement')).toMatchObject([{ name: 'activitySelected', properties }]);
  expect(sent('analytics')).toMatchObject([{ name: 'activitySelected', properties }]);
  expect(serverLog.mock.calls).toEqual([[properties, essentials, 'activitySelected']]);
});

test('other events stay away from our server, and have no city before one is chosen', async () => {
  const serverLog = startIn(null);
  // The capital letter makes this a different event from the one above: it is sent to analytics,
  // but it is not among those for our server.
  await Segment.track('ActivitySelected');
  expect(sent('analytics')[0]?.properties).toEqual({ version: '2.0', homeType: 'Vertical' });
  expect(serverLog).not.toHaveBeenCalled();
});

test('a name that is not on the list goes nowhere', async () => {
  startIn('Dubai');
  // The cast gets an unknown name past the compiler, so that the check at run time is what stops
  // it.
  await Segment.track('resetFilters' as EventName);
  expect([...sent('engagement'), ...sent('analytics')]).toEqual([]);
});

test('when the statistics service fails, a caller who waits sees it and the server gets nothing', async () => {
  const serverLog = startIn('Dubai');
  jest.spyOn(analytics, 'logEvent').mockRejectedValue(new Error('refused'));
  await expect(Segment.track('reviewAdded')).rejects.toThrow('refused');
  // The engagement service is called before the wait for `logEvent`, so it has its event despite
  // the refusal. The server's turn comes after that wait and is never reached.
  expect(sent('engagement')).toHaveLength(1);
  expect(serverLog).not.toHaveBeenCalled();
});

test("a new account's event carries its profile; only the engagement service hears who the family is", () => {
  startIn('Dubai');
  const stamps = { city: 'Dubai', version: '2.0', homeType: 'Vertical' };
  // The profile is copied over the given properties, so `Name` changes from `typed` to `Mona`.
  // Nothing is awaited here, since `send` calls both services before its first pause.
  Segment.setAccount({ Name: 'typed', type: 'tavo', profile_image: 'mona.jpg' });
  expect(sent('engagement')).toMatchObject([{ name: 'accountCreated', properties: { ...profile, type: 'tavo' } }]);
  expect(sent('analytics').map(({ properties }) => properties)).toEqual([{ ...birthMonths, ...stamps, type: 'tavo' }]);
});
