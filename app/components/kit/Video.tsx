import type { ComponentProps } from 'react';

import { Video as Player } from '@/platform/video';
import { reachable } from '@/services/pictures';

import { useIsInFront } from './useIsInFront';

/** A film without controls. It plays only while its screen is in front. */
export function Video({ url, paused, ...props }: ComponentProps<typeof Player>) {
  const isInFront = useIsInFront();
  return <Player {...props} url={reachable(url)} paused={paused || !isInFront} />;
}
