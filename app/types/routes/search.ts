import type { DayLimits } from '../activity';
import type { Choice } from '../search';

type ClassicSearchParams = {
  q?: string;
  searchText?: string;
  isFocused?: boolean;
  city?: string;
  areas?: Choice[];
  sorting?: string;
  categories?: (number | Choice)[];
  category_id?: number | string;
  sub_category_id?: number | string;
  near_me?: boolean;
  dateType?: string;
};

export type SearchRoutes = {
  /** The newer search reads none: it is steered through its store. */
  Search: ClassicSearchParams | undefined;
  SubCategorySearch: ClassicSearchParams | undefined;
  categories: undefined;
  /** One day of a booking with `reservation`, else a range of days to search. */
  Datepicker: (DayLimits & { reservation?: boolean }) | undefined;
  Filters: object | undefined;
  AgesFilters: object | undefined;
  Categories: object | undefined;
  Areas: object | undefined;
  Maps: object | undefined;
};
