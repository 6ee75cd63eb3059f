import { withQuery } from '../address';
import { webAddress } from './webAddress';

/** The page of an embedded player that starts at once, without controls or related videos. */
export function videoAddress(link: string | null | undefined): string | null {
  const address = webAddress(link)?.replace(/#.*/s, '');
  return address ? withQuery(address, { rel: 0, controls: 0, showinfo: 0, autoplay: 1 }) : null;
}
