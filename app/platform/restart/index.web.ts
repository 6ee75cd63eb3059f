/*
 * Records the restart and, where there is a page, reloads it after keeping the link.
 */
import { keepWaitingLink } from '../links/waitingLink';
import { isWithoutPage, record } from '../standIn';
import type { Restart } from './types';

export const restart: Restart = () => {
  record('restart', 'restart');
  if (!isWithoutPage) void keepWaitingLink().then(() => window.location.reload());
};
