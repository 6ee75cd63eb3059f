/*
 * Shrinks a picture by drawing it on a canvas, and answers the JPEG as an object URL.
 */
import type { ResizePhoto } from './types';

function fitted({ width, height }: HTMLImageElement, side: number) {
  // With a side of 1000, 4000 × 3000 is scaled by 0.25 to 1000 × 750; the 1 keeps smaller pictures
  // from growing.
  const scale = Math.min(1, side / Math.max(width, height));
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}

export const resizePhoto: ResizePhoto = async (original, side, quality) => {
  // An image element, since `createImageBitmap` refuses SVG files.
  const picture = Object.assign(new Image(), { src: original });
  // Until then the size is unknown. An unreadable picture rejects here.
  await picture.decode();
  const { width, height } = fitted(picture, side);
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, width, height);
  const uri = URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
  return { uri, fileName: `${uri.slice(uri.lastIndexOf('/') + 1)}.jpg` };
};
