/*
 * Checks how addresses leave the app, by both ways out. The first test hands an address to
 * openOutside and looks at which way it took: on Android the app's own site goes to a named
 * browser, and the other addresses go to the system through Linking. The second sends addresses
 * through links.open and links.canOpen and expects the same escaped form from both. The mocked
 * siteUrl decides what counts as the app's own site.
 */
import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { openOutside } from '@/services/openOutside';

jest.mock('@/theme/settings', () => {
  const { settings } = jest.requireActual('@/theme/settings');
  return { settings: { ...settings, siteUrl: 'https://www.example.test' } };
});
jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['a.browser'], servicePackages: [] }),
  openBrowserAsync: jest.fn(),
}));

// The second address begins with the same characters as the own site, but its host goes on to
// partner.test, so comparing only the start of the text would misjudge it.
test.each([
  ['https://www.example.test/privacy/', true],
  ['https://www.example.test.partner.test/offer', false],
  ['tel:+971 4 000 0000', false],
])('%s leaves the app, and never comes back as a link', async (address, isOwn) => {
  jest.clearAllMocks();
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  openOutside(address);
  // openOutside isn't awaited here, so one turn of the timer queue lets its promises settle before
  // the calls are counted.
  await new Promise((resolve) => setTimeout(resolve));

  const needsBrowser = isOwn && device.os === 'android';
  expect(jest.mocked(openBrowserAsync).mock.calls).toEqual(
    needsBrowser ? [[address, { browserPackage: 'a.browser' }]] : [],
  );
  expect(openURL.mock.calls).toEqual(needsBrowser ? [] : [[address.replaceAll(' ', '%20')]]);
});

// Escapes that are already valid stay as they are (%41, %20), while a stray percent sign becomes
// %25, so 50% ends as 50%25. Only the first # may start a fragment; the second becomes %23. Half
// of a surrogate pair can't be encoded and turns into the replacement character, %EF%BF%BD.
test.each([
  ['https://partner.test/عرض 50%?a=b#c#d', 'https://partner.test/%D8%B9%D8%B1%D8%B6%2050%25?a=b#c%23d'],
  ['https://partner.test/%41%20%2541?q[a]=%zz', 'https://partner.test/%41%20%2541?q%5Ba%5D=%25zz'],
  ["mailto:a+b@partner.test?subject=It's 5% off", "mailto:a+b@partner.test?subject=It's%205%25%20off"],
  ['whatsapp://send?phone=+9711', 'whatsapp://send?phone=+9711'],
  ['https://partner.test/cut-\uD83D', 'https://partner.test/cut-%EF%BF%BD'],
])('%s reaches the system as an address that iOS 16 takes', async (address, expected) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const canOpenURL = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  await links.open(address);
  await links.canOpen(address);
  expect([openURL.mock.lastCall, canOpenURL.mock.lastCall]).toEqual([[expected], [expected]]);
});
