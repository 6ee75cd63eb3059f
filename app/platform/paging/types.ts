import type { Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

/**
 * A row that comes to rest on its children. Its offsets count from the left in both directions: Android, iOS and
 * browsers each count a right-to-left row in a way of their own. Each child is a `Page`, which is mirrored as usual.
 */
export type PagingViewProps = ScrollViewProps & {
  ref?: Ref<ScrollViewInstance>;
  pageWidth: number;
  /** The room at each side of the page at rest. */
  inset: number;
};
