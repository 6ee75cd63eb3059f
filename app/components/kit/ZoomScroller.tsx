import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

import { Directed, direction } from '@/platform/direction';

/**
 * A body that two fingers zoom, on iOS alone. There an Arabic scroll view is turned round, and its content back: a zoom
 * would undo the latter, so it runs from the left.
 */
export function ZoomScroller({ children, ...props }: ScrollViewProps) {
  return (
    <Directed isRTL={false} style={styles.frame}>
      <ScrollView {...props}>
        <Directed isRTL={direction.isRTL}>{children}</Directed>
      </ScrollView>
    </Directed>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1 } });
