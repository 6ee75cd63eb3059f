import { ScrollView, View, type ViewProps } from 'react-native';

import { direction } from '../direction';
import type { PagingViewProps } from './types';

export function PagingView({ pageWidth, inset, style, contentContainerStyle, ...props }: PagingViewProps) {
  return (
    <ScrollView
      {...props}
      horizontal
      snapToInterval={pageWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      style={[style, { direction: 'ltr' }]}
      contentContainerStyle={[contentContainerStyle, { paddingHorizontal: inset }]}
    />
  );
}

export function Page({ style, ...props }: ViewProps) {
  return <View {...props} style={[style, { direction: direction.isRTL ? 'rtl' : 'ltr' }]} />;
}
