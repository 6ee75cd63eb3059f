import type { Context, MiddlewareHandler } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { html, raw } from 'hono/html';

import { type Locale, localeOf } from './http';

const LOCALE = 'locale';

/** The app opens web pages without naming its language, so they speak the one that it last asked in. */
export const rememberLocale: MiddlewareHandler = async (c, next) => {
  await next();
  if (c.req.query(LOCALE) && c.req.path.startsWith('/api/')) setCookie(c, LOCALE, localeOf(c));
};

export const pageLocaleOf = (c: Context): Locale =>
  /^ar/.test(c.req.query(LOCALE) ?? getCookie(c, LOCALE) ?? c.req.header('accept-language') ?? '') ? 'ar' : 'en';

const LOOK = `
  body { margin: 0; background: #fff; color: #323232; font: 16px/1.6 system-ui, sans-serif }
  header { padding: 28px 20px 24px; background: #17756f; color: #fff }
  header > *, main { max-width: 640px; margin: auto }
  h1 { font-size: 26px; line-height: 1.25 }
  header p { margin-top: 8px }
  main { padding: 4px 20px 40px }
  h2 { margin: 28px 0 4px; color: #17756f; font-size: 18px; line-height: 1.4 }
  p { margin: 0 0 8px }
  a { color: #17756f }
  ul, ol { padding-inline-start: 22px }
  img { display: block; width: 100%; margin: 16px 0 10px; border-radius: 12px; aspect-ratio: 3 / 2; object-fit: cover }`;

type Content = ReturnType<typeof html>;

/** A whole page; `look` is its style sheet. */
export const bare = (locale: Locale, title: string, look: string, content: Content) =>
  html`<!doctype html>
    <html lang="${locale}" dir="${locale === 'ar' ? 'rtl' : 'ltr'}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <link rel="icon" href="data:," />
        <title>${title}</title>
        <style>
          ${raw(look)}
        </style>
      </head>
      <body>
        ${content}
      </body>
    </html>`;

/** A page to read: its title and first sentence on the app's colour, and the rest below. */
export const article = (locale: Locale, title: string, lead: string, content: Content | Content[] = []) =>
  bare(
    locale,
    title,
    LOOK,
    html`<header>
        <h1>${title}</h1>
        <p>${lead}</p>
      </header>
      <main>${content}</main>`,
  );
