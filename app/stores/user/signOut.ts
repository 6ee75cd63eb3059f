import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { files } from '@/platform/files';
import { signIn } from '@/platform/signIn';
import { log } from '@/services/log';

import { ConfigStore } from '../config';
import { keep } from '../payments/kept';
import { forgetEverything } from '../support/state';
import { survivors } from '../survivors';
import { accountSync } from './account';
import { deviceRecord } from './deviceRecord';
import { user } from './state';

const COMPLETION_DELAY_MS = 500;

type Farewell = () => Promise<unknown>;
const farewells: Farewell[] = [accountSync.sendUnsaved];

/**
 * Has the task run at each sign-out, just before everything is forgotten. Nobody waits for it: it reads the account and
 * the device before its first `await`, and writes nothing afterwards.
 */
export const beforeSignOut = (task: Farewell) => void farewells.push(task);

async function leave(completion?: () => void) {
  for (const task of farewells) task().catch((error) => log('Sign-out error:', error));
  void signIn.signOut();
  signOut.resetAccount();
  // The device works in the order asked, so the empty record and the orders that may be paid are all that remains on it.
  void deviceRecord
    .clearAll()
    .catch((error) => log('Clear device error:', error))
    .then(keep);
  files.forgetPersonal().catch((error) => log('Clear files error:', error));
  await accountSync.saveQuietly();
  void ConfigStore.getAppConfig();
  if (completion) setTimeout(completion, COMPLETION_DELAY_MS);
}

export const signOut = {
  /** Asks first. Afterwards stores and device hold nothing of the family but its orders that may be paid, without a name. */
  logout(completion?: () => void) {
    const buttons = [{ text: t('shared.cancel') }, { text: t('shared.ok'), onPress: () => void leave(completion) }];
    const message = t(user.account.is_guest ? 'profile.logout_guest' : 'profile.logout_message');
    alert(t('profile.logout_title'), message, buttons);
  },

  resetAccount: () => forgetEverything(survivors()),
};
