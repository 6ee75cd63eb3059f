import type { Category, SubCategory } from '@/types/activity';
import type { PositionRecord, SearchBody } from '@/types/search';

import { allAges, inTextOrder } from './ages';

type Nothing = Record<string, never>;

export type CategoryChoice = {
  /** One category, despite the name. The category strips put a list here, and the grid an empty record: no choice. */
  subCategories: Category | SubCategory[] | Nothing | null;
  category_ids: number[];
};

export const noCategory = (): CategoryChoice => ({ subCategories: null, category_ids: [] });

/** All that "clear" puts back, which leaves out the chosen category. */
export const clearedFilters = () => ({
  searchQuery: '',
  category_ids: [] as number[],
  free_or_paid: null as 'free' | 'paid' | null,
  time_of_day: 'anytime',
  ages_list: inTextOrder(allAges()),
  environment: 'none',
  coordinates: null as PositionRecord | Nothing | null,
  nearMe: false,
  weekend: false,
  whatsOn: false,
  order: '',
  price_order: '',
});

export type Filters = ReturnType<typeof clearedFilters> & CategoryChoice;

/** The category that was tapped in a strip, if any. */
export function tappedIds({ subCategories }: CategoryChoice): number[] {
  const id = Array.isArray(subCategories) ? undefined : subCategories?.id;
  return id ? [id] : [];
}

/** A tapped category goes before the ticked ones. */
export function searchedIds(choice: CategoryChoice): number[] {
  const tapped = tappedIds(choice);
  return tapped.length > 0 ? tapped : choice.category_ids;
}

export function categorySearchBody(choice: CategoryChoice, city: string | null): SearchBody {
  return {
    category_ids: searchedIds(choice),
    city,
    date: null,
    end_date: null,
    with_companies: false,
    with_tavo_tour_items: true,
    parent_category_ids: [],
    sub_category_ids: [],
    area_ids: [],
    is_deal: true,
    book_now: null,
    bounds: false,
    is_class_or_workshop: null,
    delta_coordinates: null,
  };
}

export const filteredSearchBody = (filters: Filters, city: string | null): SearchBody => ({
  q: filters.searchQuery,
  ...categorySearchBody(filters, city),
  free_or_paid: filters.free_or_paid,
  order: filters.order,
  environment: filters.environment === 'none' ? 'both' : filters.environment,
  ages_list: filters.ages_list,
  time_of_day: filters.time_of_day,
  coordinates: filters.coordinates,
  default_near_me: filters.nearMe,
  weekend: filters.weekend,
  price_order: filters.price_order,
  whats_on: filters.whatsOn,
});
