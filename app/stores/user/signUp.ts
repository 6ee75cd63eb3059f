import { device } from '@/platform/device';
import { agesOf } from '@/rules/account/children';
import type { AccountForm } from '@/rules/account/forms';
import { editedList, recognised } from '@/rules/account/unsaved';
import { Segment } from '@/services/analytics';
import { Constants } from '@/theme/constants';
import type { Child, ServerUser, SignUp } from '@/types/account';
import type { Failure, Reply } from '@/types/failure';

import { ConfigStore } from '../config';
import { createState } from '../support/state';
import { accountSync } from './account';
import { settleIn } from './accountCity';
import { profile } from './profile';
import { signIn } from './signIn';
import { editAccount, mergeAccount, thisAccount, user } from './state';

const thisPhone = { platform: device.os, version: Constants.currentVersion, brand: device.brand };

async function personOf({ name, email, phone, password }: AccountForm) {
  const registered_devices_attributes = [{ device_id: await device.id(), push_token: ConfigStore.FCMToken }];
  return { name, email, phone, password, registered_devices_attributes };
}

/** An earlier completion may have reached the server without an answer. */
const completion = createState(() => ({ wasTried: false }));

/** Takes the account that a request has made. Answers false when somebody else holds the phone by then. */
async function adopt(request: Promise<Reply<ServerUser | null>>, is_guest = false): Promise<boolean> {
  const isSame = thisAccount();
  const reply = await request;
  const isKnownGuest = !!reply.data?.id && reply.data.id === user.account.id;
  if (!reply.data?.authentication_token && !isKnownGuest)
    return Promise.reject({ message: 'No account in the reply', response: reply } satisfies Failure);
  if (!isSame()) return false;
  user.set({ hasLoggedIn: true });
  mergeAccount({ is_guest, ...reply.data });
  // Told of the account of before, the engagement service would take the newcomer for the family that was here last.
  Segment.login();
  Segment.setAccount({ type: 'tavo' });
  void Segment.track('loginPerformed', { type: 'tavo' });
  settleIn();
  void accountSync.saveQuietly();
  return true;
}

/** The ways into an account that the forms take. Each rejects with the server's refusal. */
export const signUp = {
  async signUp(form: AccountForm) {
    const record = { ...(await personOf(form)), ...thisPhone, nationality: user.account.nationality.country_name };
    if (!(await adopt(signIn.register(record)))) return;
    user.set({ registrationMethod: 'tavo' });
  },

  /** Gives a guest the token that a booking needs. */
  async signUpAsGuest(contact: Pick<SignUp, 'name' | 'email' | 'phone'>) {
    const registered_devices_attributes = [{ device_id: await device.id() }];
    return adopt(signIn.guest_register({ ...contact, ...thisPhone, registered_devices_attributes }), true);
  },

  /** A guest stays one until the server has agreed. It does so once, and so is asked before another try. */
  async becomeMember(form: AccountForm) {
    const { name, phone } = form;
    const member = completion.wasTried ? await accountSync.updateUser().catch(() => undefined) : undefined;
    if (member?.data?.id && !member.data.is_guest) {
      await adopt(Promise.resolve(member));
      await accountSync.saveForm(() => ({ name, phone }));
    } else {
      const record = { ...(await personOf(form)), password_confirmation: form.repeatPassword };
      completion.set({ wasTried: true });
      await adopt(signIn.complete_profile(record));
    }
    completion.set({ wasTried: false });
  },

  skipSignUp() {
    editAccount({ skipped: true });
    user.set({ initialized: true });
    void accountSync.saveQuietly();
  },

  /**
   * Saves a list that was made from the one `before`. During the sign-up the children's ages also become the account's
   * age choices.
   */
  async saveChildren(list: Child[], source: 'profile' | 'register', before = user.account.children) {
    const isSame = thisAccount();
    const reply = await accountSync.saveForm((atServer) => {
      const children = recognised(editedList(list, before, user.account.children), atServer);
      return { children, ...(source === 'register' && { ages: agesOf(children) }) };
    });
    if (!isSame()) return;
    if (reply?.data) mergeAccount(reply.data);
    void Segment.track('birthdayUpdated', { birthdays: profile.childrenDOB, source });
  },
};
