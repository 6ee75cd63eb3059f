// A screen that another one covers and uncovers.
import { NavigationContext } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

const listeners = new Set<() => void>();
/**
 * Lasts from test to test within a file: a screen left covered is still covered in the next one.
 */
let isFocused = true;

const navigation = {
  isFocused: () => isFocused,
  // The event's name is ignored, so listeners for any event run at every move and have to ask
  // isFocused() which way it went.
  addListener(_: string, listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

export const CoverableScreen = ({ children }: PropsWithChildren) => (
  <NavigationContext value={navigation as never}>{children}</NavigationContext>
);

export function moveScreen(toFront: boolean): void {
  // Set before the listeners run, so that they read the new state.
  isFocused = toFront;
  act(() => listeners.forEach((listener) => listener()));
}
