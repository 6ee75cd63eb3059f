import { files } from '@/platform/files';
import { resizePhoto } from '@/platform/resize';
import { storage } from '@/platform/storage';
import { cachedPictureName, type PictureKind, reachablePicture, sizedPicture } from '@/rules/pictures';
import { Constants } from '@/theme/constants';
import { settings } from '@/theme/settings';

import { log } from './log';

/** The address of a server's picture at the width it is shown. */
export function imageKitSource(address: string | null | undefined, kind: PictureKind, width: number) {
  return address ? sizedPicture(address, kind, width, Constants.width) : undefined;
}

/** Where a view finds a picture, a film or a page of the web. */
export const reachable = (address: string) => reachablePicture(address, settings.apiUrl);

/** What a view loads a remote picture from. */
export const pictureSource = (address: string) => ({ uri: reachable(address) });

async function logged<Result>(text: string, work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } catch (error) {
    log(text, error);
    throw error;
  }
}

/** The file remembered under a key, while it exists. */
async function knownFile(key: string): Promise<string | null> {
  const file = await storage.get(key);
  return file && files.exists(file) ? file : null;
}

async function remembered(key: string, file: string): Promise<string> {
  await storage.set(key, file);
  return file;
}

// Two cards with one picture must not write the same file at once.
const running = new Map<string, Promise<string>>();

function findOrMake(key: string, failureText: string, make: () => Promise<string>): Promise<string> {
  const work = async () =>
    (await logged('Error checking cached image', () => knownFile(key))) ??
    logged(failureText, async () => remembered(key, await make()));
  const file = running.get(key) ?? work().finally(() => running.delete(key));
  running.set(key, file);
  return file;
}

/** The address of a picture's copy on the device, downloaded when there is none. */
export const getCachedImage = (address: string) =>
  findOrMake(address, 'Error caching image', () => files.download(address, cachedPictureName(address)));

/** The address of a downloaded picture's smaller copy, made when there is none. */
export const getResizedImage = (copy: string) =>
  findOrMake(`${copy}_800x800`, 'Error resizing image:', async () => (await resizePhoto(copy, 800, 0.8)).uri);
