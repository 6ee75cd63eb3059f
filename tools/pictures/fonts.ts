import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { assets } from './paths';

const load = createRequire(__filename);
const subsetFont: (font: Buffer, text: string, options: { targetFormat: 'sfnt' }) => Promise<Buffer> =
  load('subset-font');

const tajawal = (face: string) => load.resolve(`@expo-google-fonts/tajawal/${face}/Tajawal_${face}.ttf`);
const baloo = (face: string) => load.resolve(`@expo-google-fonts/baloo-bhaijaan-2/${face}/BalooBhaijaan2_${face}.ttf`);

/** The only font that lettering in pictures can use, so that they come out the same on every machine. */
export const letteringFont = baloo('800ExtraBold');

const fonts = {
  'arabic.ttf': tajawal('400Regular'),
  'arabic-bold.ttf': tajawal('700Bold'),
  'playful.ttf': baloo('700Bold'),
  'poster.ttf': load.resolve('@expo-google-fonts/lalezar/Lalezar_400Regular.ttf'),
};

const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => String.fromCodePoint(from + i)).join('');
const letters = `${range(0x20, 0x7e)}${range(0x621, 0x652)}${range(0x660, 0x66c)}\u00a0،؛؟ڤپچگé«»–—‘’“”•…×`;

/** Cuts the fonts down to English and Arabic. */
export async function writeFonts() {
  for (const [name, source] of Object.entries(fonts)) {
    writeFileSync(
      join(assets, 'fonts', name),
      await subsetFont(readFileSync(source), letters, { targetFormat: 'sfnt' }),
    );
  }
}
