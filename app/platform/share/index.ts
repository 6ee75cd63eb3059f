/*
 * Opens the phone's share sheet and answers whether it reported a share.
 */
import { Share as Sheet } from 'react-native';

import { device } from '../device';
import type { Share } from './types';

export type { ShareRequest } from './types';

export const share: Share = async ({ url, message, title }) => {
  // Android ignores `url`.
  const content = device.os === 'ios' ? { url, message, title } : { message: `${message} ${url}`, title };
  // `dialogTitle` is read on Android, `subject` on iOS when the share becomes an e-mail.
  const { action } = await Sheet.share(content, { dialogTitle: title, subject: title });
  return action === Sheet.sharedAction;
};
