import { StatusBar as SystemStatusBar } from 'react-native';

import type { StatusBarProps } from './types';

/** The bar is always translucent: screens draw under it and keep clear of it by the safe-area insets. */
export function StatusBar({ content, hidden }: StatusBarProps) {
  return <SystemStatusBar barStyle={`${content}-content`} hidden={hidden} />;
}
