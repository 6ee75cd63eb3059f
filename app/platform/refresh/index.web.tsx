import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import type { RefreshProps } from './types';

export function Refresh({ refreshing, onRefresh, label, color = '#666', offset = 0, children }: RefreshProps) {
  return (
    <View style={styles.frame}>
      {children}
      <Pressable
        role="button"
        aria-label={label}
        disabled={refreshing}
        onPress={() => onRefresh()}
        style={[styles.button, { top: offset + 4 }]}
      >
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
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  button: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: '#ffffffd9',
    boxShadow: '0 1px 4px #0003',
  },
});
