import type { BlogPost } from '@/types/blog';

import { idAfter } from '../links/parts';
import type { HtmlElement } from '../text/html';

export const cleanedHtml = (content: string | null | undefined): string =>
  (content ?? '')
    .replace(/<p><\/p>/gi, '')
    .replace(/\s{2,}/g, ' ')
    .trim();

/** The web site draws smileys and the trade mark sign as pictures, which would fill the page's width here. */
export function dropSigns({ name, attribs }: HtmlElement): void {
  if (name !== 'img' && name !== 'iframe') return;
  if (attribs.alt === '™') delete attribs.src;
  if (attribs.class === 'wp-smiley') attribs.style = 'display:none';
}

/** The id of the activity that a link inside a post leads to; null for any other link. */
export function linkedActivityId(link: string): string | null {
  const path = /^https?:\/\/[^/?#]*([^?#]*)/i.exec(link)?.[1] ?? '';
  return path.includes('/activities/') ? idAfter(path, '/') : null;
}

/** The post that a link to the web site means. */
export const postAt = (posts: readonly BlogPost[], url: string | undefined): BlogPost | undefined =>
  url ? posts.find(({ links }) => links[0]?.url.includes(url)) : undefined;
