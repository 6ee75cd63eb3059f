/*
 * Opens the phone's dialler for a number, or tells the user when it can't; a failed check is
 * logged and not passed on.
 */
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { tell } from '@/services/tell';

import { log } from './log';
import { openOutside } from './openOutside';

export async function callNumber(number: string): Promise<void> {
  const address = `${device.os === 'ios' ? 'telprompt' : 'tel'}:${number}`;
  try {
    if (await links.canOpen(address)) openOutside(address);
    else tell('Phone number is not available');
  } catch (error) {
    log('Call error:', error);
  }
}
