/*
 * Does the same in the browser with `dir` and the browser's own scroll snapping. No interval is
 * set, so `pageWidth` is only kept away from the scroll view, and the scroll padding makes a page
 * rest `inset` from the left edge.
 */
import { ScrollView, View, type NativeScrollEvent, type ViewProps, type ViewStyle } from 'react-native';

import { direction } from '../direction';
import type { PagingViewProps } from './types';

export function PagingView({ pageWidth, inset, style, contentContainerStyle, ...props }: PagingViewProps) {
  return (
    <ScrollView
      {...props}
      {...{ dir: 'ltr' }}
      horizontal
      pagingEnabled
      style={[style, { scrollPaddingLeft: `${inset}px` } as ViewStyle]}
      contentContainerStyle={[contentContainerStyle, { paddingHorizontal: inset }]}
    />
  );
}

/** Browsers count a right-to-left row from 0 downwards. */
export const offsetFromStart = ({ contentOffset }: NativeScrollEvent) => Math.abs(contentOffset.x);

/**
 * With `pagingEnabled`, each child gets a wrapper that holds the snap point; the page grows to
 * fill it.
 */
export function Page({ style, ...props }: ViewProps) {
  return <View {...props} {...{ dir: direction.isRTL ? 'rtl' : 'ltr' }} style={[style, { flexGrow: 1 }]} />;
}
