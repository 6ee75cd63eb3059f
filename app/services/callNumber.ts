import { alert } from '@/platform/alert';
import { device } from '@/platform/device';
import { links } from '@/platform/links';

import { log } from './log';
import { openOutside } from './openOutside';

export async function callNumber(number: string): Promise<void> {
  const address = `${device.os === 'ios' ? 'telprompt' : 'tel'}:${number}`;
  try {
    if (await links.canOpen(address)) openOutside(address);
    else alert('Phone number is not available');
  } catch (error) {
    log('Call error:', error);
  }
}
