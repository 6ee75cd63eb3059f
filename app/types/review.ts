import type { Activity } from './activity';

export type ReviewComment = { id: number; comment?: string | null; user?: { name?: string | null } | null };

type Opinion = {
  id: number;
  avatar_url?: string | null;
  stars?: number | null;
  content?: string | null;
  total_likes?: number | null;
  comments?: ReviewComment[] | null;
};

/** A review as an activity or a vendor lists it. */
export type Review = Opinion & { user_name?: string | null; created_at?: string | null; attachments?: string[] | null };

/** An entry of the community's stream: a "review", a "photo" or an activity. */
export type StreamEntry = Opinion & {
  type?: string | null;
  author?: string | null;
  /** Ready to show. */
  date?: string | null;
  activity?: Activity | null;
  liked_by_current_user?: boolean | null;
  photos?: { uri: string }[] | null;
  reviewer?: string | null;
  company?: string | null;

  // Of an activity entry.
  src?: { uri: string } | null;
  rating?: number | null;
  title?: string | null;
  subtitle?: string | null;
  location?: string | null;
  description?: string | null;
};

export type StreamReply = { streams?: StreamEntry[] | null };
export type CommentBody = { comment: { comment: string } };
export type LikeAction = 'like' | 'dislike';
