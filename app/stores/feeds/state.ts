import { olderFeedOf } from '@/rules/feed/replies';
import type { Area, ParentCategory, SubCategory } from '@/types/activity';
import type { BlogPost } from '@/types/blog';
import { SearchType } from '@/types/feed';

import { createState } from '../support/state';

/** The fields of `HomeStore`, apart because the game reaches into them. */
export const olderFeed = createState(() => ({
  ...olderFeedOf({}),
  areas: [] as Area[],
  /** Whose areas these are; null until a reply has brought them. */
  areasCityId: null as number | null,
  blogPosts: [] as BlogPost[],
  selectedParentCategory: null as ParentCategory | null,
  subCategories: [] as SubCategory[],
  selectedSubCategory: null as SubCategory | null,
  searchType: SearchType.Middle,
  loadingHomeDate: false,
  failed: false,
}));
