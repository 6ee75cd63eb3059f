/*
 * Shares links through the device's sheet, adds activities to the calendar and enrols the user in
 * a referral campaign. The share methods go through `openSheet`, which turns an error into a
 * logged `false`. `init` has to run first: without it links fall back to English and an enrolment
 * ends without a request. The campaign id is kept in the module between `ReferralsInvite` and
 * `detailsCallback`.
 */
import { t } from '@/i18n';
import { calendar } from '@/platform/calendar';
import { share } from '@/platform/share';
import { type CalendarActivity, calendarEvent, type DateRange } from '@/rules/dates/calendarEvent';
import { Constants } from '@/theme/constants';
import { settings } from '@/theme/settings';
import type { Account } from '@/types/account';

import { Api } from './api';
import { log } from './log';
import { tell } from './tell';

type Id = number | string;
type Name = string | null | undefined;

interface SharedActivity {
  id: Id;
  name?: Name;
  location_name?: Name;
}

/** What the actions read of the stores, each time anew. */
export interface ActionSources {
  account(): Pick<Account, 'authentication_token' | 'tenant'>;
}

/**
 * Holds a function and not an account, so a new sign-in or city counts from the next call on.
 */
let sources: ActionSources | undefined;
/**
 * A later campaign replaces an earlier one, and the id is not cleared after an enrolment.
 */
let campaignId = '';

/**
 * `||` also replaces an empty locale by `en`, which `??` would let through.
 */
const locale = () => sources?.account().tenant.locale || 'en';

/**
 * Given `activities`, 12 and a `referral_code` of `A&B`, the result ends in
 * `/activities/12?referral_code=A%26B`. The id and the values are encoded, but `collection` and
 * the parameter names are not, so those must be plain words. Parameters keep the order of the
 * object's keys.
 */
function link(collection: string, id: Id, query: Record<string, Id>): string {
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${Constants.api_url}/${collection}/${encodeURIComponent(id)}?${pairs.join('&')}`;
}

/** Answers whether the sheet was completed. */
async function openSheet(url: string, title: Name, subject: Omit<SharedActivity, 'id'> = {}): Promise<boolean> {
  const message = t('share', { name: subject.name ?? '', location_name: subject.location_name ?? '' });
  try {
    // Without this `await` a rejected share would bypass the `catch` and reach the caller.
    return await share({ url, message, title: title ?? '' });
  } catch (error) {
    log('Share error:', error);
    return false;
  }
}

/**
 * Missing or empty parts are dropped before joining, so an activity without a place is titled
 * `Kayak`, with no dash left over.
 */
const titleOf = (activity: SharedActivity) => [activity.name, activity.location_name].filter(Boolean).join(' - ');

/** Sharing, the calendar and the referral campaign: the same from every screen. None of these fails. */
export const Actions = {
  init(given: ActionSources): void {
    sources = given;
  },

  share: (activity: SharedActivity) =>
    openSheet(link('activities', activity.id, { locale: locale() }), titleOf(activity), activity),

  shareBucket: ({ id, name }: { id: Id; name?: Name }) =>
    openSheet(link('sub_buckets', id, { locale: locale() }), name, { name }),

  // A missing mode still leaves `mode=` in the link, and the link carries no locale.
  sharePackage: ({ id, title, mode }: { id: Id; title?: Name; mode?: Id | null }) =>
    openSheet(link('packages', id, { mode: mode ?? '' }), `${title ?? ''} `, { name: title }),

  shareReview: (activity: SharedActivity, reviewId: Id) =>
    openSheet(link('activities', activity.id, { review_id: reviewId }), titleOf(activity), activity),

  shareActivityReferral: (activity: SharedActivity, code: string) =>
    openSheet(link('activities', activity.id, { referral_code: code, locale: locale() }), 'TAVO', activity),

  // The address is shared as given. `onShared` runs only after a completed sheet, since a
  // dismissed or failed one answers `false`.
  async shareReservation(url: string, onShared?: () => void): Promise<void> {
    if (await openSheet(url, 'Reservation')) onShared?.();
  },

  tavoReferral: () => openSheet(settings.downloadUrl, 'TAVO'),

  async addToCalendar(activity: CalendarActivity, range: DateRange): Promise<void> {
    try {
      // The event is built inside the `try` too, so an error from either step ends in the message
      // and not with the caller.
      await calendar.addEvent(calendarEvent(activity, range, new Date()));
    } catch {
      tell(t('shared.no_permission_title'), t('shared.no_permission_message'));
    }
  },

  /** Keeps the campaign that the user has joined, for the enrolment. */
  ReferralsInvite(_name: Name, _email: Name, _phone: Name, campaign: string): void {
    campaignId = campaign;
  },

  /** Enrols the user in that campaign, once the referral service has told their code. */
  async detailsCallback({ referral_code }: { referral_code: string }): Promise<void> {
    // The account is read when the code arrives, so the enrolment goes to whoever is signed in
    // then.
    const account = sources?.account();
    if (!account) return;
    const ir_campaign = { ir_enrollement: true, referral_code, campaign_id: campaignId };
    try {
      await Api.user_enrollment(account.authentication_token, account.tenant.id, { ir_campaign });
    } catch (error) {
      log('catch user_enrollment ', error);
    }
  },
};
