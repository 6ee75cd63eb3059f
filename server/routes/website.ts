import { Hono } from 'hono';
import { html } from 'hono/html';

import { activityById } from '../catalogue/summary';
import { pictureOf } from '../catalogue/view';
import { posts } from '../data/blog';
import { companies } from '../data/catalogue/companies';
import { ticketDocument } from '../payments/documents';
import { found, originOf } from '../support/http';
import type { World } from '../world';

const WEEK = 7 * 86_400_000;

const page = (title: string, text: string) =>
  html`<!doctype html>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <body style="font-family: sans-serif; margin: 24px">
      <h1>${title}</h1>
      <p>${text}</p>
    </body>`;

const player = (still: string) =>
  html`<!doctype html>
    <meta name="viewport" content="width=device-width" />
    <body
      style="margin: 0; height: 100vh; display: grid; place-items: center; background: url(${still}) center / cover"
    >
      <p style="padding: 10px 16px; border-radius: 20px; background: #000a; color: #fff; font: 14px sans-serif">
        This page stands for the video.
      </p>
    </body>`;

function feedItem(
  { slug, scene, title, summary, tips, activityId }: (typeof posts)[number],
  index: number,
  origin: string,
) {
  const address = `${origin}/partners/blog/posts/${slug}`;
  const lead = `<p>${summary.replaceAll('&', '&amp;')}</p>`;
  const content = [
    lead,
    '<h2>What worked for us</h2>',
    `<ol>${tips.map((tip) => `<li>${tip}</li>`).join('')}</ol>`,
    `<img src="${pictureOf({ origin }, scene, index + 1)}" width="600" height="400" alt="">`,
    `<p><strong>Ready to go?</strong> <a href="${origin}/activities/${activityId}">See the activity</a>.</p>`,
  ];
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

const feedOf = (origin: string) => `<?xml version="1.0" encoding="UTF-8"?>
<rss version="2.0" xmlns:content="http://purl.org/rss/1.0/modules/content/" xmlns:dc="http://purl.org/dc/elements/1.1/">
<channel><title>Family days out</title>
${posts.map((post, index) => feedItem(post, index, origin)).join('\n')}
</channel></rss>`;

/** Where the app's links lead: our own pages, the blog, vendors' sites, videos and documents. */
export const websiteRoutes = (world: World) =>
  new Hono()
    .get('/partners/blog/feed', (c) =>
      c.body(feedOf(originOf(c)), 200, { 'Content-Type': 'application/rss+xml; charset=utf-8' }),
    )

    .get('/about', (c) => c.html(page('About TaVO', 'We help parents find things to do with their children.')))

    .get('/terms-and-conditions', (c) => c.html(page('Terms & conditions', 'This page stands for the terms of use.')))

    .get('/privacy/', (c) => c.html(page('Privacy policy', 'This page stands for the privacy policy.')))

    .get('/partners/pages/:name', (c) => c.html(page(c.req.param('name'), 'This page stands for one on another site.')))

    .get('/partners/blog', (c) => c.html(page('Family days out', posts.map(({ title }) => title).join(' · '))))

    .get('/partners/blog/posts/:slug', (c) => {
      const { title, summary } = found(
        posts.find(({ slug }) => slug === c.req.param('slug')),
        'Post',
      );
      return c.html(page(title, summary));
    })

    .get('/partners/vendors/:id', (c) => {
      const { name } = found(
        companies.find(({ id }) => id === Number(c.req.param('id'))),
        'Vendor',
      );
      return c.html(page(name.en, 'This page stands for the vendor’s own web site.'));
    })

    .get('/partners/videos/:id', (c) => {
      const { id, scene } = activityById(world, c.req.param('id'));
      return c.html(player(pictureOf({ origin: originOf(c) }, scene, id + 1)));
    })

    .get('/partners/youtube/watch', (c) => c.html(page('Video', 'This page stands for the video at its host.')))

    .get('/partners/youtube/embed/:id', (c) => c.html(player(pictureOf({ origin: originOf(c) }, 'zoo', 1))))

    .get('/partners/viewer', (c) => {
      const address = c.req.query('url') ?? '';
      const document = found(address.startsWith(`${originOf(c)}/documents/`) ? address : undefined, 'Document');
      return c.html(
        html`<!doctype html>
          <body style="margin: 0; font-family: sans-serif">
            <object data="${document}" type="application/pdf" style="position: fixed; width: 100%; height: 100%">
              <p style="margin: 24px">This page stands for the viewer of <a href="${document}">the document</a>.</p>
            </object>
          </body>`,
      );
    })

    .get('/documents/:file{[0-9]+\\.pdf}', (c) => {
      const { id, name, hours } = activityById(world, Number.parseInt(c.req.param('file'), 10));
      const leaflet = { title: name.en, lines: [`Open ${hours.join(' - ')}`], code: `${originOf(c)}/activities/${id}` };
      return c.body(ticketDocument([leaflet]), 200, { 'Content-Type': 'application/pdf' });
    });
