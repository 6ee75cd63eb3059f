import { keepOpenedLink } from '../links/firstLink';
import { isWithoutPage, record } from '../standIn';
import type { Restart } from './types';

export const restart: Restart = () => {
  record('restart', 'restart');
  if (!isWithoutPage) void keepOpenedLink().then(() => window.location.reload());
};
