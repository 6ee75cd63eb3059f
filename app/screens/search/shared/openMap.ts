/*
 * Reports the tap to analytics, then opens the map modal.
 */
import { Segment } from '@/services/analytics';
import type { Nav } from '@/services/navigation';

export function openMap({ open }: Nav) {
  void Segment.track('mapClicked', { source: 'search' });
  open('ModalNavigator', { screen: 'Maps' });
}
