import { Asset } from 'expo-asset';

import { record } from '../standIn';
import type { PlaySound } from './types';

/**
 * Takes a new audio element per call, so a sound can overlap itself. A browser may refuse to play
 * before the first click, hence the catch.
 */
export const playSound: PlaySound = (source) => {
  const { uri } = Asset.fromModule(source);
  record('sound', 'play', { uri });
  new Audio(uri).play().catch(() => console.info('A sound did not play.'));
};
