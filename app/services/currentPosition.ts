import { position } from '@/platform/position';

import { Segment } from './analytics';

/** The phone's exact position, which the analytics learn too. Fails when it is refused, unknown or late. */
export async function currentPosition() {
  const here = await position.current();
  Segment.setLocation(here.latitude, here.longitude);
  return here;
}
