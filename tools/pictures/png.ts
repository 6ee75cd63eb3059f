import { crc32, deflateSync } from 'node:zlib';

import type { RenderedImage } from '@resvg/resvg-js';

const SIGNATURE = Buffer.from('89504e470d0a1a0a', 'hex');
const EIGHT_BIT_RGBA = Buffer.from([8, 6, 0, 0, 0]);

function word(value: number) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

function chunk(type: string, ...data: Buffer[]) {
  const body = Buffer.concat([Buffer.from(type), ...data]);
  return Buffer.concat([word(body.length - type.length), body, word(crc32(body))]);
}

/** Flat drawings pack best with their rows unfiltered: a good third smaller than the renderer's own files. */
export function packed({ width, height, pixels }: RenderedImage) {
  const stride = width * 4;
  const rows = Buffer.alloc((stride + 1) * height);
  for (let index = 0; index < pixels.length; index += 4) {
    const target = index + Math.floor(index / stride) + 1;
    const alpha = pixels[index + 3] ?? 0;
    if (alpha === 0) continue;
    // The renderer's colours are multiplied by their opacity; a file's are not.
    for (let channel = 0; channel < 3; channel++)
      rows[target + channel] = Math.round(((pixels[index + channel] ?? 0) * 255) / alpha);
    rows[target + 3] = alpha;
  }
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', word(width), word(height), EIGHT_BIT_RGBA),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND'),
  ]);
}
