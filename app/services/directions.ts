import { device } from '@/platform/device';
import { settings } from '@/theme/settings';
import type { Coordinates } from '@/types/activity';

import { openOutside } from './openOutside';

/** Asks the maps app for the way there. Without a position it opens with an empty destination. */
export function openDirections(position?: Coordinates): void {
  const destination = position ? `${position.latitude},${position.longitude}` : '';
  openOutside(`${settings.mapsUrl}/maps/dir/?api=1&destination=${destination}`);
}

/** Shows a pin in the phone's own maps app. */
export function openMaps(latitude: number, longitude: number): void {
  const [label, position] = [encodeURIComponent('Custom Label'), `${latitude},${longitude}`];
  openOutside(device.os === 'ios' ? `maps:0,0?q=${label}@${position}` : `geo:0,0?q=${position}(${label})`);
}
