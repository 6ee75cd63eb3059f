/** What the bundler makes of a picture file: a number on phones, an address in the browser. */
export type PictureSource = number | { uri: string; width: number; height: number };

export interface Picture {
  readonly src: PictureSource;
  readonly w?: number;
  readonly h?: number;
}

export interface SizedPicture extends Picture {
  readonly w: number;
  readonly h: number;
}

/** Phones pick the file for their density. The browser is handed the 1× file, which looks blurred on a phone. */
function sharp(source: PictureSource): PictureSource {
  if (typeof source !== 'object' || !source.uri) return source;
  return { ...source, uri: source.uri.replace(/\.png$/, '@3x.png') };
}

export function picture(source: PictureSource): Picture;
export function picture(source: PictureSource, w: number, h: number): SizedPicture;
export function picture(source: PictureSource, w?: number, h?: number): Picture {
  return { src: sharp(source), w, h };
}
