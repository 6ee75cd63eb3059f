/*
 * Opens links from the browser and reports incoming ones. An outgoing link is recorded, then
 * matched by scheme; an incoming one comes from the setup, the page's address or the `openLink`
 * control, and reaches listeners through the waiting link's functions.
 */
import { addressParameter, isUnderTest, offerControls, record, setup } from '../standIn';
import type { Links } from './types';
import { report, reportFirst } from './waitingLink';

const SYSTEM_SCHEMES = ['http', 'https', 'tel', 'telprompt', 'mailto', 'sms', 'geo', 'maps', 'market', 'itms-apps'];

const listeners = new Set<Parameters<Links['onOpened']>[0]>();

offerControls({ openLink: (url) => listeners.forEach((listener) => void report(url, listener)) });

/**
 * The colon belongs to the match: "geo" takes "geo:1,2" but not "geology:1".
 */
const canOpen = (url: string) =>
  [...SYSTEM_SCHEMES, ...(setup().installedApps ?? [])].some((scheme) => url.toLowerCase().startsWith(`${scheme}:`));

export const links: Links = {
  async open(url) {
    record('links', 'open', { url });
    if (!canOpen(url)) throw new Error('No app opens this link.');
    if (!isUnderTest && /^(https?|tel|mailto):/i.test(url)) window.open(url, '_blank', 'noopener');
  },
  openInBrowser: (url) => links.open(url),
  canOpen: async (url) => canOpen(url),
  onOpened(listener) {
    listeners.add(listener);
    const askSystem = async () => setup().initialLink ?? addressParameter('link');
    // Membership in the set doubles as the listening flag, so a listener removed while the answer
    // is pending gets no first link.
    void reportFirst(askSystem, listener, () => listeners.has(listener));
    return () => void listeners.delete(listener);
  },
};
