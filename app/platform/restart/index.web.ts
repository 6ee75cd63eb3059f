import { record } from '../standIn';
import type { Restart } from './types';

export const restart: Restart = () => {
  record('restart', 'restart');
  // jsdom, where the stores are tested, can't load a page and logs an error when asked to.
  if (!navigator.userAgent.includes('jsdom')) window.location.reload();
};
