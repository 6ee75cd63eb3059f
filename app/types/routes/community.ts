import type { Activity, Company } from '../activity';
import type { Review } from '../review';

export type CommunityRoutes = {
  Feed: object | undefined;
  Stream: object | undefined;
  Comments: object | undefined;
  Comment: object | undefined;
  Review: object | undefined;
  ReviewDetails: {
    id?: number | string;
    review_id?: number | string;
    data?: Review;
    activity?: Activity | Company;
    fromActivity?: boolean;
  };
  AddPhoto: object | undefined;
  Edit: object | undefined;
  Claim: object | undefined;
  SimpleLocationSearch: object | undefined;
  Favorites: object | undefined;
  BlogPosts: object | undefined;
  BlogDetails: { item: object };
};
