/*
 * Records when full brightness begins and ends, without changing the screen.
 */
import { record } from '../standIn';
import type { Brightness } from './types';

export const brightness: Brightness = {
  forceFull() {
    record('brightness', 'forceFull');
    return () => record('brightness', 'restore');
  },
};
