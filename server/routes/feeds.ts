/*
 * Answers the app's home screen in three versions, each with its own reply shape. The full homes
 * start with read, which checks query and body and builds the view; the catalogue functions then
 * fill the reply from that view. Version 3 pages through one chosen list, while version 4 sends
 * the first page of its rows at once and has a second route for further pages of a single row.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';

import type { FeedReplyV2, FeedReplyV3, FeedReplyV4, RowPageReply } from '../../app/types/feed';
import { feedRowsOf, homeListsOf, isFarAway, listPageOf, newsOf, swiperOf, takeOverOf } from '../catalogue/feeds';
import { homeDataOf } from '../catalogue/home';
import { collectionsOf } from '../catalogue/promotions';
import { categoriesOf, parentCategoriesOf } from '../catalogue/taxonomy';
import { type View, viewOf } from '../catalogue/view';
import { bodyOf, checked, found } from '../support/http';
import type { World } from '../world';
import { homeBody, homeQuery, pageQuery } from './home';

/** An empty list id asks for the first list. */
const listQuery = pageQuery.extend({ home_bucket_id: z.coerce.number().transform((id) => id || 1) });
/**
 * There is no fallback as for the list id: an empty bucket_id converts to 0 and is looked up as
 * such.
 */
const rowQuery = pageQuery.extend({ bucket_id: z.coerce.number() });

/**
 * The part above the lists, shared by version 4 and the first page of version 3, so a change here
 * shows in both.
 */
const headOf = (view: View) => ({
  ...newsOf(view),
  home_buckets: homeListsOf(view),
  ad_banners: swiperOf(view),
  takeover_ad: takeOverOf(view),
});

/** The homes of versions 2 to 4. */
export function feedRoutes(world: World) {
  // The query is checked before the body, so a request wrong in both fails on the query. Of the
  // three homes, version 2 alone uses the ages.
  async function read(c: Context) {
    checked(c.req.query(), homeQuery);
    const { user } = await bodyOf(c, homeBody);
    return { view: await viewOf(c, world), ages: user.ages };
  }

  return new Hono()
    .post('/api/v2/tavo_home', async (c) => {
      const { view, ages } = await read(c);
      const home = homeDataOf(view, ages);
      // Adds the kind to copies of the buckets, leaving those from homeDataOf as they were.
      const buckets = home.buckets.map((bucket) => ({ ...bucket, kind: 'default' }));
      return c.json({ ...home, buckets, parent_categories: parentCategoriesOf(view) } satisfies FeedReplyV2);
    })

    .post('/api/v3/tavo_home', async (c) => {
      const { view } = await read(c);
      // The query is read a second time here, since read checks it but does not hand it back. The
      // head goes out with page 1 only; for later pages the spread of false adds nothing, so the
      // reply holds just the items.
      const { page, home_bucket_id } = checked(c.req.query(), listQuery);
      return c.json({
        tavo_home_items: listPageOf(view, home_bucket_id, page),
        ...(page === 1 && { ...headOf(view), user_nearby: isFarAway(view), enable_sentry: false }),
      } satisfies FeedReplyV3);
    })

    .post('/api/v4/tavo_home', async (c) => {
      const { view } = await read(c);
      return c.json({
        ...headOf(view),
        parent_categories: parentCategoriesOf(view),
        categories: categoriesOf(view),
        buckets: feedRowsOf(view, 1),
        collection: collectionsOf(view),
      } satisfies FeedReplyV4);
    })

    .post('/api/v4/tavo_home/bucket_items', async (c) => {
      const { page, bucket_id } = checked(c.req.query(), rowQuery);
      // The body is still checked for its shape, though its values play no part in the reply.
      await bodyOf(c, homeBody);
      // Builds the rows for the requested page and picks one by id, so the ids must stay the same
      // from page to page.
      const row = feedRowsOf(await viewOf(c, world), page).find(({ id }) => id === bucket_id);
      return c.json({ bucket_items: found(row, 'Bucket').bucket_items } satisfies RowPageReply);
    });
}
