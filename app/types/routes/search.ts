import type { Dayjs } from 'dayjs';

import type { Activity, Area, Category, DayLimits } from '../activity';
import type { Choice } from '../search';

type ClassicSearchParams = {
  q?: string;
  searchText?: string;
  isFocused?: boolean;
  city?: string;
  areas?: Choice[];
  sorting?: string;
  categories?: Category[];
  category_id?: number | string;
  sub_category_id?: number | string;
  near_me?: boolean;
  date?: Dayjs;
  endDate?: Dayjs | null;
  dateType?: string;
};

export type SearchRoutes = {
  /** The newer search reads none: it is steered through its store. */
  Search: ClassicSearchParams | undefined;
  SubCategorySearch: ClassicSearchParams | undefined;
  categories: undefined;
  /** One day of a booking with `reservation`, else a range of days to search. */
  Datepicker: (DayLimits & { reservation?: boolean }) | undefined;
  Filters: { fromMaps?: boolean } | undefined;
  AgesFilters: undefined;
  Categories: { profile?: boolean } | undefined;
  /** With `callback` one tap picks one area. Else several are ticked: the account's with `profile`, or the search's. */
  Areas: { callback?: (area: Area) => void; profile?: boolean; singleSelection?: boolean } | undefined;
  /** `activity` is marked, and the map starts there. */
  Maps: { activity?: Activity } | undefined;
};
