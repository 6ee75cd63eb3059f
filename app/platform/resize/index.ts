import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import { fitted, type ResizePhoto } from './types';

export const resizePhoto: ResizePhoto = async (original, side, quality) => {
  const context = ImageManipulator.manipulate(original);
  const image = await context.resize(fitted(await context.renderAsync(), side)).renderAsync();
  const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  return { uri, fileName: uri.slice(uri.lastIndexOf('/') + 1) };
};
