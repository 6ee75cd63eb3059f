/*
 * Turns a stored activity into the flat record that lists and cards show, in the language of the
 * view. Small lookups find the activity, its company and its city; summaryOf joins them with the
 * area, category, dates, rating and pictures. cardOf then renames part of a finished summary, so
 * it needs no view of its own. The vendor pages reuse the lookups and summariesOf.
 */
import type { Activity } from '../../app/types/activity';
import { companies } from '../data/catalogue/companies';
import { subCategories } from '../data/catalogue/categories';
import { type ActivitySeed, text } from '../data/catalogue/types';
import { cities } from '../data/cities';
import { found } from '../support/http';
import type { World } from '../world';
import { datesTextOf } from './calendar';
import { ratingOf } from './reviews';
import { agesOf, areaOf, categoryOf } from './taxonomy';
import { kilometresBetween, pictureOf, type View } from './view';

/**
 * The limit is inclusive: an activity added 7 days ago still counts as new, one added 8 days ago
 * does not.
 */
const NEW_FOR_DAYS = 7;
/**
 * Added to an activity's id to make its reserve_out_id, so restaurant 504 becomes 7504. Code that
 * receives such an id must subtract the same number to get back to the activity.
 */
export const RESTAURANT_IDS_FROM = 7000;

/**
 * Both languages are kept here, and summaryOf picks one by locale. An activity whose booking is
 * 'none' gets null in place of a label.
 */
const buttons = { buy: text('Buy now', 'اشترِ الآن'), reserve: text('Reserve a table', 'احجز طاولة') };

/**
 * Number() lets an id arrive as text: '501' matches 501, while 'abc' becomes NaN, which equals no
 * id and leaves found with undefined.
 */
export const activityById = (world: World, id: unknown) =>
  found(
    world.catalogue.activities.find((activity) => activity.id === Number(id)),
    'Activity',
  );

export const companyOf = ({ companyId }: ActivitySeed) =>
  found(
    companies.find(({ id }) => id === companyId),
    'Company',
  );

/**
 * Falls back to the first city when the id is unknown, unlike the company lookup, which hands a
 * miss to found.
 */
export const cityRecordOf = ({ cityId }: ActivitySeed) => cities.find(({ id }) => id === cityId) ?? cities[0];

/**
 * Served under the origin of the view, so the link follows the host the visitor came through. The
 * same address is the ticket_url of activities whose booking is 'link'.
 */
export const websiteOf = ({ origin }: View, companyId: number) => `${origin}/partners/vendors/${companyId}`;

/** An activity as lists and cards get it. */
export function summaryOf(seed: ActivitySeed, view: View) {
  const { id, booking, scene } = seed;
  const { locale, origin, position } = view;
  // Overrides are spread last, so a seed can replace any value computed above them. A price of 0
  // is sent as null and free_activity carries the fact instead; a cashback of 0 becomes null too.
  // The rating is spread in and its average repeated as rate. Distance is null unless the
  // visitor's position is known.
  return {
    id,
    name: seed.name[locale],
    excerpt: seed.excerpt[locale],
    location_name: companyOf(seed).name[locale],
    branch: null,
    area_name: areaOf(seed).name[locale],
    city: cityRecordOf(seed).name.toLowerCase().replace(' ', '_'),
    tenant: seed.cityId,
    latitude: seed.latitude,
    longitude: seed.longitude,
    distance: position ? kilometresBetween(position, seed) : null,
    categories: [categoryOf(seed).name[locale], subCategories[scene].name[locale]],
    ages: agesOf(seed),
    matching_dates: datesTextOf(seed, locale),
    attachment: pictureOf(view, scene, id),
    attachment_large: pictureOf(view, scene, id),
    ...ratingOf(view, [id]),
    rate: ratingOf(view, [id]).average_rating,
    new_activity: seed.addedDaysAgo <= NEW_FOR_DAYS,
    free_activity: seed.price === 0,
    has_deal: seed.originalPrice !== null,
    price: seed.price || null,
    original_price: seed.originalPrice,
    percentage: seed.originalPrice !== null,
    cashback: seed.cashback || null,
    promo_code: seed.promoCode ? { code: seed.promoCode } : null,
    book_now: booking === 'restaurant' ? 'reserve_out' : seed.book_now,
    book_now_button: booking === 'none' ? null : buttons[booking === 'restaurant' ? 'reserve' : 'buy'][locale],
    reserve_out_id: booking === 'restaurant' ? RESTAURANT_IDS_FROM + id : null,
    ticket_url: booking === 'link' ? websiteOf(view, seed.companyId) : null,
    annex_pdf_url: seed.hasDocument ? `/documents/${id}.pdf` : null,
    has_youtube_url: seed.hasVideo,
    youtube_url: seed.hasVideo ? `${origin}/partners/videos/${id}` : null,
    ...seed.overrides,
  } satisfies Activity;
}

/**
 * Keeps the order of the seeds, so sorting and filtering can be done before the costlier summaries
 * are made.
 */
export const summariesOf = (seeds: ActivitySeed[], view: View) => seeds.map((seed) => summaryOf(seed, view));

/** A summary as the newer feeds and searches send it. */
export const cardOf = (activity: ReturnType<typeof summaryOf>) => ({
  activity_id: activity.id,
  name: activity.name,
  image_url: activity.attachment,
  location: activity.location_name,
  rate: activity.average_rating,
  old_price: activity.original_price,
  new_price: activity.price,
});
