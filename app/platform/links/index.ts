import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

import { device } from '../device';
import type { Links } from './types';
import { report, reportFirst } from './waitingLink';

/** iOS 16 takes no address with blanks, Arabic letters, a "%" of its own or two "#". What is encoded already stays. */
const encoded = (url: string) =>
  encodeURI(url.replace(/\s/g, ' '))
    .replace(/%25(?=[\da-f]{2})/gi, '%')
    .replace(/#.*/, (fragment) => `#${fragment.slice(1).replaceAll('#', '%23')}`);

export const links: Links = {
  open: async (url) => void (await Linking.openURL(encoded(url))),
  async openInBrowser(url) {
    // iOS never hands an app its own link.
    if (device.os === 'ios') return links.open(url);
    const found = await getCustomTabsSupportingBrowsersAsync();
    const browserPackage =
      found.defaultBrowserPackage ??
      found.preferredBrowserPackage ??
      found.browserPackages[0] ??
      found.servicePackages[0];
    if (!browserPackage) throw new Error('There is no browser.');
    await openBrowserAsync(encoded(url), { browserPackage });
  },
  canOpen: (url) => Linking.canOpenURL(encoded(url)).catch(() => false),
  onOpened(listener) {
    let listening = true;
    void reportFirst(
      () => Linking.getInitialURL(),
      listener,
      () => listening,
    );
    const subscription = Linking.addEventListener('url', ({ url }) => void report(url, listener));
    return () => {
      listening = false;
      subscription.remove();
    };
  },
};
