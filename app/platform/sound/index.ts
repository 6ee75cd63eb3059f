import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import type { PlaySound } from './types';

const players = new Map<number, AudioPlayer>();

async function play(source: number): Promise<void> {
  if (players.size === 0) await setAudioModeAsync({ playsInSilentMode: true });
  const player = players.get(source) ?? createAudioPlayer(source);
  players.set(source, player);
  await player.seekTo(0);
  player.play();
}

export const playSound: PlaySound = (source) => void play(source).catch(() => console.info('A sound did not play.'));
