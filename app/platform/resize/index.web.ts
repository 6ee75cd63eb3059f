import { fitted, type ResizePhoto } from './types';

export const resizePhoto: ResizePhoto = async (original, side, quality) => {
  // An image element, since `createImageBitmap` refuses SVG files.
  const picture = Object.assign(new Image(), { src: original });
  await picture.decode();
  const { width, height } = fitted(picture, side);
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, width, height);
  const uri = URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
  return { uri, fileName: `${uri.slice(uri.lastIndexOf('/') + 1)}.jpg` };
};
