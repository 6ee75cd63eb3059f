/*
 * Works out which tickets an activity sells. `offerOf` first looks for a handwritten offer under
 * the activity's id and otherwise lets `usualOffer` compute one from the booking, the price and
 * the id. Both ways use `platformOptions` for the booking platform, so its numbering and its links
 * between options stay the same.
 */
import type { Translated } from '../support/http';
import { text, type ActivitySeed } from './catalogue/types';

/** What the tickets need to know of an activity. */
export type Sold = Pick<ActivitySeed, 'id' | 'booking' | 'price' | 'originalPrice'>;

/**
 * Also used for deliveries, where `adult` is the price of the delivery.
 */
export type Option = {
  /** Within its activity; the interfaces give it out under ids of their own. */
  id: number;
  name: Translated;
  about?: Translated;
  adult: number;
  child?: number;
  /**
   * Null when it is copied from an activity without an original price.
   */
  formerAdult?: number | null;
  kind?: 'ticket' | 'mandatory' | 'add_on' | 'package';
  /** The supplier sells it for a time of day. */
  timed?: boolean;
  soldOut?: boolean;
  /** Offered only together with so many of another option. */
  needs?: { amount: number; option: number };
  /** Of a package. */
  holds?: { amount: number; option: number }[];
};

export type Offer = {
  options: Option[];
  needsDate?: boolean;
  terms?: Translated;
  asksForChildren?: boolean;
  asksForAddress?: boolean;
  deliveries?: Option[];
};

/**
 * Written in HTML, unlike the option names and descriptions.
 */
const terms = text(
  '<p>Tickets are valid for one visit and can’t be refunded.</p><ul><li>An adult stays with children under 12.</li><li>Please arrive 15 minutes early.</li></ul>',
  '<p>التذاكر صالحة لزيارة واحدة وغير قابلة للاسترداد.</p><ul><li>يرافق شخص بالغ الأطفال دون 12 سنة.</li><li>يرجى الحضور قبل الموعد بـ 15 دقيقة.</li></ul>',
);

/**
 * Their ids, with 91 further down, are kept apart from each other and from the options they are
 * offered with.
 */
const deliveries: Option[] = [
  { id: 88, name: text('Dubai', 'دبي'), adult: 15 },
  { id: 89, name: text('Sharjah', 'الشارقة'), adult: 25 },
  { id: 90, name: text('Abu Dhabi', 'أبوظبي'), adult: 30 },
];

const dayPass = text('Day pass', 'تذكرة يوم كامل');
/**
 * Shared by the handwritten offer of 501 and every computed `tavo` offer, so a new wording reaches
 * them all.
 */
const familyPass = text('Family pass', 'تذكرة عائلية');
const allDay = text('Come and go from opening until closing time.', 'ادخل واخرج كما تشاء من الافتتاح حتى الإغلاق.');
const forFour = text('Two adults and two children, all day.', 'شخصان بالغان وطفلان طوال اليوم.');

/**
 * Entry comes first in the list but has the second id, and both the sibling ticket and the duo
 * point to it as `first + 1`. For 503 that means entry 722 at 15, socks 721, a sibling ticket at 8
 * (7.5 rounded) that needs two entries, and a duo at 24 holding two entries that cost 30 apart.
 */
const platformOptions = (first: number, entry: number, duo: number): Option[] => [
  { id: first + 1, name: text('Entry', 'دخول'), adult: entry },
  { id: first, name: text('Socks', 'جوارب'), adult: 3, kind: 'mandatory' },
  {
    id: first + 2,
    name: text('Little sibling', 'الأخ الأصغر'),
    adult: Math.round(entry / 2),
    needs: { amount: 2, option: first + 1 },
  },
  { id: first + 3, name: text('Locker', 'خزانة'), adult: 5, kind: 'add_on' },
  { id: first + 4, name: text('Duo', 'ثنائي'), adult: duo, kind: 'package', holds: [{ amount: 2, option: first + 1 }] },
];

/**
 * An entry here replaces the computed offer completely: the activity's own booking and price are
 * ignored. Prices may have fractions, such as 185.5 and 33.1.
 */
const fixed: Record<number, Offer> = {
  501: {
    options: [
      { id: 701, name: dayPass, about: allDay, adult: 60, formerAdult: 80 },
      { id: 702, name: familyPass, about: forFour, adult: 150 },
    ],
    deliveries,
  },
  502: {
    options: [
      {
        id: 711,
        name: text('Evening safari', 'رحلة سفاري مسائية'),
        adult: 185.5,
        formerAdult: 220,
        child: 95,
        timed: true,
      },
      { id: 712, name: text('Safari with dinner', 'سفاري مع عشاء'), adult: 240, child: 130, timed: true },
      { id: 713, name: text('Private car', 'سيارة خاصة'), adult: 420, timed: true, soldOut: true },
    ],
    needsDate: true,
    terms,
  },
  503: { options: platformOptions(721, 15, 24), needsDate: true },
  515: {
    options: [{ id: 731, name: text('Class with a delivered kit', 'حصة مع توصيل الأدوات'), adult: 70 }],
    deliveries,
    asksForAddress: true,
  },
  601: {
    options: [
      { id: 801, name: text('Adult', 'بالغ'), about: allDay, adult: 50, formerAdult: 70 },
      { id: 802, name: text('Short visit', 'زيارة قصيرة'), adult: 33.1 },
    ],
  },
};

// The other activities take these in turn, so that every kind of order can be met in the app.
const ownVariants: Omit<Offer, 'options'>[] = [
  {},
  { needsDate: true, terms },
  { needsDate: true, asksForChildren: true },
  { terms },
  { asksForAddress: true, deliveries: [{ id: 91, name: text('Within the city', 'داخل المدينة'), adult: 15 }] },
];

function usualOffer({ id, booking, price: adult, originalPrice: formerAdult }: Sold): Offer | undefined {
  // Leaves ten ids for each activity, so computed options of different activities can't collide.
  const first = id * 10;
  if (booking === 'tavo') {
    // The family pass costs three and a half single tickets, and its former price is four of them:
    // at 65 that is 228 (227.5 rounded) instead of 260.
    const options = [
      { id: first, name: text('Single ticket', 'تذكرة فردية'), adult, formerAdult },
      { id: first + 1, name: familyPass, adult: Math.round(adult * 3.5), formerAdult: adult * 4 },
    ];
    // The remainder by 5 selects the variant: 605 gets the plain one, 614 the one with address and
    // delivery.
    return { options, ...ownVariants[id % ownVariants.length] };
  }
  if (booking === 'rayna') {
    // At 210 a child pays 147. Even ids are timed, so 602 is and an odd id isn't.
    const [child, timed] = [Math.round(adult * 0.7), id % 2 === 0];
    const options = [
      { id: first, name: text('General admission', 'دخول عام'), adult, formerAdult, child, timed },
      { id: first + 1, name: text('Fast track', 'المسار السريع'), adult: adult + 40, child: child + 40, timed },
    ];
    return { options, needsDate: true, terms };
  }
  if (booking === 'booking_platform') {
    return { options: platformOptions(first, adult, Math.round(adult * 1.6)), needsDate: id % 3 !== 0 };
  }
  // Reached for `restaurant`, `link` and `none`; callers must expect an activity without an offer.
  return undefined;
}

/** What an activity sells; nothing when it has no tickets. */
export const offerOf = (activity: Sold): Offer | undefined => fixed[activity.id] ?? usualOffer(activity);
