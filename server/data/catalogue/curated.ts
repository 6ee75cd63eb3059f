/*
 * Holds the hand-picked side of the catalogue: rows for the home, themed collections, a blogger,
 * packages and popular searches. Rows and collections name no activities; each has a test that is
 * applied to an activity, so new activities join them without a change here. Packages do the
 * opposite and refer to activities by id.
 */
import type { Scene } from '../../pictures';
import type { Translated } from '../../support/http';
import { subCategories } from './categories';
import { type ActivitySeed, text } from './types';

/**
 * The test looks at one activity alone, so a selection cannot depend on the city or the visitor.
 */
export type Selection = { name: Translated; holds: (activity: ActivitySeed) => boolean };

/**
 * Returns a test that remembers the ids. With (4, 5), 'cooking' passes, as its sub-category 52
 * belongs to category 5, while 'zoo' with category 3 does not.
 */
const inCategories =
  (...ids: number[]) =>
  ({ scene }: ActivitySeed) =>
    ids.includes(subCategories[scene].categoryId);

/** The rows of the home, in every city. */
export const rows: Selection[] = [
  { name: text('Best deals', 'أفضل العروض'), holds: ({ originalPrice }) => originalPrice !== null },
  { name: text('Splash and play', 'ماء ولعب'), holds: inCategories(1, 2) },
  { name: text('Meet the animals', 'لقاء مع الحيوانات'), holds: inCategories(3) },
  { name: text('Learn something new', 'تعلّم شيئًا جديدًا'), holds: inCategories(4, 5) },
  { name: text('Out and about', 'نزهات ومغامرات'), holds: inCategories(6, 7, 8) },
  { name: text('Free to do', 'أنشطة مجانية'), holds: ({ price }) => price === 0 },
];

/**
 * The scene here is the collection's own and does not limit which activities it holds.
 */
type CollectionSeed = Selection & { scene: Scene; description: Translated; byBlogger?: boolean; withVendors?: boolean };

/**
 * Collections may overlap: an indoor activity for ages from 0 is in both of the first two.
 */
export const collections: CollectionSeed[] = [
  {
    name: text('Beat the heat', 'اهربوا من الحر'),
    description: text('Cool places for the hottest days.', 'أماكن باردة لأشد الأيام حرًا.'),
    scene: 'snow',
    // Goes by the sub-category, so 'aquarium' passes and 'beach' does not, whatever the activity
    // itself says.
    holds: ({ scene }) => subCategories[scene].environment === 'indoor',
  },
  {
    name: text('Made for toddlers', 'مناسب للصغار'),
    description: text('Short, gentle outings that fit between two naps.', 'نزهات قصيرة وهادئة بين قيلولتين.'),
    scene: 'farm',
    // Tests the lowest age alone: [1, 10] and [0, 99] pass, [2, 12] does not.
    holds: ({ ages }) => ages[0] <= 1,
    byBlogger: true,
  },
  {
    name: text('Fresh air', 'في الهواء الطلق'),
    description: text('Make the most of the cool months.', 'استمتعوا بالأشهر المعتدلة.'),
    scene: 'beach',
    // The exact counterpart of the first collection, so an activity belongs to one or the other.
    holds: ({ scene }) => subCategories[scene].environment === 'outdoor',
    withVendors: true,
  },
];

export const blogger = {
  name: text('Huda’s Family Diary', 'يوميات عائلة هدى'),
  description: text('A mother of three who tries everything first.', 'أم لثلاثة أطفال تجرّب كل شيء أولًا.'),
};

export type PackageSeed = {
  id: number;
  /** 0: a bundle of activities; 1: one activity at the package's price; 2: one activity, priced by option. */
  mode: 0 | 1 | 2;
  /**
   * Typed as a list with at least one id, so the first can be read without a check for undefined.
   */
  activityIds: [number, ...number[]];
  name: Translated;
  price: number;
  /**
   * Written out rather than computed: 801 repeats the prices of 501 and 502, 60 + 185.5 = 245.5. A
   * new price in the activity list has to be carried over here by hand.
   */
  oldPrice: number;
  /** Of a bundle, in per cent. */
  discount: number;
  byBlogger?: boolean;
};

/**
 * Names shared by packages of different activities are kept once, so a change of wording reaches
 * all of them.
 */
const bundle = text('Two days out, one price', 'نزهتان بسعر واحد');
const familyOfFour = text('Family of four', 'باقة العائلة لأربعة أشخاص');
const pickYourOwn = text('Pick your own day', 'اختاروا يومكم');
const safari = text('An evening in the dunes', 'أمسية بين الكثبان');
const withKit = text('A class, with its kit delivered', 'حصة مع توصيل أدواتها');
const classAndFish = text('Kit and aquarium', 'الأدوات والأكواريوم');

/**
 * A function, so each catalogue gets its own package objects, though they share the name objects
 * above. In the bundles the discount explains the price: for 806, 165 less 20 per cent is 132. The
 * single-activity packages carry a discount of 0 and show their saving through oldPrice alone.
 */
export const samplePackages = (): PackageSeed[] => [
  {
    id: 801,
    mode: 0,
    activityIds: [501, 502],
    name: bundle,
    price: 220.95,
    oldPrice: 245.5,
    discount: 10,
    byBlogger: true,
  },
  { id: 802, mode: 1, activityIds: [505], name: familyOfFour, price: 299, oldPrice: 380, discount: 0 },
  { id: 803, mode: 2, activityIds: [501], name: pickYourOwn, price: 60, oldPrice: 80, discount: 0 },
  { id: 804, mode: 2, activityIds: [502], name: safari, price: 185.5, oldPrice: 220, discount: 0 },
  { id: 805, mode: 1, activityIds: [515], name: withKit, price: 59.5, oldPrice: 70, discount: 0 },
  { id: 806, mode: 0, activityIds: [515, 505], name: classAndFish, price: 132, oldPrice: 165, discount: 20 },
  { id: 811, mode: 0, activityIds: [601, 606], name: bundle, price: 68, oldPrice: 80, discount: 15 },
  { id: 812, mode: 1, activityIds: [605], name: familyOfFour, price: 199, oldPrice: 260, discount: 0 },
  { id: 813, mode: 2, activityIds: [601], name: pickYourOwn, price: 50, oldPrice: 70, discount: 0 },
];

/**
 * These words also occur in the category names in both languages, as 'Water' does in 'Water fun',
 * so a renamed category may call for a change here.
 */
export const popularSearches = [
  text('Water', 'مائية'),
  text('Animals', 'حيوانات'),
  text('Classes', 'دورات'),
  text('Museums', 'متاحف'),
];
