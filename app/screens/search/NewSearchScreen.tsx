/*
 * Types the params of the search route and exports a placeholder named NewSearchScreen.
 */
import { placeholder } from '@/screens/placeholder';

export type Params =
  | {
      q?: string;
      searchText?: string;
      isFocused?: boolean;
      city?: string;
      areas?: { id: number; name?: string | null }[];
      sorting?: string;
      categories?: number[];
      /**
       * These ids may arrive as text, unlike those in categories.
       */
      category_id?: number | string;
      sub_category_id?: number | string;
      near_me?: boolean;
      dateType?: string;
    }
  | undefined;

export default placeholder('NewSearchScreen');
