import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import type { PlaySound } from './types';

const players = new Map<number, AudioPlayer>();

async function play(source: number): Promise<void> {
  // Android pauses the family's own music unless it is told to mix.
  if (players.size === 0) await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' });
  const played = players.get(source);
  const player = played ?? createAudioPlayer(source);
  players.set(source, player);
  // One that is still loading may never answer a seek.
  await played?.seekTo(0);
  player.play();
}

export const playSound: PlaySound = (source) => void play(source).catch(() => console.info('A sound did not play.'));
