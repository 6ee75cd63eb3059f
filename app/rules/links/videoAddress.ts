import { withQuery } from '../address';
import { decoded } from './parts';
import { webAddress } from './webAddress';

/** The page of an embedded player that starts at once, without controls or related videos. */
export function videoAddress(link: string | null | undefined): string | null {
  const address = webAddress(link)?.replace(/#.*/s, '');
  return address ? withQuery(address, { rel: 0, controls: 0, showinfo: 0, autoplay: 1 }) : null;
}

/** A page of the video host, in its long or its short form; any other video is a file. */
export const isHostedVideo = (link: string | null | undefined): boolean => !!link?.includes('youtu');

function videoIdOf(link: string): string {
  const [, path = '', query = ''] = /^(?:\w+:\/\/)?[^/?#]*([^?#]*)([^#]*)/.exec(link.trim()) ?? [];
  const id = /[?&]v=([^&]+)/.exec(query)?.[1] ?? path.split('/').filter(Boolean).pop() ?? '';
  return decoded(id);
}

/** The host's muted player for one of its videos; null when the link names none. */
export function embedAddress(link: string | null | undefined, hostUrl: string): string | null {
  const id = videoIdOf(link ?? '');
  return /^\.*$/.test(id) ? null : `${hostUrl}/embed/${encodeURIComponent(id)}?mute=1`;
}
