import { essentialsOf } from '@/rules/account/record';
import { Api } from '@/services/api';
import { log } from '@/services/log';

import { deviceRecord } from './deviceRecord';
import { editAccount, mergeAccount, thisAccount, user } from './state';

export const account = {
  editAccount,
  mergeAccount,

  get account_essentials() {
    return essentialsOf(user.account);
  },

  get isLoggedIn() {
    return !!user.account.authentication_token;
  },

  /** The personal step of the sign-up is still to be done. */
  get shouldRegister() {
    return !user.account.nationality.country_name || !user.account.phone;
  },

  /** Refreshes the record of an account that the server knows. */
  async updateUser() {
    const { id, tenant } = user.account;
    if (!id || id < 0) return undefined;
    const isSame = thisAccount();
    const reply = await Api.updateUser(user.account);
    if (!isSame()) return reply;
    // A city chosen while the request was out is newer than the one in the reply.
    const chosenMeanwhile = user.account.tenant !== tenant && { tenant: user.account.tenant, city: user.account.city };
    mergeAccount({ ...reply.data, ...chosenMeanwhile });
    return reply;
  },

  /** Writes the record to the device and then, for an account that the server knows, to the server. */
  async saveAccount(options: { withImage?: boolean } = {}) {
    await deviceRecord.write(user.account);
    const { id, authentication_token } = user.account;
    return id && id > 0 && authentication_token ? Api.saveAccount(user.account, options) : undefined;
  },

  /** For saves whose failure nobody is told of. Answers whether the save went through. */
  saveQuietly: (): Promise<boolean> =>
    account.saveAccount().then(
      () => true,
      (error) => {
        log('Save account error:', error);
        return false;
      },
    ),
};
