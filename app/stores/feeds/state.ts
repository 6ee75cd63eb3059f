import { newsOf } from '@/rules/feed/replies';
import type { Area, Category, ParentCategory, SubCategory } from '@/types/activity';
import type { BlogPost } from '@/types/blog';
import { SearchType } from '@/types/feed';
import type { AdBanner, Bucket, Collection, Deal } from '@/types/home';
import type { Review } from '@/types/review';

import { createState } from '../support/state';

/** The fields of `HomeStore`, apart because the account and the game reach into them. */
export const home = createState(() => ({
  ...newsOf({}),
  areas: [] as Area[],
  adBanners: [] as AdBanner[],
  buckets: [] as Bucket[],
  collections: [] as Collection[],
  reviews: [] as Review[],
  deal: null as Deal | null,
  blogPosts: [] as BlogPost[],
  parentCategories: [] as ParentCategory[],
  selectedParentCategory: null as ParentCategory | null,
  categories: [] as Category[],
  subCategories: [] as SubCategory[],
  selectedSubCategory: null as SubCategory | null,
  searchType: SearchType.Middle,
  loadingHomeDate: false,
}));
