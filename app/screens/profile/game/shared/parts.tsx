/*
 * Collects three small pieces for the game screens: a rounded button, a closing cross and a
 * scrolling way. They keep no state of their own, and presses go straight to the caller's handler.
 */
import { useRef, type PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, type ScrollViewInstance, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Glyph, Text, Touchable, useIsInFront } from '@/components';
import { t } from '@/i18n';

import { look } from './look';

type PillProps = { title: string; color?: string; onPress: () => void; style?: StyleProp<ViewStyle> };

export function Pill({ title, color = Colors.assertive, onPress, style }: PillProps) {
  // The caller's style comes last, so it can override the colour and the size. The slop of 7 makes
  // a pill 40 high touchable over 54.
  return (
    <Touchable hitSlop={7} onPress={onPress} style={[styles.pill, look.raised, { backgroundColor: color }, style]}>
      <Text style={[look.text, look.bold, look.white]}>{title}</Text>
    </Touchable>
  );
}

/** Above a sheet, on the dimmed screen. */
export function Cross({ onPress }: { onPress: () => void }) {
  return (
    <Touchable aria-label={t('a11y.close')} hitSlop={20} onPress={onPress} style={styles.cross}>
      <Glyph name="close" size={25} color={Colors.light} />
    </Touchable>
  );
}

/** A way that is climbed from below: it scrolls to its bottom whenever its length changes. */
export function Climb({ children }: PropsWithChildren) {
  const scroller = useRef<ScrollViewInstance>(null);
  // Behind another screen the scroll jumps instead of gliding, so no movement is left to play on
  // return.
  const animated = useIsInFront();
  return (
    <ScrollView
      ref={scroller}
      showsVerticalScrollIndicator={false}
      onContentSizeChange={() => scroller.current?.scrollToEnd({ animated })}
      contentContainerStyle={styles.climb}
    >
      {children}
    </ScrollView>
  );
}

/**
 * climb grows to at least the height of the scroll view and aligns to its end, so a way too short
 * to scroll still starts at the bottom.
 */
const styles = StyleSheet.create({
  pill: { minHeight: 40, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, borderRadius: 20 },
  cross: {
    zIndex: 1,
    alignSelf: 'flex-end',
    marginBottom: 4,
    padding: 4,
    borderRadius: 17,
    backgroundColor: Colors.gameMainBorder,
  },
  climb: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
