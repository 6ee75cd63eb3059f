import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

import { device } from '@/platform/device';
import { openOutside } from '@/services/openOutside';

jest.mock('@/theme/settings', () => {
  const { settings } = jest.requireActual('@/theme/settings');
  return { settings: { ...settings, siteUrl: 'https://www.example.test' } };
});
jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['a.browser'], servicePackages: [] }),
  openBrowserAsync: jest.fn(),
}));

test.each([
  ['https://www.example.test/privacy/', true],
  ['https://www.example.test.partner.test/offer', false],
  ['tel:+971 4 000 0000', false],
])('%s leaves the app, and never comes back as a link', async (address, isOwn) => {
  jest.clearAllMocks();
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  openOutside(address);
  await new Promise((resolve) => setTimeout(resolve));

  const needsBrowser = isOwn && device.os === 'android';
  expect(jest.mocked(openBrowserAsync).mock.calls).toEqual(
    needsBrowser ? [[address, { browserPackage: 'a.browser' }]] : [],
  );
  expect(openURL.mock.calls).toEqual(needsBrowser ? [] : [[address.replaceAll(' ', '%20')]]);
});
