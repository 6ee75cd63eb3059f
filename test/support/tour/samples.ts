/*
 * Fetches two activities and two packages from the local server in one go and shapes them into the
 * parameters with which the stops open their routes. The derived records, such as the deal and the
 * advert, take their texts from those replies. A bundle without activities, an activity without
 * terms or one without a commented review ends the load with an error that names the gap.
 */
import type { Activity } from '@/types/activity';
import type { Package } from '@/types/home';
import type { RouteParams } from '@/types/routes';

/** Answers the local server's JSON at a path. */
type Ask = (path: string) => Promise<unknown>;

/** The key of a payment page that `setScene` leaves unanswered. */
export const OPEN_PAYMENT = 'top-up';

/**
 * Refuses only null and undefined, so 0 and an empty string pass.
 */
function sure<Value>(value: Value | null | undefined, name: string): Value {
  if (value == null) throw new Error(`The local server has no sample of ${name}`);
  return value;
}

/** The records that routes are opened with: Dubai's, as the server sends them. */
export async function loadSamples(ask: Ask, origin: string, locale: string, ticket: RouteParams['PDFTicket']) {
  const record = <Reply>(path: string) => ask(`/api/v1${path}?tenant_id=1&locale=${locale}`) as Promise<Reply>;
  const [activity, restaurant, bundle, byOption] = await Promise.all([
    record<Activity>('/activities/501'),
    record<Activity>('/activities/504'),
    record<Package>('/packages/801'),
    record<Package>('/packages/803'),
  ]);
  const [first, ...others] = bundle.activities ?? [];
  // The tuple type demands a first element, so an empty bundle throws here.
  const activities: [Activity, ...Activity[]] = [sure(first, 'a bundle'), ...others];

  return {
    ...{ origin, ticket, activity, restaurant, byOption },
    deal: { ...activity, title: bundle.title, subtitle: activity.name, footnote: bundle.offer_text },
    bankPage: `${origin}/pay/${OPEN_PAYMENT}?locale=${locale}`,
    term: sure(activity.activity_terms?.[0], 'a term'),
    review: sure(
      activity.reviews?.find(({ comments }) => comments?.length),
      'a review with comments',
    ),
    bundle: { packageID: bundle.id, packageDiscount: bundle.discount_percentage ?? 0, activities },
    advert: { id: activity.id, title: activity.name, description: bundle.offer_text, image_url: bundle.avatar_url },
  };
}

export type Samples = Awaited<ReturnType<typeof loadSamples>>;
