/*
 * Turns the text of a feed into blog posts of one shape, whichever of the two formats it has. The
 * parser's tree is searched for the feed's container, and each item or entry directly below it
 * goes through `readPost`. Where the formats use different names, the order of the names passed to
 * `field` sets which is preferred.
 */
import { DomUtils, parseDocument } from 'htmlparser2';

import type { BlogPost } from '@/types/blog';

type Element = ReturnType<typeof DomUtils.getElementsByTagName>[number];

/**
 * The last argument keeps the search to direct children, so an author's name isn't found as a
 * field of the item. Matches come in document order whatever the order of the names, which is why
 * `field` asks for one name at a time.
 */
const childrenOf = (parent: Element, ...names: string[]) =>
  DomUtils.getElementsByTagName((name) => names.includes(name), parent.children, false);

/**
 * Atom's xhtml type holds its markup as real child elements, whose tags would be lost in the plain
 * text content.
 */
const textOf = (element: Element) =>
  (element.attribs.type === 'xhtml' ? DomUtils.getInnerHTML(element) : DomUtils.textContent(element)).trim();

/** The text of the first of these children that has one: RSS and Atom name the same things differently. */
const field = (parent: Element, ...names: string[]) =>
  names.flatMap((name) => childrenOf(parent, name).map(textOf)).find(Boolean) ?? '';

function readPost(item: Element): BlogPost {
  const linkElements = childrenOf(item, 'link');
  // RSS writes the address as the element's text, Atom in its href attribute.
  const links = linkElements.map((link) => ({ url: link.attribs.href ?? textOf(link), rel: link.attribs.rel ?? '' }));
  // Atom has no enclosure element but marks a link as one. Such a link also stays among the post's
  // links.
  const enclosures = [
    ...childrenOf(item, 'enclosure'),
    ...linkElements.filter((link) => link.attribs.rel === 'enclosure'),
  ];
  return {
    id: field(item, 'guid', 'id') || (links[0]?.url ?? ''),
    title: field(item, 'title'),
    links,
    description: field(item, 'description', 'summary'),
    content: field(item, 'content:encoded', 'content'),
    authors: childrenOf(item, 'author', 'dc:creator').map((author) => ({
      name: field(author, 'name') || textOf(author),
    })),
    categories: childrenOf(item, 'category').map((category) => ({ name: category.attribs.term ?? textOf(category) })),
    published: field(item, 'pubDate', 'dc:date', 'published', 'updated'),
    enclosures: enclosures.map(({ attribs }) => ({
      url: attribs.url ?? attribs.href ?? '',
      length: attribs.length ?? '',
      mimeType: attribs.type ?? '',
    })),
  };
}

/** Reads an RSS 2.0 or Atom feed. Throws on any other text, so that an error page doesn't pass for an empty blog. */
export function rssParse(text: string): { items: BlogPost[] } {
  // In HTML mode tag names would be lowercased, so `pubDate` would not be found, and a link
  // element could hold no text.
  const document = parseDocument(text, { xmlMode: true });
  const [feed] = DomUtils.getElementsByTagName((name) => name === 'channel' || name === 'feed', document, true, 1);
  if (!feed) throw new Error('The text is no feed.');
  return { items: childrenOf(feed, 'item', 'entry').map(readPost) };
}
