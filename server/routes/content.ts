/*
 * Serves the browsing content: areas, categories, activities, vendors, packages, and the buckets
 * that group activities. Bucket ids carry their own structure: dividing by IDS_PER_CITY gives the
 * city, and dividing a strip's id by STRIPS_PER_BUCKET gives its bucket. listOf finds a row or
 * collection from such an id, bucketOf splits it into strips, and subBucketOf accepts either sort
 * of id. Nothing about a bucket is stored, so each request rebuilds the lists and must arrive at
 * the same ids.
 */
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

/** The id of a bucket's strip begins with the bucket's own. */
const STRIPS_PER_BUCKET = 100;

export function contentRoutes(world: World) {
  const viewOf = (c: Context) => anonymousViewOf(c, world);

  /** A row of the home or a collection, in its own city whichever city asks. */
  function listOf(c: Context, id: number) {
    // The city from the id replaces the one in the request. If IDS_PER_CITY were 1,000, id 3012
    // would belong to city 3.
    const view = { ...viewOf(c), cityId: Math.floor(id / IDS_PER_CITY) };
    // Some values here are plain numbers, not rows, and are left out.
    const extraRows = Object.values(extraRowsOf(view, [])).flatMap((rows) => (typeof rows === 'number' ? [] : rows));
    // The vendor row lists companies; the empty activities list lets the code below treat it like
    // the other lists.
    const vendorRow = { ...vendorRowOf(view), activities: [] };
    const lists = [...activityRowsOf(view), ...extraRows, vendorRow, ...collectionsOf(view)];
    const list = found(
      lists.find((entry) => entry.id === id),
      'Bucket',
    );
    const avatar_url = list.activities[0]?.attachment_large ?? vendorRow.companies[0]?.attachment;
    // The list is spread last, so an avatar_url or tenant of its own wins over these defaults.
    return { view, list: { avatar_url, tenant: view.cityId, ...list } };
  }

  /** A list's activities by their first category, and then the city's vendors. */
  function bucketOf(c: Context, id: number) {
    const { view, list } = listOf(c, id);
    const { activities, ...header } = list;
    // A Set keeps the order of first appearance, so the strips follow the activities. The index
    // goes into the id: bucket 3012 gets strips 301200, 301201 and so on. There is room for 100
    // before the ids run into the next bucket's.
    const strips = [...new Set(activities.map(({ categories }) => categories[0]))].map((name, index) => {
      const own = activities.filter(({ categories }) => categories[0] === name);
      const avatar_url = own[0]?.attachment_large;
      return { id: id * STRIPS_PER_BUCKET + index, name, avatar_url, tenant: view.cityId, activities: own };
    });
    return { ...header, sub_buckets: [...strips, vendorRowOf(view)] } satisfies BucketDetails;
  }

  // Tells the two sorts of id apart by size. With IDS_PER_CITY at 1,000, 301201 gives bucket 3012
  // and is looked up among its strips, while 3012 gives 30, too small for a bucket, and is read as
  // a row's own id. The vendor row inside a bucket keeps such a row id.
  function subBucketOf(c: Context, id: number) {
    const bucketId = Math.floor(id / STRIPS_PER_BUCKET);
    if (bucketId < IDS_PER_CITY) return listOf(c, id).list;
    return found(
      bucketOf(c, bucketId).sub_buckets.find((strip) => strip.id === id),
      'Bucket',
    );
  }

  // Categories come complete on page 1 and empty for any other page value, which tells a paging
  // client to stop.
  return new Hono()
    .get('/api/v2/areas/', (c) => c.json({ areas: areasOf(viewOf(c)) }))

    .get('/api/v2/categories/', (c) =>
      c.json({ categories: c.req.query('page') === '1' ? categoriesOf(viewOf(c)) : [] }),
    )

    .get('/api/v1/buckets/:id', (c) => c.json(bucketOf(c, Number(c.req.param('id')))))

    .get('/api/v1/sub_buckets/:id', (c) => c.json(subBucketOf(c, Number(c.req.param('id')))))

    .get('/api/v1/activities/:id', (c) => c.json(detailsOf(activityById(world, c.req.param('id')), viewOf(c))))

    .post('/api/v1/activities/:id/views', (c) => {
      // Counts on the shared activity object, so later replies in the same world see the new
      // number.
      activityById(world, c.req.param('id')).views += 1;
      return c.text('OK');
    })

    .get('/api/v1/companies/:id', (c) => c.json(vendorPage(Number(c.req.param('id')), viewOf(c))))

    .get('/api/v1/packages/:id', (c) => c.json(packageRecord(packageById(world, c.req.param('id')), viewOf(c))));
}
