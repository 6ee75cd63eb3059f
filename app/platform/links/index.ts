import { Linking } from 'react-native';

import type { Links } from './types';

let initialReported = false;

export const links: Links = {
  open: async (url) => void (await Linking.openURL(url)),
  canOpen: (url) => Linking.canOpenURL(url).catch(() => false),
  onOpened(listener) {
    let listening = true;
    void Linking.getInitialURL().then((url) => {
      if (!url || !listening || initialReported) return;
      initialReported = true;
      listener(url);
    });
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => {
      listening = false;
      subscription.remove();
    };
  },
};
