import { links } from '@/platform/links';
import { settings } from '@/theme/settings';

import { log } from './log';

const secureHostOf = (address: string) => /^https:\/\/([^/?#:]+)/i.exec(address)?.[1]?.toLowerCase();

/** Secure addresses on these hosts can open the app. */
const ownHosts = [settings.siteUrl, settings.apiUrl, settings.dashboardUrl].flatMap((url) => secureHostOf(url) ?? []);

/** Hands a checked address to the browser or another app. Where none takes it, nothing happens. */
export function openOutside(address: string): void {
  const isOwn = ownHosts.includes(secureHostOf(address) ?? '');
  const opening = isOwn ? links.openInBrowser(address) : links.open(address);
  opening.catch((error) => log('Open link error:', error));
}
