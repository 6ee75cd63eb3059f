/*
 * Turns page texts and catalogue entries into HTML pages and PDF leaflets. `viewOf` gives each
 * catalogue page a view in the page's locale, and the page functions choose their texts by it and
 * hand the pieces to `article` or `bare`. An activity's leaflet comes in two forms: a PDF under
 * its own address, and a web page that the viewer finds by taking that address apart.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';

import { detailsOf } from '../catalogue/details';
import { activityById } from '../catalogue/summary';
import { vendorPage } from '../catalogue/vendors';
import { anonymousViewOf, pictureOf, type View } from '../catalogue/view';
import { text } from '../data/catalogue/types';
import { outsidePages, type SitePage, sitePages } from '../data/pages';
import { ticketDocument } from '../payments/documents';
import { found } from '../support/http';
import { article, bare, pageLocaleOf } from '../support/page';
import type { World } from '../world';

function sitePage(c: Context, { title, lead, sections = [] }: SitePage) {
  const locale = pageLocaleOf(c);
  // The `html` template escapes the texts put into it, while finished fragments such as these can
  // be nested without being escaped again.
  const content = sections.map(
    ([heading, paragraph]) =>
      html`<h2>${heading[locale]}</h2>
        <p>${paragraph[locale]}</p>`,
  );
  return c.html(article(locale, title[locale], lead[locale], content));
}

/**
 * This is the player's entire style sheet, as `bare` adds no look of its own; the grid centres the
 * film on a black page.
 */
const PLAYER = `
  body { display: grid; height: 100vh; margin: 0; place-items: center; background: #000 }
  video { width: 100%; max-height: 100%; aspect-ratio: 16 / 9; object-fit: cover }`;

/** The one sample film, behind a still until it runs. It is muted, or no browser would start it by itself. */
const player = (still: string) =>
  bare(
    'en',
    'Video',
    PLAYER,
    html`<video src="/pictures/film.mp4" poster="${still}" autoplay muted loop playsinline></video>`,
  );

function vendorSite(id: number, view: View) {
  const { locale } = view;
  const { name, excerpt, locations, activities } = vendorPage(id, view);
  // A vendor may come without activities or locations; the page then simply lacks those parts.
  const offers = (activities ?? []).map(
    (activity) =>
      html`<h2>${activity.name}</h2>
        <img src="${activity.attachment_large}" alt="" />
        <p>${activity.excerpt}</p>`,
  );
  // The number is marked left-to-right, or an Arabic page could show its plus sign and groups in
  // the wrong order.
  const places = (locations ?? []).map(
    ({ address, phone }) => html`<p>${address}<br /><a href="tel:${phone}" dir="ltr">${phone}</a></p>`,
  );
  const where = html`<h2>${text('Where to find us', 'أين تجدوننا')[locale]}</h2>`;
  return article(locale, name ?? '', excerpt ?? '', [...offers, where, ...places]);
}

/**
 * Parsing stops at the first character that is no digit, so "12.pdf" gives activity 12.
 */
const activityOn = (file: string, { world }: View) => activityById(world, Number.parseInt(file, 10));

function leafletPage(file: string, view: View) {
  const { locale } = view;
  const seed = activityOn(file, view);
  const { description, toptip, notes } = detailsOf(seed, view);
  // The first paragraph of the description is skipped, as the page opens with the excerpt instead.
  // The hours are isolated left-to-right so that opening still stands before closing in Arabic.
  const content = html`<img src="${pictureOf(view, seed.scene, seed.id)}" alt="" />
    ${description?.slice(1).map((paragraph) => html`<p>${paragraph}</p>`)}
    <h2>${text('Good to know', 'معلومات مفيدة')[locale]}</h2>
    <ul>
      <li>${text('Opening hours', 'ساعات العمل')[locale]}: <bdi dir="ltr">${seed.hours.join(' – ')}</bdi></li>
      <li>${toptip}</li>
      <li>${notes}</li>
    </ul>`;
  return article(locale, seed.name[locale], seed.excerpt[locale], content);
}

/** On paper, in English only. */
function leafletDocument(file: string, view: View) {
  const seed = activityOn(file, view);
  // The locale is overridden in a copy of the view, so an Arabic request gets the English
  // description too.
  const description = detailsOf(seed, { ...view, locale: 'en' }).description?.join(' ') ?? '';
  // Breaks the description into lines of at most 51 characters: one that is no space, then up to
  // 50 more, backing up until a space or the end follows, so that lines end with whole words. An
  // empty description matches nothing and leaves only the hours.
  const lines = [`Open ${seed.hours.join(' - ')}`, ...(description.match(/\S.{0,50}(?!\S)/g) ?? [])];
  return ticketDocument([{ title: seed.name.en, lines, code: `${view.origin}/activities/${seed.id}` }]);
}

/** Where the app's links lead: our own pages, vendors' sites, videos and documents. */
export function websiteRoutes(world: World) {
  // The page's locale must be spread after the anonymous view to replace the one in it; it can
  // also come from the cookie or the browser's language.
  const viewOf = (c: Context) => ({ ...anonymousViewOf(c, world), locale: pageLocaleOf(c) });
  return new Hono()
    .get('/about', (c) => sitePage(c, sitePages.about))

    .get('/terms-and-conditions', (c) => sitePage(c, sitePages.terms))

    .get('/privacy/', (c) => sitePage(c, sitePages.privacy))

    .get('/partners/pages/:name', (c) => sitePage(c, found(outsidePages[c.req.param('name')], 'Page')))

    .get('/partners/vendors/:id', (c) => c.html(vendorSite(Number(c.req.param('id')), viewOf(c))))

    .get('/partners/videos/:id', (c) => {
      const { id, scene } = activityById(world, c.req.param('id'));
      return c.html(player(pictureOf(viewOf(c), scene, id + 1)));
    })

    .get('/partners/youtube/:page{watch|embed/.+}', (c) => c.html(player(pictureOf(viewOf(c), 'waterpark', 502))))

    .get('/partners/viewer', (c) => {
      const view = viewOf(c);
      // Cutting at our own documents address leaves the file name, such as "12.pdf". Any other
      // address, or none, leaves undefined, which `found` answers with 404.
      const file = c.req.query('url')?.split(`${view.origin}/documents/`)[1];
      return c.html(leafletPage(found(file, 'Document'), view));
    })

    .get('/documents/:file{[0-9]+\\.pdf}', (c) =>
      c.body(leafletDocument(c.req.param('file'), viewOf(c)), 200, { 'Content-Type': 'application/pdf' }),
    );
}
