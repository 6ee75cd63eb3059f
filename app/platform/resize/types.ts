/** A JPEG file on the device. */
export interface Photo {
  uri: string;
  fileName: string;
}

/** Makes a copy that fits into a square of `side` pixels; a smaller picture keeps its size. `quality` is from 0 to 1. */
export type ResizePhoto = (uri: string, side: number, quality: number) => Promise<Photo>;
