/*
 * Builds the full record of one activity from its seed and the view that asks for it. detailsOf
 * starts from the summary, lays whereabouts, texts, pictures, terms, reviews and lists of other
 * activities over it, and lets the seed's own overrides have the last word. Two parts need a
 * decision and have their own functions: termsOf cuts the run into terms, and dealInfoOf picks a
 * deal text or none. Texts are picked by the view's locale, while the neighbouring activities come
 * from the seed's city.
 */
import type { Activity, ActivityTerm } from '../../app/types/activity';
import { subCategories } from '../data/catalogue/categories';
import { type ActivitySeed, text } from '../data/catalogue/types';
import { ticketFieldsOf } from '../data/tickets';
import type { Locale } from '../support/http';
import { dateAt, openingDaysOf } from './calendar';
import { reviewRecord, reviewsOf } from './reviews';
import { cityRecordOf, companyOf, summariesOf, summaryOf } from './summary';
import { areaOf, categoryOf } from './taxonomy';
import { vendorOf, whereaboutsOf } from './vendors';
import { activitiesIn, pictureOf, type View } from './view';

const RELATED = 6;
const TERM_DAYS = 70;

const comforts = {
  indoor: text(
    'Everything is indoors and air-conditioned, with room for pushchairs, a baby-changing room and a café for the grown-ups.',
    'المكان داخلي ومكيّف بالكامل، وفيه متسع لعربات الأطفال وغرفة للعناية بالرضّع ومقهى للكبار.',
  ),
  outdoor: text(
    'There is plenty of shade, drinking water and free parking, and the paths are easy with a pushchair.',
    'يتوفر الظل ومياه الشرب والمواقف المجانية، والممرات سهلة لعربات الأطفال.',
  ),
};
const tips = {
  indoor: text('Weekday mornings are the quietest. Bring socks.', 'صباح أيام الأسبوع هو الأهدأ. أحضروا الجوارب.'),
  outdoor: text('Bring hats, sun cream and a change of clothes.', 'أحضروا القبعات وواقي الشمس وملابس إضافية.'),
};

function termsOf(seed: ActivitySeed, locale: Locale): ActivityTerm[] {
  const [first, last] = seed.runs;
  // Days are offsets that dateAt turns into dates, so a class running from day 0 to day 120
  // becomes two terms, 0 to 70 and 71 to 120. The second starts a day later so that they don't
  // overlap. A class ending on day 70 or earlier, and everything that isn't a class, keeps its run
  // as a single term.
  const isCourse = seed.kind === 'class' && last > TERM_DAYS;
  const spans = isCourse
    ? [
        [first, TERM_DAYS],
        [TERM_DAYS + 1, last],
      ]
    : [seed.runs];
  // Term ids leave room for ten per activity: activity 12 gets 120 and 121, which can't meet the
  // 130 of activity 13.
  return spans.map(([from = first, till = last], index) => ({
    id: seed.id * 10 + index,
    kind: 'Normal',
    start_date: dateAt(from),
    end_date: dateAt(till),
    start_time: seed.hours[0],
    schedule_pdf_url: isCourse && seed.hasDocument ? `/documents/${seed.id}.pdf` : null,
    available_days: openingDaysOf(seed, locale),
    prices: seed.price ? [{ age_from: seed.ages[0], age_till: seed.ages[1], price: seed.price, per: 'person' }] : [],
  }));
}

function dealInfoOf(seed: ActivitySeed, locale: Locale): string | null {
  if (seed.originalPrice) {
    // A price of 75 against an original 100 gives 1 - 0.75, so 25%. An activity without an
    // original price falls through to the booking text below.
    const saving = Math.round((1 - seed.price / seed.originalPrice) * 100);
    return text(`Save ${saving}% when you book in the app.`, `وفّر ${saving}% عند الحجز من التطبيق.`)[locale];
  }
  // The screens offer their book buttons only beside a deal text.
  return seed.booking === 'none' ? null : text('Book ahead and skip the queue.', 'احجز مسبقًا وتجنّب الانتظار.')[locale];
}

/** The whole record of an activity. */
export function detailsOf(seed: ActivitySeed, view: View): Activity {
  const { locale } = view;
  const { environment } = subCategories[seed.scene];
  // The seed's city replaces the view's, so an activity opened from another city is still set
  // beside its own neighbours.
  const others = activitiesIn({ ...view, cityId: seed.cityId }).filter(({ id }) => id !== seed.id);
  const alike = others.filter((other) => categoryOf(other) === categoryOf(seed));
  const ofVendor = others.filter(({ companyId }) => companyId === seed.companyId);
  const [vendor, area] = [companyOf(seed).name[locale], areaOf(seed).name[locale]];
  const host = text(`Run by ${vendor} in ${area}.`, `يقدّمه ${vendor} في ${area}.`);
  // Later entries win over earlier ones of the same key, so seed.overrides must stay last to be
  // able to replace any computed field. The related list puts the same category first and fills up
  // with the rest; the Set drops those that occur in both.
  return {
    ...summaryOf(seed, view),
    ...whereaboutsOf(seed, view),
    description: [seed.excerpt[locale], comforts[environment][locale], host[locale]],
    attachments: [0, 1, 2].map((shot) => pictureOf(view, seed.scene, seed.id + shot)),
    deal_info: dealInfoOf(seed, locale),
    toptip: tips[environment][locale],
    notes: text('Children must come with an adult.', 'يجب أن يرافق الأطفالَ شخص بالغ.')[locale],
    image_credit: null,
    adult_price: null,
    start_date: dateAt(seed.runs[0]),
    end_date: dateAt(seed.runs[1]),
    activity_terms: termsOf(seed, locale),
    is_event: seed.kind === 'event',
    is_class_or_workshop: seed.kind === 'class',
    payment_gateway: view.world.config.payment_gateway ?? '',
    use_tamara: !!seed.book_now && cityRecordOf(seed).country_code === 'SA',
    allow_sharing: !!seed.book_now,
    company: vendorOf(seed, view),
    reviews: reviewsOf(view, [seed.id]).map((review) => reviewRecord(review, view)),
    related_activities: summariesOf([...new Set([...alike, ...others])].slice(0, RELATED), view),
    more_activities_from_vendor: summariesOf(ofVendor, view),
    more_activities_with_same_category: summariesOf(alike, view),
    ...ticketFieldsOf(seed, locale),
    ...seed.overrides,
  };
}
