import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { ResizePhoto } from './types';

export const resizePhoto: ResizePhoto = async (original, side, quality) => {
  // The bounds hold while it is unpacked: whole, a large photo takes more memory than some phones have.
  const image = await ImageManipulator.manipulate(original, { maxWidth: side, maxHeight: side }).renderAsync();
  const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  return { uri, fileName: uri.slice(uri.lastIndexOf('/') + 1) };
};
