/*
 * Under test the setup answers at once. Otherwise a dialog offers to copy the text: cancelling
 * answers false, and copying answers true once the clipboard has it.
 */
import { choose } from '../alert/choose';
import { isUnderTest, record, setup } from '../standIn';
import type { Share } from './types';

export type { ShareRequest } from './types';

export const share: Share = async (request) => {
  record('share', 'open', request);
  if (isUnderTest) return setup().share !== 'dismissed';
  const text = `${request.message}\n${request.url}`;
  if ((await choose(request.title, text, { cancel: 'Cancel', copy: 'Copy' })) === 'cancel') return false;
  await navigator.clipboard.writeText(text);
  return true;
};
