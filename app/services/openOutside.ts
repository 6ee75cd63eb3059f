import { links } from '@/platform/links';

import { log } from './log';

/** Hands a checked address to the browser or another app. Where none takes it, nothing happens. */
export function openOutside(address: string): void {
  links.open(address).catch((error) => log('Open link error:', error));
}
