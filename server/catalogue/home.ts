/*
 * Gathers the whole reply of the main home in one go, from rows, banners, collections, packages,
 * deals and the world's switches. It computes little itself; the catalogue modules do the work for
 * the same view. Building it also counts as the user's visit of the day, through popUpsOf.
 */
import type { HomeDataReply } from '../../app/types/home';
import { dateAt, weekend } from './calendar';
import { bannersOf, collectionsOf, dealOfTheDayOf, dealsIn, packagesOf, popUpsOf } from './promotions';
import { activityRowsOf, extraRowsOf, vendorRowOf } from './rows';
import { summariesOf } from './summary';
import { ALL_AGES, areasOf, categoriesOf } from './taxonomy';
import { activitiesIn, type View } from './view';

const DEALS_PER_PAGE = 20;

/**
 * Pages count from 1, so page 2 holds deals 20 to 39 by index. The home carries page 1, and asking
 * for page 2 goes on where it ends.
 */
export const personalDealsOf = (view: View, page: number) =>
  summariesOf(dealsIn(view).slice((page - 1) * DEALS_PER_PAGE, page * DEALS_PER_PAGE), view);

/** The main home, for a family with children of these ages. */
export function homeDataOf(view: View, ages: number[]) {
  const { user, world } = view;
  const { config } = world;
  const [from, till] = weekend();
  // Both row builders must get the same ages, since they cut their rows from one jointly ordered
  // set of lists. Guests get a wallet balance of 0.
  return {
    categories: categoriesOf(view),
    ages: ALL_AGES,
    areas: areasOf(view),
    new_activities: summariesOf(activitiesIn(view), view).filter((activity) => activity.new_activity),
    ad_banners: bannersOf(view),
    buckets: [...activityRowsOf(view, ages), vendorRowOf(view)],
    ...extraRowsOf(view, ages),
    collections: collectionsOf(view),
    packages: packagesOf(view),
    personal_deals: personalDealsOf(view, 1),
    bloggers: [],
    promo_code: null,
    weekend_start_date: dateAt(from),
    weekend_end_date: dateAt(till),
    deal_of_the_day: dealOfTheDayOf(view),
    notification_message: world.home.notice,
    ...popUpsOf(view),
    wallet_balance: user?.walletBalance ?? 0,
    user_email_valid: config.user_email_valid ?? !!user?.email,
    user_phone_valid: config.user_phone_valid ?? !!user?.phone,
    payment_gateway: config.payment_gateway,
    service_fees: config.service_fees,
    enable_tamara: config.enable_tamara,
    enable_merit_ui: config.enable_merit_ui,
    enable_mobily_ui: config.enable_mobily_ui,
    enable_alrajhi_earn_ui: config.enable_alrajhi_earn_ui,
    force_update: config.force_update,
  } satisfies HomeDataReply;
}
