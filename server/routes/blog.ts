/*
 * Renders a fixed list of posts as an RSS feed, an index page and single post pages. The feed is
 * assembled as plain strings in feedItem and feedOf, while the pages use Hono's html templates
 * inside the shared article layout. Nothing is stored: each request rebuilds its answer from the
 * posts, and a post's place in the list decides its feed date and pictures.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

import { pictureOf } from '../catalogue/view';
import { posts } from '../data/blog';
import { found, originOf } from '../support/http';
import { article } from '../support/page';

/**
 * A week in milliseconds, 604,800,000, the unit that Date arithmetic works in.
 */
const WEEK = 7 * 86_400_000;

/**
 * Builds one feed entry. The index sets the date, counted back from the moment of the request: the
 * first post is one week old, the second two. Reordering the posts therefore changes their dates
 * and pictures.
 */
function feedItem(
  { slug, scene, title, summary, tips, activityId }: (typeof posts)[number],
  index: number,
  origin: string,
) {
  const address = `${origin}/partners/blog/posts/${slug}`;
  // The summary goes out as HTML inside CDATA, where the XML parser leaves entities alone, so the
  // ampersand has to be escaped for the HTML reader.
  const lead = `<p>${summary.replaceAll('&', '&amp;')}</p>`;
  // The picture in the body uses index + 1, while the one linked from the item uses index, so the
  // two requests to pictureOf differ.
  const content = [
    lead,
    '<h2>What worked for us</h2>',
    `<ol>${tips.map((tip) => `<li>${tip}</li>`).join('')}</ol>`,
    `<img src="${pictureOf({ origin }, scene, index + 1)}" width="600" height="400" alt="">`,
    `<p><strong>Ready to go?</strong> <a href="${origin}/activities/${activityId}">See the activity</a>.</p>`,
  ];
  // The post's address serves as both link and guid, so a changed slug looks like a new post to
  // feed readers. The CDATA sections keep the HTML within from being parsed as part of the feed's
  // XML.
  return `<item>
  <title>${title}</title>
  <link>${address}</link>
  <link>${pictureOf({ origin }, scene, index)}</link>
  <guid>${address}</guid>
  <dc:creator>Huda</dc:creator>
  <pubDate>${new Date(Date.now() - (index + 1) * WEEK).toUTCString()}</pubDate>
  <description><![CDATA[${lead}]]></description>
  <content:encoded><![CDATA[${content.join('\n')}]]></content:encoded>
</item>`;
}

/**
 * The origin is passed down because a feed is read outside the site, where relative addresses
 * would not resolve.
 */
const feedOf = (origin: string) => `<?xml version="1.0" encoding="UTF-8"?>
<rss version="2.0" xmlns:content="http://purl.org/rss/1.0/modules/content/" xmlns:dc="http://purl.org/dc/elements/1.1/">
<channel><title>Family days out</title>
${posts.map((post, index) => feedItem(post, index, origin)).join('\n')}
</channel></rss>`;

/** The web site's blog, which is in English only. */
export const blogRoutes = () =>
  new Hono()
    .basePath('/partners/blog')

    .get('/feed', (c) => c.body(feedOf(originOf(c)), 200, { 'Content-Type': 'application/rss+xml; charset=utf-8' }))

    .get('/', (c) => {
      // The html template escapes the values put into it, and the resulting array can be handed on
      // as page content without joining.
      const list = posts.map(
        ({ slug, title, summary }) =>
          html`<h2><a href="/partners/blog/posts/${slug}">${title}</a></h2>
            <p>${summary}</p>`,
      );
      return c.html(article('en', 'Family days out', 'What worked for us, and what didn’t.', list));
    })

    .get('/posts/:slug', (c) => {
      // The slug must match exactly; found deals with the case where no post has it.
      const { title, summary, tips, scene } = found(
        posts.find(({ slug }) => slug === c.req.param('slug')),
        'Post',
      );
      const content = html`<h2>What worked for us</h2>
        <ol>
          ${tips.map((tip) => html`<li>${tip}</li>`)}
        </ol>
        <img src="${pictureOf({ origin: originOf(c) }, scene, 1)}" alt="" />`;
      return c.html(article('en', title, summary, content));
    });
