/*
 * Supplies the older search screen's starting filters and turns them into a request body.
 * `searchQuery` is sent as `q`, an environment of "none" becomes "both", and keys for which this
 * screen holds no filter get fixed values. The ages begin with all chosen, in text order (0, 1,
 * 10, 11, 12, 2 and so on), and are sent in full rather than emptied.
 */
import type { PositionRecord, SearchBody } from '@/types/search';

import { allAges, inTextOrder } from './ages';

/** The filters of the older search screen, with nothing chosen. */
export const noLegacyFilters = () => ({
  searchQuery: '',
  city: '',
  coordinates: null as PositionRecord | null,
  order: '',
  price_order: '',
  environment: 'none',
  category_ids: [] as number[],
  ages_list: inTextOrder(allAges()),
  time_of_day: 'anytime',
  free_or_paid: null as 'free' | 'paid' | null,
  weekend: false,
});

export function legacySearchBody(filters: ReturnType<typeof noLegacyFilters>): SearchBody {
  // The category and age lists are passed on uncopied, so changing one in place would change the
  // filters too.
  return {
    q: filters.searchQuery,
    date: null,
    end_date: null,
    with_companies: false,
    with_tavo_tour_items: true,
    order: filters.order,
    environment: filters.environment === 'none' ? 'both' : filters.environment,
    parent_category_ids: [],
    category_ids: filters.category_ids,
    sub_category_ids: [],
    ages_list: filters.ages_list,
    area_ids: [],
    time_of_day: filters.time_of_day,
    free_or_paid: filters.free_or_paid,
    is_deal: true,
    city: filters.city,
    book_now: null,
    bounds: false,
    is_class_or_workshop: null,
    coordinates: filters.coordinates,
    delta_coordinates: null,
    weekend: filters.weekend,
    price_order: filters.price_order,
  };
}
