/*
 * Serves the app's pictures: a film from disk, uploads from the world's memory, and adverts and
 * scenes drawn as SVG on request. Names in a path are looked up in the lists of known shapes and
 * scenes, and numbers choose what is drawn.
 */
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import { advertFor, packageAdvertFor } from '../catalogue/adverts';
import { packageById } from '../catalogue/promotions';
import { activityById } from '../catalogue/summary';
import { scenes, sceneSvg } from '../pictures';
import { advertShapes, advertSvg } from '../pictures/adverts';
import { found } from '../support/http';
import type { World } from '../world';

/**
 * Drawn pictures may be cached for a day, which is 86400 seconds.
 */
const SVG = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' };

/**
 * The lower circle is centred on the bottom edge, so only its upper half shows, as shoulders under
 * the head.
 */
const NOBODY = `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96">
<path fill="#E3F4F3" d="M0 0h96v96H0z"/>
<g fill="#9ED9D6"><circle cx="48" cy="38" r="17"/><circle cx="48" cy="96" r="35"/></g></svg>`;

/** The scenes scale freely, so the size that the app asks for (`tr`) only shows in the request log. */
export const pictureRoutes = (world: World) =>
  new Hono()
    .get('/pictures/film.mp4', serveStatic({ root: `${__dirname}/../pictures`, path: 'film.mp4' }))

    .get('/pictures/uploads/:index', (c) => {
      // An index that is out of range or no number finds nothing and is refused.
      const { type, bytes } = found(world.catalogue.uploads[Number(c.req.param('index'))], 'Picture');
      return c.body(bytes, 200, { 'Content-Type': type });
    })

    .get('/pictures/adverts/:locale/:shape/:file{[0-9]+\\.svg}', (c) => {
      // Using find instead of includes gives the text from the path the type of a known shape.
      const shape = found(
        advertShapes.find((name) => name === c.req.param('shape')),
        'Picture',
      );
      // parseInt stops at the dot, so "12.svg" gives 12.
      const id = Number.parseInt(c.req.param('file'), 10);
      const locale = c.req.param('locale') === 'ar' ? 'ar' : 'en';
      // The same number means a package for the package shape and an activity for the others.
      const advert =
        shape === 'package'
          ? packageAdvertFor(packageById(world, id), world, locale)
          : advertFor(activityById(world, id), shape, locale);
      return c.body(advertSvg(shape, advert), 200, SVG);
    })

    .get('/pictures/:scene/:file{[0-9]+\\.svg}', (c) => {
      const scene = found(
        scenes.find((name) => name === c.req.param('scene')),
        'Picture',
      );
      return c.body(sceneSvg(scene, Number.parseInt(c.req.param('file'), 10)), 200, SVG);
    })

    .get('/images/thumb/missing.png', (c) => c.body(NOBODY, 200, SVG));
