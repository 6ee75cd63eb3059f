// One code serves phones and the browser, where a file input stands in for camera and library.
import { resizePhoto } from './resize';
import type { Photo } from './resize/types';

export type { Photo };

/** "refused": no permission; "unavailable": no camera, or the picker failed. */
export type PickResult = Photo | 'cancelled' | 'refused' | 'unavailable';

/** The original's copy: with any other quality the picker unpacks the whole photo, and packs it again. */
const PICKER_OPTIONS = { quality: 1 };
const UPLOAD_SIDE = 1000;
const UPLOAD_QUALITY = 0.6;

/** Lets the person take or choose one photo, and shrinks it for an upload. Rejects when it can't be shrunk. */
export async function pickPhoto(source: 'camera' | 'library'): Promise<PickResult> {
  const picker = await import('expo-image-picker');
  if (source === 'camera' && !(await picker.requestCameraPermissionsAsync()).granted) return 'refused';
  const launch = source === 'camera' ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
  const reply = await launch(PICKER_OPTIONS).catch(() => null);
  if (!reply) return 'unavailable';
  const picked = reply.assets?.[0];
  return picked ? resizePhoto(picked.uri, UPLOAD_SIDE, UPLOAD_QUALITY) : 'cancelled';
}
