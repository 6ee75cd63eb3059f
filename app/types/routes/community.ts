import type { Activity, Company } from '../activity';
import type { BlogPost } from '../blog';
import type { Review, ReviewComment } from '../review';

export type NamedActivity = Pick<Activity, 'id' | 'name'>;

export type CommunityRoutes = {
  Feed: undefined;
  Stream: undefined;
  Comments: { comments?: ReviewComment[] | null } | undefined;
  Comment: { review: Review & { title?: string | null } };
  Review: { activity?: NamedActivity; stars?: number } | undefined;
  /** From a list with `data` and `activity`; from a link with the activity's `id` and `review_id`, both as texts. */
  ReviewDetails: {
    id?: number | string;
    review_id?: number | string;
    data?: Review;
    activity?: Activity | Company;
    fromActivity?: boolean;
  };
  AddPhoto: { activity?: NamedActivity } | undefined;
  /** Without an activity it proposes a new one. */
  Edit: { activity?: NamedActivity } | undefined;
  Claim: { activity: NamedActivity };
  SimpleLocationSearch: { callback?: (activity: Activity) => void } | undefined;
  Favorites: undefined;
  BlogPosts: undefined;
  /** An opened link knows nothing but the `url`. */
  BlogDetails: { item: Partial<BlogPost> & { url?: string } };
};
