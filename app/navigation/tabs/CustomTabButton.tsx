/*
 * Draws one tab of the floating bar as a pill, and reports a press to analytics before passing it
 * on.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type GestureResponderEvent } from 'react-native';

import { Text } from '@/components/kit/Text';
import { Segment } from '@/services/analytics';
import { Colors, Fonts } from '@/theme';

import { isLongLabel } from './shared';

type Props = {
  label: string;
  selected: boolean;
  /**
   * A function rather than an element, so that the icon can take its colour from the selected
   * state.
   */
  icon?: (selected: boolean) => ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
};

/**
 * The text is shown only on the selected tab, so aria-label names the others for screen readers.
 * Side padding grows from 6 to 14 only for a selected label of more than 12 characters.
 */
export function CustomTabButton({ label, selected, icon, onPress }: Props) {
  const press = (event: GestureResponderEvent) => {
    // Not awaited, so that navigation doesn't wait for it. Pressing the tab already selected is
    // reported too.
    void Segment.track('downbarTabClicked', { tabName: label });
    onPress?.(event);
  };

  return (
    <Pressable
      role="tab"
      aria-label={label}
      aria-selected={selected}
      onPress={press}
      style={[styles.pill, selected && styles.selected, selected && isLongLabel(label) && styles.padded]}
    >
      {icon?.(selected)}
      {selected && (
        <Text numberOfLines={2} style={styles.label}>
          {label}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 30,
  },
  selected: { backgroundColor: Colors.positive },
  padded: { paddingHorizontal: 14 },
  label: {
    flexShrink: 1,
    lineHeight: 17,
    textAlign: 'center',
    color: Colors.light,
    fontSize: Fonts.xs,
    fontWeight: 'bold',
  },
});
