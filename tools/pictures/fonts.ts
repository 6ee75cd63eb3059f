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
  'arabic.ttf': tajawal('500Medium'),
  'arabic-bold.ttf': tajawal('700Bold'),
  'playful.ttf': baloo('600SemiBold'),
  'poster.ttf': letteringFont,
};

const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => String.fromCodePoint(from + i)).join('');
const letters = `${range(0x20, 0x7e)}${range(0x621, 0x652)}${range(0x660, 0x66c)}\u00a0،؛؟ڤپچگé«»–—‘’“”•·…×`;

/** Tajawal's own line is lower than its letters: they stand too high in buttons, and phones cut off their tops. */
function centreOnLine(font: Buffer) {
  const lineAt: Partial<Record<string, number>> = { hhea: 4, 'OS/2': 68 };
  for (let entry = 12; entry < 12 + font.readUInt16BE(4) * 16; entry += 16) {
    const field = lineAt[font.toString('latin1', entry, entry + 4)];
    if (field === undefined) continue;
    const [table, length] = [font.readUInt32BE(entry + 8), font.readUInt32BE(entry + 12)];
    const [ascent, descent, gap] = [940, -440, 0];
    [ascent, descent, gap].forEach((value, index) => font.writeInt16BE(value, table + field + index * 2));
    let checksum = 0;
    for (let word = table; word < table + length; word += 4) checksum = (checksum + font.readUInt32BE(word)) >>> 0;
    font.writeUInt32BE(checksum, entry + 4);
  }
}

/** Cuts the fonts down to English and Arabic. */
export async function writeFonts() {
  for (const [name, source] of Object.entries(fonts)) {
    const font = await subsetFont(readFileSync(source), letters, { targetFormat: 'sfnt' });
    if (name.startsWith('arabic')) centreOnLine(font);
    writeFileSync(join(assets, 'fonts', name), font);
  }
}
