import { pointsIn } from '@/rules/account/levels';
import { essentialsOf, memberUnlessGuest } from '@/rules/account/record';
import { unsavedAfter } from '@/rules/account/unsaved';
import { isAccountRefused, wasRefused } from '@/rules/failure';
import { oneAtATime } from '@/rules/oneAtATime';
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Account, Child, ServerUser } from '@/types/account';
import type { Tenant } from '@/types/city';
import type { Failure } from '@/types/failure';

import { ConfigStore } from '../config';
import { Latest } from '../support/Latest';
import { accountCity } from './accountCity';
import { deviceRecord } from './deviceRecord';
import { loadForAccount } from './load';
import { editAccount, mergeAccount, newsFor, noteAtServer, thisAccount, user } from './state';

// What the family changes stands until a save has carried it: a reply leaves it alone, and of a list brings only what
// was changed elsewhere. Saves and whole records go one at a time, and each save starts from the server's record.

type SaveOptions = {
  /** Carry the picture too, if the server hasn't got it yet. */
  withImage?: boolean;
  /** Send nothing unless the family has changed something. */
  ifChanged?: boolean;
};

/** A form's values, worked out when the record is up to date. */
type ValuesOf = (childrenAtServer: readonly Child[]) => Partial<Account>;

const FRESH_FOR_MS = 5000;
const noteFresh = (children: readonly Child[]) => noteAtServer({ children, freshUntil: Date.now() + FRESH_FOR_MS });

const inTurn = oneAtATime();

const SECOND_TRY_AFTER_MS = 1000;
const LONG_TRY_MS = 10_000;

const isAtServer = ({ id, authentication_token }: Account) => !!id && id > 0 && !!authentication_token;
/** A picture can take long, and so holds up nothing that goes by itself. */
const hasUnsaved = (withImage = false) => Object.keys(user.unsaved).some((key) => withImage || key !== 'avatar');
/** The server names hearts and interests in the language that it was last told, unless it keeps to one of its own. */
const knowsLanguage = ({ locale }: Tenant, { place, language } = user.atServer) =>
  [locale, language].includes(place.tenant?.locale);
const isDue = (withImage?: boolean) => hasUnsaved(withImage) || !knowsLanguage(accountCity().tenant);
const hasId = (child: Child) => !!child.id;

/** Before it has been read, the device knows more than the stores. */
export const keepOnDevice = async () => (user.firstTime === null ? undefined : deviceRecord.write(user));

/** These have requests of their own, of which the answer to an older question knows nothing. */
const SENT_ALONE = ['liked_review_ids', 'payment_informations'] as const;

const pointsLoad = new Latest();

function noteRefusal(failure: Failure): void {
  if (isAccountRefused(failure)) noteAtServer({ refusal: failure.response?.status ?? null });
}

async function ask(isSame: () => boolean, take: (record: ServerUser) => void) {
  // The whole record brings them, too.
  pointsLoad.drop();
  const before = { ...user.account };
  const reply = await Api.updateUser(before).catch((failure) => {
    if (isSame()) noteRefusal(failure);
    throw failure;
  });
  if (!isSame()) return reply;
  const newer = SENT_ALONE.filter((key) => user.account[key] !== before[key]).map((key) => [key, user.account[key]]);
  take({ ...memberUnlessGuest(reply.data), ...Object.fromEntries(newer) });
  noteAtServer({ refusal: null });
  noteFresh(listOf(reply.data?.children));
  return reply;
}

/** Nobody asked to see this record: no balance or card changes, since somebody may be paying. */
const takeQuietly = ({ wallet, payment_informations, ...record }: ServerUser) => mergeAccount(record);

/** Asked again, the server would say the same. */
const isRefusal = (failure: unknown) => wasRefused(failure) || isAccountRefused(failure);

/** Answers false when the server refuses its record. Rejects when it can't give it just now, and a save has to wait. */
async function catchUp(isSame: () => boolean): Promise<boolean> {
  const freshFor = user.atServer.freshUntil - Date.now();
  // It can only be longer when the phone's clock was set back.
  if (freshFor > 0 && freshFor <= FRESH_FOR_MS) return true;
  try {
    await ask(isSame, takeQuietly);
    return true;
  } catch (failure) {
    if (!isRefusal(failure)) throw failure;
    return false;
  }
}

const catchUpQuietly = (isSame: () => boolean) =>
  isSame() && catchUp(isSame).catch((error) => log('Update user error:', error));

/** The ids of new children and the texts of a new city or language come only with the server's next record. */
function noteSaved(sent: Account, children: Child[]): void {
  const { account, unsaved } = user;
  const isKnown = !('tenant' in unsaved) && knowsLanguage(sent.tenant);
  user.set({ unsaved: unsavedAfter(sent, account, unsaved) });
  noteAtServer({ place: { tenant: sent.tenant, city: sent.city } });
  if (!account.children.every(hasId) && children.length > 0 && children.every(hasId)) mergeAccount({ children });
  if (user.account.children.every(hasId) && isKnown) noteFresh(user.account.children);
}

/**
 * Nobody says which value was refused, and it would bar all later saves. A picture is likely to be the one. The city
 * never is, since the server has offered it, and a family that can't save may still go elsewhere.
 */
function noteRefused(sent: Account): void {
  const { account, unsaved } = user;
  const { avatar, ...others } = unsaved;
  const { tenant, city } = unsaved;
  const kept = { ...(tenant && { tenant }), ...(city && { city }) };
  user.set({ unsaved: sent.avatar ? others : { ...kept, ...unsavedAfter(sent, account, unsaved) } });
}

/** Unless the form was refused, the server may have it: the old values then count as unsaved, and go there again. */
function takeBack(form: Partial<Account>, before: Pick<typeof user, 'account' | 'unsaved'>, isRefused: boolean): void {
  const own = Object.keys(form).filter((key) => form[key as keyof Account] === user.account[key as keyof Account]);
  const ofForm = (record: object) => Object.entries(record).filter(([key]) => own.includes(key));
  const others = Object.entries(user.unsaved).filter(([key]) => !own.includes(key));
  editAccount(Object.fromEntries(ofForm(before.account)));
  if (isRefused) user.set({ unsaved: Object.fromEntries([...others, ...ofForm(before.unsaved)]) });
}

async function send(isSame: () => boolean, withImage = false, valuesOf?: ValuesOf) {
  const isFresh = await catchUp(isSame);
  if (!isSame()) return undefined;
  const before = { account: { ...user.account }, unsaved: user.unsaved };
  const form = valuesOf?.(user.atServer.children);
  if (form) editAccount(form);
  // An old record must not go over a newer one for nothing.
  if (!isFresh && !hasUnsaved(withImage)) return undefined;

  const withPhoto = withImage && 'avatar' in user.unsaved;
  const sent = { ...user.account, ...accountCity(), avatar: withPhoto ? user.account.avatar : null };
  noteAtServer({ freshUntil: 0 });
  try {
    const reply = await Api.saveAccount(sent, { withImage: withPhoto });
    if (isSame()) noteSaved(sent, listOf(reply.data?.children));
    await catchUpQuietly(isSame);
    if (isSame()) noteAtServer({ language: user.atServer.place.tenant?.locale });
    return reply;
  } catch (failure) {
    const isRefused = wasRefused(failure);
    if (isSame() && form) takeBack(form, before, isRefused);
    else if (isSame() && isRefused) {
      noteRefused(sent);
      await catchUpQuietly(isSame);
    }
    throw failure;
  }
}

/** For what can't wait until a busy server has time. A long first try is the only one, since later saves queue behind it. */
async function nowOrSoon(task: () => Promise<void>): Promise<void> {
  const begun = Date.now();
  try {
    await task();
  } catch (failure) {
    if (isRefusal(failure) || Date.now() - begun > LONG_TRY_MS) throw failure;
    await new Promise((resolve) => setTimeout(resolve, SECOND_TRY_AFTER_MS));
    await task();
  }
}

/** One that hasn't begun yet serves all who ask for it. */
let nextRefresh: { isSame: () => boolean; reply: ReturnType<typeof refresh> } | undefined;

async function refresh(isSame: () => boolean) {
  nextRefresh = undefined;
  const reply = isSame() ? await ask(isSame, mergeAccount) : undefined;
  // A screen has asked, and the balance comes with the configuration.
  if (isSame()) void ConfigStore.getAppConfig();
  return reply;
}

export const accountSync = {
  editAccount,
  mergeAccount,

  get account_essentials() {
    return essentialsOf(user.account);
  },

  get isLoggedIn() {
    return !!user.account.authentication_token;
  },

  /** The server no longer takes the member's token. After a log-in that can only be its mistake, which must bar nobody. */
  get mustLogInAgain() {
    return user.atServer.refusal === 401 && !user.hasLoggedIn && !user.account.is_guest;
  },

  /** The personal step of the sign-up is still to be done. */
  get shouldRegister() {
    return !user.account.nationality.country_name || !user.account.phone;
  },

  /** Refreshes the record of an account that the server knows, and then saves what is still to be saved. */
  async updateUser() {
    const { id } = user.account;
    if (!id || id < 0) return undefined;
    const isSame = thisAccount();
    if (!nextRefresh?.isSame()) nextRefresh = { isSame, reply: inTurn(() => refresh(isSame)) };
    const reply = await nextRefresh.reply;
    if (isSame() && isDue()) void accountSync.saveQuietly({ ifChanged: true });
    return reply;
  },

  /** For a screen that shows the record already. No save waits for this, or takes the record for known afterwards. */
  async refreshPoints() {
    if (!isAtServer(user.account)) return;
    await loadForAccount(pointsLoad, {
      send: () => Api.updateUser(user.account),
      apply(record) {
        mergeAccount(pointsIn({ ...record }, listOf(user.account.point_details.levels)));
        noteAtServer({ refusal: null });
      },
      failed(failure) {
        noteRefusal(failure);
        log('Update user error:', failure);
      },
    });
  },

  /** Writes the record to the device and then, for an account that the server knows, to the server. */
  async saveAccount({ withImage, ifChanged }: SaveOptions = {}) {
    const isSame = thisAccount();
    const isKnown = isAtServer(user.account);
    // A full device doesn't keep the server from being told.
    await keepOnDevice().catch((error) => (isKnown ? log('Save account error:', error) : Promise.reject(error)));
    if (!isKnown) return undefined;
    return inTurn(async () => (isSame() && (!ifChanged || isDue(withImage)) ? send(isSame, withImage) : undefined));
  },

  /** For saves whose failure nobody is told of. Answers whether the save went through. */
  saveQuietly: (options?: SaveOptions): Promise<boolean> =>
    accountSync.saveAccount(options).then(
      () => true,
      (error) => {
        log('Save account error:', error);
        return false;
      },
    ),

  /**
   * For a form that tells how its save went: rejects when it fails, and the values are then as the server last took
   * them. They enter the account only now, since an earlier save that carried them would leave nothing to fail.
   */
  async saveForm(valuesOf: ValuesOf) {
    const isSame = thisAccount();
    if (isAtServer(user.account)) return inTurn(async () => (isSame() ? send(isSame, false, valuesOf) : undefined));
    editAccount(valuesOf([]));
    await keepOnDevice();
    return undefined;
  },

  /** For a sign-out: what is still to be saved goes from a copy, since nothing may come back into the stores. */
  async sendUnsaved() {
    const { account: last, unsaved, atServer } = user;
    if (!isAtServer(last) || !hasUnsaved(true)) return;
    const sendOnce = async () => {
      const { data } = await Api.updateUser(last).catch((failure) =>
        isRefusal(failure) ? { data: {} } : Promise.reject(failure),
      );
      const phone = { account: last, unsaved };
      await Api.saveAccount(
        { ...last, ...newsFor(phone, { ...data }), ...accountCity(phone, { ...atServer.place, ...data }) },
        { withImage: 'avatar' in unsaved },
      );
    };
    await inTurn(() => nowOrSoon(sendOnce));
  },
};
