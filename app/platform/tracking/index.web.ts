import { device } from '../device';
import { deviceMemory, record, setup } from '../standIn';
import type { TrackingPermission, TrackingStatus } from './types';

export type { TrackingStatus } from './types';

function status(): TrackingStatus {
  if (device.os !== 'ios') return 'unavailable';
  // A remembered answer wins over the setup. Anything else in storage counts as no answer.
  const answer = deviceMemory.get('tracking');
  return answer === 'granted' || answer === 'denied' ? answer : (setup().tracking ?? 'undetermined');
}

export const tracking: TrackingPermission = {
  status: async () => status(),
  async request() {
    // Prompts only while undecided: the answer is stored, so a second request finds it and logs no
    // prompt.
    if (status() === 'undetermined') {
      record('tracking', 'prompt');
      deviceMemory.set('tracking', setup().trackingAnswer ?? 'granted');
    }
    return status();
  },
};
