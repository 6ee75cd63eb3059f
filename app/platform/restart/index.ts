import { reloadAppAsync } from 'expo';

import { keepOpenedLink } from '../links/firstLink';
import type { Restart } from './types';

export const restart: Restart = () =>
  void keepOpenedLink()
    .catch(() => console.info('The opened link could not be kept.'))
    .then(() => reloadAppAsync());
