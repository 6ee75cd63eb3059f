/*
 * Tracks the post's title, then opens its details with the whole post as parameter.
 */
import { Segment } from '@/services/analytics';
import type { Nav } from '@/services/navigation';
import type { BlogPost } from '@/types/blog';

export function openPost({ open }: Nav, post: BlogPost) {
  void Segment.track('blogclicked', { name: post.title });
  open('ActivityFlow', { screen: 'BlogDetails', params: { item: post } });
}
