import { socialKit } from '@/platform/socialKit';
import { tracking, type TrackingStatus } from '@/platform/tracking';
import { log } from '@/services/log';

export const allowsTracking = (status: TrackingStatus) => status === 'granted' || status === 'unavailable';

/** Runs `action` only when the person allows tracking, and asks them if they haven't been asked yet. */
export async function askForTrackingTransparency(action: () => unknown): Promise<void> {
  if (allowsTracking(await tracking.request())) action();
}

/** Starts the social network's kit at launch, after the tracking prompt where there is one. Never fails. */
export async function startSocialKit(): Promise<void> {
  try {
    const refusedEarlier = (await tracking.status()) === 'denied';
    await socialKit.setAdvertiserTracking(allowsTracking(await tracking.request()));
    if (!refusedEarlier) await socialKit.start();
  } catch (error) {
    log('Social kit error:', error);
  }
}
