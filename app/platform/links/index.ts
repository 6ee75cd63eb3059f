import { clearInitialURL, getLinkingURL } from 'expo-linking';
import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

import { encodedAddress } from '@/rules/links/encodedAddress';

import { device } from '../device';
import type { Links } from './types';
import { report, reportFirst } from './waitingLink';

export const links: Links = {
  open: async (url) => void (await Linking.openURL(encodedAddress(url))),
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
    await openBrowserAsync(encodedAddress(url), { browserPackage });
  },
  canOpen: (url) => Linking.canOpenURL(encodedAddress(url)).catch(() => false),
  onOpened(listener) {
    let listening = true;
    // React Native drops a link that comes before anybody listens: that of a push message which starts the app on iOS, or
    // of a window that is made anew for it. It is read at once: a link that comes from here on is reported, and kept too.
    const early = getLinkingURL();
    // Each link is forgotten once it is known, or it would open again with the next window.
    clearInitialURL();
    void reportFirst(
      () => Linking.getInitialURL(),
      listener,
      () => listening,
      early,
    );
    const subscription = Linking.addEventListener('url', ({ url }) => {
      clearInitialURL();
      void report(url, listener);
    });
    return () => {
      listening = false;
      subscription.remove();
    };
  },
};
