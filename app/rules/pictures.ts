export type PictureKind = 'Activity' | 'Collection' | 'ad_1' | 'adBanner';

const BANNER = { width: 1350, height: 540 };
const CLOUDINARY_SHARE_OF_WINDOW = 0.65;

/** The address under which a picture's host delivers it at the size shown. */
export function sizedPicture(address: string, kind: PictureKind, width: number, windowWidth: number): string {
  if (address.includes('cloudinary')) {
    return address.replace('upload/', `upload/w_${windowWidth * CLOUDINARY_SHARE_OF_WINDOW}/`);
  }
  const size = kind === 'adBanner' ? `h-${(width / BANNER.width) * BANNER.height}` : `w-${width}`;
  return `${address.split('?')[0]}?tr=${size},q-90`;
}

const HOME_CARD = { cloudinaryWidth: 250, shareOfWindow: 0.65 };

export const homeCardPicture = (address: string, windowWidth: number): string =>
  address.includes('cloudinary')
    ? address.replace('upload/', `upload/w_${HOME_CARD.cloudinaryWidth}/`)
    : sizedPicture(address, 'Activity', windowWidth * HOME_CARD.shareOfWindow, windowWidth);

/** A category's tile is sharper than the server's own choice. */
export const tilePicture = (address: string, isWide: boolean, windowWidth: number): string =>
  address.includes('cloudinary')
    ? address.replace('upload/', `upload/w_${isWide ? 600 : 250}/`).replace('/q_30', '/q_90')
    : homeCardPicture(address, windowWidth);

/** Phones refuse plain HTTP, by which image services like to hand out their addresses. A local server has no other. */
export const reachablePicture = (address: string, serverUrl: string): string =>
  /^https:/i.test(serverUrl) ? address.replace(/^http:/i, 'https:') : address;

const HASH_MODULUS = 2n ** 64n;
const HASH_PRIME = 0x100000001b3n;
const HASH_START = 0xcbf29ce484222325n;

/** A file name that stands for the whole address (FNV-1a): last parts such as "cover.jpg" repeat. */
export function cachedPictureName(address: string): string {
  let hash = HASH_START;
  for (let at = 0; at < address.length; at++) {
    hash = ((hash ^ BigInt(address.charCodeAt(at))) * HASH_PRIME) % HASH_MODULUS;
  }
  return `${hash.toString(16)}.jpg`;
}
