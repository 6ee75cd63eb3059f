/*
 * Gives a log-in form its two ways in, by password or by provider, with one busy flag that both
 * share through `run`. Once the account is open, either way refreshes the account and home data
 * first and navigates afterwards, and only if the page is still in front. The password way falls
 * back on Home when no activity is waiting; the provider way then opens nothing itself.
 */
import { Keyboard } from 'react-native';

import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { device } from '@/platform/device';
import { ConfigStore, TavoHorizontalHomeStore, UserStore } from '@/stores';
import type { Provider } from '@/types/account';
import type { Activity } from '@/types/activity';

import { useBusy } from '../useBusy';
import { passwordLogin } from './passwordLogin';
import { providerLogin } from './providerLogin';

function startAfresh() {
  UserStore.editAccount({ gameTutorial: true });
  void TavoHorizontalHomeStore.getNewTavoHomeData(1);
}

/** A gate is gone as soon as the token arrives, so nothing after the request may need the form. */
export function useLogin(activity?: Activity) {
  const nav = useNav();
  const [busy, run] = useBusy();

  const withPassword = (email: string, password: string) =>
    run(async () => {
      Keyboard.dismiss();
      // The device id is optional here: if reading it fails, the log-in goes on without one.
      const deviceId = await device.id().catch(() => undefined);
      if (!(await passwordLogin(email, password, ConfigStore.FCMToken, deviceId))) return;

      // Comes before the check below, so the data is refreshed even if the user has left the page.
      startAfresh();
      if (!nav.isInFront()) return;
      if (activity) openActivity(nav, activity);
      else nav.open('BetweenNavigator', { screen: 'Home' });
    });

  const withProvider = (provider: Provider) =>
    run(async () => {
      const outcome = await providerLogin(provider, nav, ConfigStore.FCMToken, await device.id());
      if (outcome === 'failed') return;
      startAfresh();
      // On "incomplete" the personal step has just been opened, and the activity would cover it.
      if (outcome === 'complete' && activity && nav.isInFront()) openActivity(nav, activity);
    });

  return { busy, withPassword, withProvider };
}
