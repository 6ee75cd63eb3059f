/*
 * Keeps the waiting link before the reload; a failure is only logged, and the app reloads anyway.
 */
import { reloadAppAsync } from 'expo';

import { keepWaitingLink } from '../links/waitingLink';
import type { Restart } from './types';

export const restart: Restart = () =>
  void keepWaitingLink()
    .catch(() => console.info('The waiting link could not be kept.'))
    .then(() => reloadAppAsync());
