import { act, fireEvent, render, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';

import { App } from '@/App';
import { device } from '@/platform/device';
import { push } from '@/platform/push';
import { touchAfter } from '@/platform/touch';
import { UserStore } from '@/stores';

import { cities } from '../../server/data/cities';

// A phone's network is native, so the replies are given here.
jest.mock('@/services/api/http', () => ({
  ...jest.requireActual('@/services/api/http'),
  send: async ({ url }: { url: string }) => ({ status: 200, data: url.includes('/tenants') ? mockCities : {} }),
}));
const mockCities = cities;

let mockFailure = () => {};
const mockQuestion = jest.fn(() => new Promise((_, reject) => (mockFailure = () => reject(new Error('No answer')))));
jest.mock('expo-tracking-transparency', () => ({
  isAvailable: () => true,
  getTrackingPermissionsAsync: async () => ({ status: 'undetermined' }),
  requestTrackingPermissionsAsync: () => mockQuestion(),
}));
jest.mock('@/platform/push', () => ({ push: { start: () => () => {}, requestToken: jest.fn(async () => 'token') } }));

test('with the phone’s own facilities, a first start asks for the city and takes it', async () => {
  for (const level of ['log', 'info'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  render(<App />);
  await waitForElementToBeRemoved(() => screen.queryByTestId('start-animation'), { timeout: 60_000 });

  // iOS asks about notifications only once the question about tracking has settled, and that one must come but once.
  const isAsking = device.os === 'ios';
  expect(mockQuestion).toHaveBeenCalledTimes(isAsking ? 1 : 0);
  expect(push.requestToken).toHaveBeenCalledTimes(isAsking ? 0 : 1);
  mockFailure();
  await waitFor(() => expect(push.requestToken).toHaveBeenCalledTimes(1));

  fireEvent.press(await screen.findByText('Choose your preferred city', {}, { timeout: 60_000 }));
  fireEvent.press(await screen.findByText('Dubai, دبي'));
  fireEvent.press(screen.getByText('Continue'));

  const tab = await screen.findByLabelText('My Tickets');
  // Apple's sheet counts on every touch being heard.
  const touched = jest.fn();
  void touchAfter(0).then(touched);
  await waitFor(() => {
    fireEvent(tab, 'touchStart');
    expect(touched).toHaveBeenCalled();
  });
  expect(UserStore.account.tenant).toMatchObject({ id: 1, locale: 'en', currency: 'AED' });
  // The delayed save and search must not outlive the test.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
}, 120_000);
