import { t } from '@/i18n';
import { birthMonths } from '@/rules/account/children';
import { engagementProfile } from '@/rules/account/engagementProfile';
import { levelIcon, nextLevel, tillNextLevel } from '@/rules/account/levels';
import { Api } from '@/services/api';
import type { ContactMessage, PersonalDetails } from '@/types/account';

import { account } from './account';
import { user } from './state';

export const profile = {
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

  get nationalityText() {
    return user.account.nationality.country_name || t('profile.choose_nationality');
  },

  sendContactUsMessage: (message: ContactMessage) => Api.contactUsSendMessage(message, account.account_essentials),

  updateUserDetails: (details: PersonalDetails) =>
    Api.updatePersonalDetails(details, account.account_essentials, user.account.tenant.id),
};
