import type { BlogPost } from '@/types/blog';

import { decoded, idAfter, pathOf } from '../links/parts';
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
export const linkedActivityId = (link: string): string | null => idAfter(pathOf(link), '/activities/');

const pageOf = (address = '') => decoded(pathOf(address)).replace(/\/+$/, '');

/** The post that a link to the web site means, whatever its query adds. */
export function postAt(posts: readonly BlogPost[], link: string | undefined): BlogPost | undefined {
  const page = pageOf(link);
  return page ? posts.find(({ links }) => pageOf(links[0]?.url) === page) : undefined;
}
