/*
 * Builds the home's state for three moments: before the first load, after a reply, and after a
 * failed load. The starting state lays its own values over the emptied fields and the default
 * switches, so the three share one set of field names. A reply goes through the same switch
 * defaults, and its buckets get their banners and personal rows here.
 */
import type { Activity, Area, Category } from '@/types/activity';
import type { ServiceFees } from '@/types/config';
import type { GameEvent } from '@/types/game';
import type { AdBanner, Author, Bucket, Collection, Deal, HomeDataReply, Package, SurveyEvent } from '@/types/home';

import { allAges } from '../search/ages';
import { withExtraRows, withSliderBanners } from './rows';

/** What a failed load empties. Banners, packages, flags and the notice stay. */
export const emptyHome = () => ({
  categories: [] as Category[],
  ages: [] as number[],
  areas: [] as Area[],
  new_activities: [] as Activity[],
  buckets: [] as Bucket[],
  weekend_start_date: null as string | null,
  weekend_end_date: null as string | null,
  bloggers: [] as Author[],
  personalDeals: [] as Activity[],
  collections: [] as Collection[],
  promo_code: [] as HomeDataReply['promo_code'],
  deal: false as Deal | false | null,
});

/**
 * The reply's fees are spread over these, so one that sends just an amount of 3 keeps apply false
 * and percentage 5.
 */
const usualFees = (): ServiceFees => ({ apply: false, amount: 2.5, percentage: 5 });

/** The home's copy of the server's switches. Payments follow those of the app configuration, not these. */
function switchesOf(reply: HomeDataReply) {
  // Defaults step in for null or undefined alone, so a false from the server stands. Tamara and
  // Mobily default to the text 'false', which is truthy: compare it, don't test it. Contact
  // details count as valid until the server says otherwise.
  return {
    payment_gateway: reply.payment_gateway ?? 'tellr',
    fees: { ...usualFees(), ...reply.service_fees },
    enableTamara: reply.enable_tamara ?? 'false',
    enableMerit: reply.enable_merit_ui ?? false,
    enableMobily: reply.enable_mobily_ui ?? 'false',
    enableAlrajhiEarnUI: reply.enable_alrajhi_earn_ui ?? false,
    forceUpdate: reply.force_update ?? false,
    userEmailValid: reply.user_email_valid ?? true,
    userPhoneValid: reply.user_phone_valid ?? true,
  };
}

/**
 * The order matters: ages and deal must follow emptyHome() to replace its empty list and its
 * false. A deal of false marks a failed load, null that none is known.
 */
export const freshHome = () => ({
  ...emptyHome(),
  ...switchesOf({}),
  ages: allAges(),
  deal: null as Deal | false | null,
  ad_banners: [] as AdBanner[],
  packages: [] as Package[],
  currentGameEvent: null as GameEvent | null,
  showGame: false,
  showSurvey: false,
  surveyEvent: { survey_questions: [] } as SurveyEvent,
  notification_message: '',
});

/** A reply replaces the whole home; only collections and packages outlive one that leaves them out. */
export function homeFields(reply: HomeDataReply): Partial<ReturnType<typeof freshHome>> {
  // Banners go in first because their bucket numbers count the server's own list, which the extra
  // rows would shift. Collections and packages are left out as keys when the reply lacks them, so
  // merging keeps the old ones; an empty array still replaces them.
  return {
    ...switchesOf(reply),
    categories: reply.categories ?? [],
    ages: reply.ages ?? [],
    areas: reply.areas ?? [],
    new_activities: reply.new_activities ?? [],
    ad_banners: reply.ad_banners ?? [],
    buckets: withExtraRows<Bucket>(withSliderBanners(reply.buckets, reply.ad_banners), reply),
    weekend_start_date: reply.weekend_start_date ?? null,
    weekend_end_date: reply.weekend_end_date ?? null,
    currentGameEvent: reply.current_game_event || null,
    showGame: reply.current_game_event !== null,
    showSurvey: reply.show_survey ?? false,
    surveyEvent: reply.survey_event ?? { survey_questions: [] },
    bloggers: reply.bloggers ?? [],
    promo_code: reply.promo_code ?? null,
    personalDeals: reply.personal_deals ?? [],
    ...(reply.collections && { collections: reply.collections }),
    ...(reply.packages && { packages: reply.packages }),
    deal: reply.deal_of_the_day ?? null,
    notification_message: reply.notification_message ?? '',
  };
}
