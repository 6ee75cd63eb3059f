/*
 * Draws nothing, and logs the bar that is asked for on mount and whenever its values change.
 */
import { useEffect } from 'react';

import { record } from '../standIn';
import type { StatusBarProps } from './types';

export function StatusBar({ content, hidden = false }: StatusBarProps) {
  useEffect(() => record('statusBar', 'set', { content, hidden }), [content, hidden]);
  return null;
}
