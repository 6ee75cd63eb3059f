// One code serves phones and the browser, where a file input stands in for camera and library.

/** A JPEG file on the device. */
export interface Photo {
  uri: string;
  fileName: string;
}

/** "refused": no permission; "unavailable": no camera, or the picker failed. */
export type PickResult = Photo | 'cancelled' | 'refused' | 'unavailable';

const PICKER_OPTIONS = { quality: 0.7 };
const UPLOAD_SIDE = 1000;
const UPLOAD_QUALITY = 0.6;

/** A copy that fits into a square of `side` pixels; a smaller picture keeps its size. `quality` is from 0 to 1. */
export async function resizePhoto(uri: string, side: number, quality: number): Promise<Photo> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const context = ImageManipulator.manipulate(uri);
  let image = await context.renderAsync();
  const scale = side / Math.max(image.width, image.height);
  if (scale < 1) {
    const size = { width: Math.ceil(image.width * scale), height: Math.ceil(image.height * scale) };
    image = await context.resize(size).renderAsync();
  }
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  const stem = saved.uri.slice(saved.uri.lastIndexOf('/') + 1).replace(/\..*/, '');
  return { uri: saved.uri, fileName: `${stem}.jpg` };
}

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
