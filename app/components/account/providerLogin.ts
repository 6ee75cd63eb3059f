import type { Nav } from '@/services/navigation';
import { Segment } from '@/services/analytics';
import { log } from '@/services/log';
import { UserStore } from '@/stores';
import type { Provider } from '@/types/account';

import { tellIfLost } from './tellIfLost';

const LOG_IN = { google: 'loginWithGoogle', facebook: 'loginWithFacebook', apple: 'loginWithApple' } as const;

/** Answers the server's user, or nothing. Of failures only a lost request is told: the provider says its own word. */
export async function providerSession(provider: Provider, pushToken?: string | null, deviceId?: string) {
  const reply = await UserStore[LOG_IN[provider]](pushToken, deviceId).catch((failure) => void tellIfLost(failure));
  if (reply?.data?.authentication_token) return reply.data;
  log('login failed');
  return undefined;
}

/** Logs in, and opens the personal step for an account that lacks it, unless the family has moved on meanwhile. */
export async function providerLogin(provider: Provider, nav: Nav, pushToken?: string | null, deviceId?: string) {
  const user = await providerSession(provider, pushToken, deviceId);
  if (!user) return 'failed';
  if (provider === 'facebook') UserStore.set({ fbUserId: user.facebook?.userId ?? null, registrationMethod: provider });
  Segment.setAccount({ type: provider });
  if (!UserStore.shouldRegister || !nav.isInFront()) return 'complete';

  UserStore.set({ registrationMethod: provider });
  nav.open('Register', { screen: 'RegisterPersonal' });
  return 'incomplete';
}
