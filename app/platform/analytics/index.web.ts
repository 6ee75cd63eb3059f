/*
 * Records each event with its properties as given, not flattened.
 */
import { record } from '../standIn';
import type { Analytics } from './types';

export const analytics: Analytics = {
  logEvent: async (name, properties) => record('analytics', 'logEvent', { name, properties }),
};
