// `npm run sounds`: writes the card game's sounds under app/assets/sounds.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { assets } from '../pictures/paths';

const RATE = 22_050;
const ATTACK = 0.004;
const LOUDEST = 0.7;

/** Times are in seconds; the pitch counts semitones from the C above middle C. */
type Note = [start: number, pitch: number, length: number];

const sounds: Record<string, Note[]> = {
  click: [[0, 7, 0.09]],
  win: [
    [0, 0, 0.3],
    [0.11, 4, 0.3],
    [0.22, 7, 0.3],
    [0.33, 12, 0.3],
    [0.52, 7, 0.7],
    [0.52, 12, 0.7],
    [0.52, 16, 0.7],
  ],
  // A friendly "uh-oh": the player is a small child.
  lose: [
    [0, -5, 0.3],
    [0.2, -8, 0.5],
  ],
};

/** A struck wooden bar: its overtone dies first, and it ends in silence, so nothing crackles. */
function struck([start, pitch, length]: Note, time: number) {
  const age = time - start;
  if (age < 0 || age > length) return 0;
  const phase = 2 * Math.PI * 523.25 * 2 ** (pitch / 12) * age;
  const left = 1 - age / length;
  return Math.min(1, age / ATTACK) * (Math.sin(phase) * left ** 2 + 0.3 * Math.sin(4 * phase) * left ** 8);
}

function samplesOf(notes: Note[]) {
  const seconds = Math.max(...notes.map(([start, , length]) => start + length));
  const samples = Array.from({ length: Math.ceil(seconds * RATE) }, (_, index) =>
    notes.reduce((sum, note) => sum + struck(note, index / RATE), 0),
  );
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  return samples.map((sample) => (sample / peak) * LOUDEST);
}

/** One channel of 16 bits. */
function wav(samples: number[]) {
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  const format = { length: 16, plain: 1, channels: 1, bytesPerSample: 2 };
  file.writeUInt32LE(format.length, 16);
  file.writeUInt16LE(format.plain, 20);
  file.writeUInt16LE(format.channels, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * format.bytesPerSample, 28);
  file.writeUInt16LE(format.bytesPerSample, 32);
  file.writeUInt16LE(format.bytesPerSample * 8, 34);
  file.write('data', 36);
  file.writeUInt32LE(file.length - 44, 40);
  samples.forEach((sample, index) => file.writeInt16LE(Math.round(sample * 0x7fff), 44 + index * 2));
  return file;
}

mkdirSync(join(assets, 'sounds'), { recursive: true });
for (const [name, notes] of Object.entries(sounds)) {
  writeFileSync(join(assets, 'sounds', `${name}.wav`), wav(samplesOf(notes)));
}
console.log(`${Object.keys(sounds).length} sounds.`);
