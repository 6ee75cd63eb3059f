/*
 * Lays a row of pages out from left to right on phones, whatever the app's direction, and gives
 * the app's direction back inside each page. `offsetFromStart` is for ordinary rows, which do get
 * mirrored.
 */
import { ScrollView, View, type NativeScrollEvent, type ViewProps } from 'react-native';

import { direction } from '../direction';
import type { PagingViewProps } from './types';

/**
 * With an inset of 20 and pages of 300, page 2 begins at 20 + 600; scrolled by 600, it rests 20
 * from the left.
 */
export function PagingView({ pageWidth, inset, style, contentContainerStyle, ...props }: PagingViewProps) {
  return (
    <ScrollView
      {...props}
      horizontal
      keyboardShouldPersistTaps="handled"
      snapToInterval={pageWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      style={[style, { direction: 'ltr' }]}
      contentContainerStyle={[contentContainerStyle, { paddingHorizontal: inset }]}
    />
  );
}

/** How far an ordinary row is scrolled from its first item. Phones report the distance from the left. */
export const offsetFromStart = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  direction.isRTL ? contentSize.width - layoutMeasurement.width - contentOffset.x : contentOffset.x;

export function Page({ style, ...props }: ViewProps) {
  return <View {...props} style={[style, { direction: direction.isRTL ? 'rtl' : 'ltr' }]} />;
}
