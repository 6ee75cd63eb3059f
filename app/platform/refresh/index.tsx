import { RefreshControl } from 'react-native';

import type { RefreshProps } from './types';

/** Pull to refresh: the `refreshControl` of a list or scroll view. */
export function Refresh({ label, color, ...props }: RefreshProps) {
  return <RefreshControl {...props} colors={color ? [color] : undefined} tintColor={color} />;
}
