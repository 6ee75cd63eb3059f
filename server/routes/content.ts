import { type Context, Hono } from 'hono';

import type { BucketDetails } from '../../app/types/home';
import { detailsOf } from '../catalogue/details';
import { collectionsOf, IDS_PER_CITY, packageById, packageRecord } from '../catalogue/promotions';
import { activityRowsOf, extraRowsOf, vendorRowOf } from '../catalogue/rows';
import { activityById } from '../catalogue/summary';
import { areasOf, categoriesOf } from '../catalogue/taxonomy';
import { vendorPage } from '../catalogue/vendors';
import { anonymousViewOf } from '../catalogue/view';
import { found } from '../support/http';
import type { World } from '../world';

export function contentRoutes(world: World) {
  const viewOf = (c: Context) => anonymousViewOf(c, world);

  /** A row of the home or a collection, in its own city whichever city asks. */
  function listOf(c: Context) {
    const id = Number(c.req.param('id'));
    const view = { ...viewOf(c), cityId: Math.floor(id / IDS_PER_CITY) };
    const extraRows = Object.values(extraRowsOf(view, [])).flatMap((rows) => (typeof rows === 'number' ? [] : rows));
    const lists = [...activityRowsOf(view), ...extraRows, ...collectionsOf(view)];
    const list = found(
      lists.find((entry) => entry.id === id),
      'Bucket',
    );
    return { view, list: { avatar_url: list.activities[0]?.attachment_large, tenant: view.cityId, ...list } };
  }

  return new Hono()
    .get('/api/v2/areas/', (c) => c.json({ areas: areasOf(viewOf(c)) }))

    .get('/api/v2/categories/', (c) =>
      c.json({ categories: c.req.query('page') === '1' ? categoriesOf(viewOf(c)) : [] }),
    )

    .get('/api/v1/buckets/:id', (c) => {
      const { view, list } = listOf(c);
      const { activities, ...header } = list;
      const names = [...new Set(activities.map(({ categories }) => categories[0]))];
      const strips = names.map((name, index) => ({
        id: index + 1,
        name,
        activities: activities.filter(({ categories }) => categories[0] === name),
      }));
      return c.json({ ...header, sub_buckets: [...strips, vendorRowOf(view)] } satisfies BucketDetails);
    })

    .get('/api/v1/sub_buckets/:id', (c) => c.json(listOf(c).list))

    .get('/api/v1/activities/:id', (c) => c.json(detailsOf(activityById(world, c.req.param('id')), viewOf(c))))

    .post('/api/v1/activities/:id/views', (c) => {
      activityById(world, c.req.param('id')).views += 1;
      return c.text('OK');
    })

    .get('/api/v1/companies/:id', (c) => c.json(vendorPage(Number(c.req.param('id')), viewOf(c))))

    .get('/api/v1/packages/:id', (c) => c.json(packageRecord(packageById(world, c.req.param('id')), viewOf(c))));
}
