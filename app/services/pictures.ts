import { files } from '@/platform/files';
import { storage } from '@/platform/storage';
import { cachedPictureName, type PictureKind, sizedPicture } from '@/rules/pictures';
import { Constants } from '@/theme/constants';

import { log } from './log';

/** The address of a server's picture at the width it is shown. */
export function imageKitSource(address: string | null | undefined, kind: PictureKind, width: number) {
  return address ? sizedPicture(address, kind, width, Constants.width) : undefined;
}

async function logged<Result>(text: string, work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } catch (error) {
    log(text, error);
    throw error;
  }
}

async function findOrDownload(address: string): Promise<string> {
  const known = await logged('Error checking cached image', async () => {
    const copy = await storage.get(address);
    return copy && files.exists(copy) ? copy : null;
  });
  if (known) return known;
  return logged('Error caching image', async () => {
    const copy = await files.download(address, cachedPictureName(address));
    await storage.set(address, copy);
    return copy;
  });
}

// Two cards with one picture must not write the same file at once.
const running = new Map<string, Promise<string>>();

/** The address of a picture's copy on the device, downloaded when there is none. */
export function getCachedImage(address: string): Promise<string> {
  const copy = running.get(address) ?? findOrDownload(address).finally(() => running.delete(address));
  running.set(address, copy);
  return copy;
}
