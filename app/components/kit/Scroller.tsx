import type { ComponentProps, PropsWithChildren, Ref } from 'react';
import { Animated, StyleSheet, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { whileShown } from '@/platform/scrolling';

import { Clearance, cleared, useClearance } from './clearance';

/** The body of a page of text or of a form. It keeps the focused field in view and its end clear of the bottom edge. */
export function Scroller({
  contentContainerStyle,
  children,
  ...props
}: ComponentProps<typeof KeyboardAwareScrollView>) {
  const content = cleared([styles.content, contentContainerStyle], useClearance());
  return (
    <KeyboardAwareScrollView {...props} contentContainerStyle={content}>
      <Clearance value={0}>{children}</Clearance>
    </KeyboardAwareScrollView>
  );
}

type AnimatedProps = PropsWithChildren<Pick<ScrollViewProps, 'onScroll' | 'contentContainerStyle'>> & {
  ref?: Ref<ScrollViewInstance>;
};

/** The body of a page whose picture and header follow the scrolling: `onScroll` takes an `Animated.event`. */
export function AnimatedScroller({ ref, onScroll, contentContainerStyle, children }: AnimatedProps) {
  const content = cleared([styles.content, contentContainerStyle], useClearance());
  return (
    <Animated.ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      scrollEventThrottle={16}
      onScroll={whileShown(onScroll)}
      contentContainerStyle={content}
    >
      <Clearance value={0}>{children}</Clearance>
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
