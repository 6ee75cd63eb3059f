import { t } from '@/i18n';
import { files } from '@/platform/files';
import type { Photo } from '@/platform/photos';
import { birthMonths } from '@/rules/account/children';
import { engagementProfile } from '@/rules/account/engagementProfile';
import { levelIcon, nextLevel, tillNextLevel } from '@/rules/account/levels';
import type { Details } from '@/rules/account/profile';
import { wasRefused } from '@/rules/failure';
import { latinDigits } from '@/rules/text/digits';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import { tell } from '@/services/tell';
import type { ContactMessage, PersonalDetails } from '@/types/account';
import type { Failure } from '@/types/failure';

import { readable } from '../support/readable';
import { accountSync } from './account';
import { city } from './city';
import { editAccount, thisAccount, user } from './state';
import { wallet } from './wallet';

/** Notes an accepted coupon in the account and answers it; a refusal or failure is an alert. */
async function activateCoupon(code: string) {
  const isSame = thisAccount();
  const reply = Api.checkCouponCode(latinDigits(code).trim(), user.account.authentication_token);
  const coupon = await readable(reply).catch(() => null);
  if (!isSame()) return null;
  // A reply without a coupon refuses, too.
  if (!coupon || (coupon.amount ?? coupon.promo_code_id) == null) {
    // It may have been credited all the same, now or by an earlier try whose reply was lost.
    wallet.reloadBalance();
    const isRefused = await reply.then(() => true, wasRefused);
    tell(t(isRefused ? 'profile.invalid_code' : 'reservation.oops'));
    return null;
  }
  editAccount({ promo_code_id: coupon.promo_code_id ?? user.account.promo_code_id });
  void accountSync.saveQuietly();
  return coupon;
}

/** Picks are numbered as they begin: a picture from the cloud may come after a newer one, and must not replace it. */
let picksBegun = 0;
let pickShown = 0;

/** Tells whether the record and the balance that are on their way are this account's. */
let isVisited = () => false;

export const profile = {
  /** Points, rank and balance change elsewhere. One question at a time is enough. */
  async visitProfile() {
    if (isVisited()) return;
    const isSame = thisAccount();
    isVisited = isSame;
    wallet.reloadBalance();
    await Promise.all([accountSync.refreshPoints(), wallet.balanceArrived()]);
    if (isVisited === isSame) isVisited = () => false;
  },

  activateCoupon,
  getpointsLevelIcon: levelIcon,

  get nextLevel() {
    return nextLevel(user.account.point_details.levels ?? [], user.account.points_level);
  },

  get tillNextLevel() {
    return tillNextLevel(user.account);
  },

  get clevertapDetails() {
    return engagementProfile(user.account);
  },

  get childrenDOB() {
    return birthMonths(user.account.children);
  },

  get couponText() {
    return t(user.account.promo_code_id === null ? 'shared.enter_coupon' : 'shared.activated');
  },

  get showsWallet() {
    return city.isUAE || ['SA', 'BH'].includes(user.account.tenant.country_code ?? '');
  },

  get nationalityText() {
    return user.account.nationality.country_name || t('profile.choose_nationality');
  },

  /** Shows the picture as soon as it is there. It stays on the device even when the server doesn't take it. */
  async setPhoto(pick: Promise<Photo | undefined>) {
    const isSame = thisAccount();
    const number = ++picksBegun;
    try {
      const photo = await pick;
      const avatar = photo && (await files.jpegData(photo.uri));
      if (!avatar || !isSame() || number < pickShown) return;
      pickShown = number;
      editAccount({ avatar });
      Segment.track('photoUploaded');
      await accountSync.saveAccount({ withImage: true });
    } catch (error) {
      log('Save photo error:', error);
    }
  },

  /** Rejects when the save fails; the account, on the device too, is then as the server last took it. */
  saveDetails: (details: Partial<Details>) => accountSync.saveForm(() => details),

  /** Tops the wallet up, and says how it went. */
  async redeemCoupon(couponcode: string) {
    const coupon = await activateCoupon(couponcode);
    if (!coupon) return;
    const { amount } = coupon;
    tell('', amount ? t('profile.code_success', { amount, currency: city.currency }) : t('shared.activated'));
    Segment.track('addCouponCode', { couponcode });
    await accountSync.updateUser().catch((error) => log('Update user error:', error));
  },

  saveAges(ages: number[]) {
    if (ages.length > 0) Segment.track('ageUpdated', { ages });
    editAccount({ userages: ages });
    void accountSync.saveQuietly();
  },

  /** Answers what the server has to say to the user. Nothing changes on the device. */
  async requestDeletion() {
    const isSame = thisAccount();
    const reply = await Api.deleteAccount(user.account.authentication_token);
    if (reply.data?.error) throw { response: reply } satisfies Failure;
    // The log-out that follows has nothing to save in an account that is gone.
    if (isSame()) user.set({ unsaved: {} });
    return reply.data?.message || t('profile.deletionReceived');
  },

  async getDeletionAgreement() {
    const { tenant, authentication_token } = user.account;
    const text = await readable(Api.getContentText('account.delete_agreement', tenant.locale, authentication_token));
    return text.content_text;
  },

  sendContactUsMessage: (message: ContactMessage) => Api.contactUsSendMessage(message, accountSync.account_essentials),

  /** The record takes what the server took, or its next save would put the old values back. */
  async updateUserDetails(details: PersonalDetails) {
    const isSame = thisAccount();
    await Api.updatePersonalDetails(details, accountSync.account_essentials, user.account.tenant.id);
    if (!isSame()) return;
    editAccount({ phone: details.phone ?? user.account.phone, email: details.email ?? user.account.email });
    void accountSync.saveQuietly();
  },
};
