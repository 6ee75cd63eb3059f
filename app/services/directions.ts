import { settings } from '@/theme/settings';
import type { Coordinates } from '@/types/activity';

import { openOutside } from './openOutside';

/** Asks the maps app for the way there. Without a position it opens with an empty destination. */
export function openDirections(position?: Coordinates): void {
  const destination = position ? `${position.latitude},${position.longitude}` : '';
  openOutside(`${settings.mapsUrl}/maps/dir/?api=1&destination=${destination}`);
}
