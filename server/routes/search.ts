/*
 * Serves catalogue searches in several reply shapes. The full searches go through `run`, which
 * parses the body, builds the view and collects the matches, while the quick search only tests one
 * text against the activities in the view. Each route then cuts the matches or reshapes their
 * summaries as its reply type demands.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';

import type { SearchReply, SearchReplyV3 } from '../../app/types/search';
import { mentions, resultsOf, searchBody } from '../catalogue/search';
import { cardOf, summariesOf } from '../catalogue/summary';
import { categoriesOf } from '../catalogue/taxonomy';
import { vendorsOf } from '../catalogue/vendors';
import { activitiesIn, anonymousViewOf } from '../catalogue/view';
import { popularSearches } from '../data/catalogue/curated';
import { bodyOf } from '../support/http';
import type { World } from '../world';

const PAGE_SIZE = 30;
const QUICK_RESULTS = 10;

export function searchRoutes(world: World) {
  async function run(c: Context, fixed: { is_deal?: null } = {}) {
    // `fixed` is spread last, so it overrides whatever the body sent under the same name.
    const search = { ...(await bodyOf(c, searchBody)), ...fixed };
    // The coordinates searched for become the view's position; null turns into undefined, which
    // stands for no position.
    const view = { ...anonymousViewOf(c, world), position: search.coordinates ?? undefined };
    return { search, view, results: resultsOf(search, view) };
  }

  // The newer screens always send `is_deal` and have no switch for it, so it can't be meant as a filter.
  const runNewer = (c: Context) => run(c, { is_deal: null });

  return new Hono()
    .post('/api/v1/search_results.json', async (c) => {
      const { search, view, results } = await run(c);
      // Taken from all matches, not from the requested page, so the ads are the same on each page
      // of a search.
      const featured = results.filter((seed) => seed.featured);
      return c.json({
        activities: summariesOf(results.slice((search.page - 1) * PAGE_SIZE, search.page * PAGE_SIZE), view),
        ads: summariesOf(featured, view),
        companies: search.with_companies ? vendorsOf(results, view) : [],
        total_results: results.length,
      } satisfies SearchReply);
    })

    .post('/api/v1/quick_search_results.json', async (c) => {
      const { q } = await bodyOf(c, z.object({ q: z.string() }));
      const view = anonymousViewOf(c, world);
      // A text of nothing but spaces trims to an empty, falsy string and so finds nothing.
      const results = activitiesIn(view).filter((seed) => q.trim() && mentions(seed, q));
      return c.json({ activities: summariesOf(results.slice(0, QUICK_RESULTS), view) } satisfies SearchReply);
    })

    .post('/api/v2/search_results.json', async (c) => {
      const { view, results } = await runNewer(c);
      // All matches go out at once here and in v3; only v1 cuts pages, where page 2 holds the
      // matches at indexes 30 to 59.
      return c.json({ activities: summariesOf(results, view), total_results: results.length } satisfies SearchReply);
    })

    .post('/api/v3/search_results', async (c) => {
      const { view, results } = await runNewer(c);
      // Popular searches take their name in the view's locale through the computed key, and their
      // ids are merely positions counted from 1.
      return c.json({
        search_results: summariesOf(results, view).map((activity) => ({
          id: activity.id,
          type: 'Activity',
          data: cardOf(activity),
        })),
        popular_searches: popularSearches.map(({ [view.locale]: name }, index) => ({
          id: index + 1,
          name,
          search_query: name,
        })),
        categories: categoriesOf(view),
      } satisfies SearchReplyV3);
    });
}
