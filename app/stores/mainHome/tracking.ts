/*
 * Keeps mainHome.isTrackingAllowed in step with the system's permission and leads the user through
 * the prompts for it. checkTracking reads the permission and, when reminding, takes the step that
 * trackingStep picks; askForTracking carries on after the explanation. Both tell the user of a
 * failure instead of throwing it.
 */
import { t } from '@/i18n';
import { open } from '@/services/navigation';
import { storage } from '@/platform/storage';
import { tracking } from '@/platform/tracking';
import { trackingStep } from '@/rules/home/prompts';
import { allowsTracking, Segment } from '@/services/analytics';
import { tell } from '@/services/tell';

import { user } from '../user/state';
import { mainHome } from './state';

const CHOICE_KEY = '@Tavo:track';

const report = (error: unknown) => tell('Error', error instanceof Error ? error.message : String(error));

/**
 * Stores the answer as well as giving it; a rejection is left to the callers to report.
 */
async function askSystem(): Promise<boolean> {
  const isTrackingAllowed = allowsTracking(await tracking.request());
  mainHome.set({ isTrackingAllowed });
  return isTrackingAllowed;
}

/** Reads the permission; with `remind`, somebody who hasn't given it is led towards it. Never rejects. */
export async function checkTracking(remind: boolean): Promise<void> {
  try {
    mainHome.set({ isTrackingAllowed: allowsTracking(await tracking.status()) });
    if (mainHome.isTrackingAllowed || !remind) return;
    const step = trackingStep(await storage.get(CHOICE_KEY), user.account.startups);
    if (step === 'explain') open('ModalNavigator', { screen: 'Track' });
    if (step === 'ask' && !(await askSystem())) tell(t('TrackApp.note'), t('TrackApp.SettingsMsg'));
  } catch (error) {
    report(error);
  }
}

/** The step after the explanation. Answers false when the system couldn't be asked. */
export async function askForTracking(): Promise<boolean> {
  try {
    // Stored before the system is asked, so that the choice stays even if the request fails.
    await storage.set(CHOICE_KEY, 'allow');
    if (await askSystem()) void Segment.track('trackIosAds', { allowed: true });
    // A refusal gives true as well; only a thrown error gives false.
    return true;
  } catch (error) {
    report(error);
    return false;
  }
}
