import { asked } from '@test/stores';

import { analytics } from '@/platform/analytics';
import type { AccountEssentials } from '@/types/account';

import type { EventName } from './events';
import { Segment } from './Segment';
import { Tracking } from './Tracking';

const essentials = { authentication_token: 'token' } as AccountEssentials;
const sent = (facility: string) => asked(facility).filter(({ name }) => name);

function startIn(city: string | null) {
  Segment.init({
    cityName: () => city,
    homeScreen: () => 2,
    profile: () => ({ Name: 'Mona' }),
    essentials: () => essentials,
  });
  return jest.spyOn(Tracking, 'tracker').mockResolvedValue();
}

afterEach(() => jest.restoreAllMocks());

test('an event is stamped and reaches both services and our server', async () => {
  const serverLog = startIn('Dubai');
  await Segment.track('activitySelected', { id: 5, city: 'Riyadh' });
  const properties = { id: 5, city: 'Dubai', version: '2.0', homeType: 'Vertical' };
  expect(sent('engagement')).toMatchObject([{ name: 'activitySelected', properties }]);
  expect(sent('analytics')).toMatchObject([{ name: 'activitySelected', properties }]);
  expect(serverLog.mock.calls).toEqual([[properties, essentials, 'activitySelected']]);
});

test('other events stay away from our server, and have no city before one is chosen', async () => {
  const serverLog = startIn(null);
  await Segment.track('ActivitySelected');
  expect(sent('analytics')[0]?.properties).toEqual({ version: '2.0', homeType: 'Vertical' });
  expect(serverLog).not.toHaveBeenCalled();
});

test('a name that is not on the list goes nowhere', async () => {
  startIn('Dubai');
  await Segment.track('resetFilters' as EventName);
  expect([...sent('engagement'), ...sent('analytics')]).toEqual([]);
});

test('when the statistics service fails, a caller who waits sees it and the server gets nothing', async () => {
  const serverLog = startIn('Dubai');
  jest.spyOn(analytics, 'logEvent').mockRejectedValue(new Error('refused'));
  await expect(Segment.track('reviewAdded')).rejects.toThrow('refused');
  expect(sent('engagement')).toHaveLength(1);
  expect(serverLog).not.toHaveBeenCalled();
});

test("a new account's event carries its profile", () => {
  startIn('Dubai');
  Segment.setAccount({ Name: 'typed', method: 'email' });
  expect(sent('engagement')).toMatchObject([{ name: 'accountCreated', properties: { Name: 'Mona', method: 'email' } }]);
});
