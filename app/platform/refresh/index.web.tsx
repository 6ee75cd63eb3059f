/*
 * Replaces the pull gesture with a button, which it puts into the scroll view it receives as its
 * child. While `refreshing` is true the button shows a spinner and is disabled, so it can't start
 * a second refresh.
 */
import { cloneElement } from 'react';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import type { RefreshProps } from './types';

/** A button in a row of its own, above the content and scrolled away with it. */
export function Refresh({ refreshing, onRefresh, label, color = '#666', children }: RefreshProps) {
  // The arrow function keeps the press event from reaching `onRefresh`, which takes no arguments.
  const button = (
    <Pressable role="button" aria-label={label} disabled={refreshing} onPress={() => onRefresh()} style={styles.button}>
      {refreshing ? (
        <ActivityIndicator size={14} color={color} />
      ) : (
        <svg
          width={14}
          height={14}
          viewBox="0 0 14 14"
          fill="none"
          stroke={color}
          strokeWidth={1.8}
          strokeLinecap="round"
          strokeLinejoin="round"
        >
          <path d="M12 9A5.4 5.4 0 1 1 12 5M12.6 1.6V5H9.2" />
        </svg>
      )}
    </Pressable>
  );
  // Clones the scroll view with its props unchanged and the button ahead of its former children.
  // Without a child there is nothing to draw, not even the button.
  return children && cloneElement(children, undefined, button, children.props.children);
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 26,
    height: 26,
    marginTop: 8,
    borderRadius: 13,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px #0003',
  },
});
