import type { ComponentProps } from 'react';

import { Animation as Player } from '@/platform/animation';

import { useIsInFront } from './useIsInFront';

/** A vector animation that repeats for as long as its screen is in front. */
export function Animation({ paused, ...props }: ComponentProps<typeof Player>) {
  const isInFront = useIsInFront();
  return <Player {...props} paused={paused || !isInFront} />;
}
