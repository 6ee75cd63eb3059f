/*
 * Draws a white button with the caller's label, its corners rounded by 8 like the native one.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import type { AppleButtonProps } from './types';

export function AppleButton({ label, style, onPress }: AppleButtonProps) {
  // The wrapper keeps the press event from reaching `onPress`, which is declared without
  // parameters.
  return (
    <Pressable role="button" style={[styles.button, style]} onPress={() => onPress()}>
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: '#fff' },
  label: { color: '#000', fontSize: 17, fontWeight: '600' },
});
