import { essentialsOf } from '@/rules/account/record';
import { oneAtATime } from '@/rules/oneAtATime';
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Child } from '@/types/account';

import { deviceRecord } from './deviceRecord';
import { editAccount, mergeAccount, thisAccount, user } from './state';

type SaveOptions = { withImage?: boolean };

// Each save carries the whole record, so none may overtake another.
const inTurn = oneAtATime();

const hasId = (child: Child) => !!child.id;

/** A server makes a new child of each one without an id, so the ids that it gives are taken before the next save. */
async function sendAccount(options: SaveOptions) {
  const { children } = user.account;
  const reply = await Api.saveAccount(user.account, options);
  const kept = listOf(reply.data?.children);
  const isUnchanged = user.account.children === children;
  if (isUnchanged && !children.every(hasId) && kept.length > 0 && kept.every(hasId)) editAccount({ children: kept });
  return reply;
}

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
  async saveAccount(options: SaveOptions = {}) {
    const { id, authentication_token } = user.account;
    const isSame = thisAccount();
    await deviceRecord.write(user.account);
    if (!id || id < 0 || !authentication_token) return undefined;
    return inTurn(async () => (isSame() ? sendAccount(options) : undefined));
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
