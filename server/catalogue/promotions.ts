/*
 * Makes what the homes show around their rows: banners, collections, packages, the deal of the day
 * and pop-ups. Content is chosen from the activities in the view, so a city without deals has no
 * banners, and a package appears only when the view holds all its activities. The switches made by
 * createHome live in world.home and turn the optional parts on. popUpsOf ties in the game and is
 * the one function here that changes state when asked, by way of rewardVisit.
 */
import type { AdBanner, Collection, Deal, Package, SurveyAnswer } from '../../app/types/home';
import { blogger, collections, type PackageSeed } from '../data/catalogue/curated';
import { type ActivitySeed, text } from '../data/catalogue/types';
import { cities } from '../data/cities';
import { survey } from '../data/survey';
import type { AdvertShape } from '../pictures/adverts';
import { found } from '../support/http';
import type { World } from '../world';
import { advertPictureOf } from './adverts';
import { dateAt } from './calendar';
import { gameEventOf, rewardVisit } from './game';
import { activityById, summariesOf, summaryOf } from './summary';
import { vendorsOf } from './vendors';
import { activitiesIn, pictureOf, type View } from './view';

/** What the home shows beside its rows. Everything that pops up is off until a test asks for it. */
export const createHome = () => ({
  dealOfTheDay: false,
  survey: false,
  takeover: false,
  referral: false,
  notice: '',
  /** Repeats the rows until there are this many, for measuring long lists. */
  rowCount: null as number | null,
  surveyAnswers: [] as { userId: number | null; answers: SurveyAnswer[] }[],
});

export const dealsIn = (view: View) => activitiesIn(view).filter(({ originalPrice }) => originalPrice !== null);

/**
 * The picture shape that each kind of banner has unless the caller of bannersOf names another.
 */
const SHAPES = { header: 'banner', slider: 'tile', takeover: 'poster', referral: 'strip' } as const;

/** `shape` is for a home that shows them in other places than the main one does. */
export function bannersOf(view: View, shape?: AdvertShape) {
  const { world, origin, locale, cityId } = view;
  const regions = cities.filter(({ id }) => id === cityId).map(({ name }) => name);
  // Entries in more come last and so replace the defaults, as the referral does with its url. A
  // given shape changes image alone; new_screen_image stays a tile.
  const banner = (kind: keyof typeof SHAPES, seed: ActivitySeed, more: Partial<AdBanner> = {}) => ({
    kind,
    image: advertPictureOf(view, shape ?? SHAPES[kind], seed),
    new_screen_image: advertPictureOf(view, 'tile', seed),
    url: `${origin}/activities/${seed.id}`,
    title: seed.name[locale],
    description: seed.excerpt[locale],
    regions,
    ...more,
  });
  // With deals A to E the headers are C, B, A and the slider is E. The slider takes the last deal
  // beyond the first three, so with three deals or fewer there is none. Takeover and referral also
  // use the last deal, but of the whole list, so one deal is enough for them.
  const deals = dealsIn(view);
  const last = deals.slice(-1);
  return [
    // The first deal leads the row of deals already.
    ...deals
      .slice(0, 3)
      .reverse()
      .map((seed) => banner('header', seed)),
    ...deals
      .slice(3)
      .slice(-1)
      .map((seed) => banner('slider', seed, { bucket: 2, position: 2 })),
    ...(world.home.takeover ? last : []).map((seed) => banner('takeover', seed)),
    ...(world.home.referral ? last : []).map((seed) =>
      banner('referral', seed, { url: `${origin}/campaigns/${cityId}` }),
    ),
  ].map((entry, index) => ({ ...entry, id: index + 1 })) satisfies AdBanner[];
}

/** The ids of rows and collections say which city they are of. */
export const IDS_PER_CITY = 1000;
/**
 * City 2 numbers its collections from 2901. Within a city's thousand, rows count from 1 and the
 * vendor row and extra rows take 800 to 804, so the ranges stay apart as long as there are fewer
 * than 800 rows.
 */
const FIRST_COLLECTION = 901;

const bloggerOf = (view: View) => ({
  name: blogger.name[view.locale],
  description: blogger.description[view.locale],
  img: pictureOf(view, 'art', 1),
  url: `${view.origin}/partners/blog`,
});

/**
 * The id and picture depend on the place in the table. Empty collections are therefore dropped
 * after the map: filtering first would shift the ids of those behind them from city to city.
 */
export const collectionsOf = (view: View) =>
  collections
    .map(({ name, description, scene, holds, byBlogger, withVendors }, index) => {
      const { locale, cityId } = view;
      const author = bloggerOf(view);
      const seeds = activitiesIn(view).filter(holds);
      return {
        id: cityId * IDS_PER_CITY + FIRST_COLLECTION + index,
        name: name[locale],
        description: description[locale],
        avatar_url: pictureOf(view, scene, index),
        tenant: cityId,
        author: byBlogger ? author : null,
        blogger_name: byBlogger ? author.name : null,
        activities: summariesOf(seeds, view),
        ...(withVendors && { companies: vendorsOf(seeds, view) }),
      } satisfies Collection;
    })
    .filter(({ activities }) => activities.length > 0);

/**
 * The id may come as text, hence Number. Text that isn't a number becomes NaN, which equals no id,
 * and found is then handed undefined.
 */
export const packageById = (world: World, id: unknown) =>
  found(
    world.catalogue.packages.find((entry) => entry.id === Number(id)),
    'Package',
  );

export function packageRecord(seed: PackageSeed, view: View) {
  const { world, locale } = view;
  // The first activity gives the package its city and picture, so a seed must list at least one,
  // and their order matters.
  const first = activityById(world, seed.activityIds[0]);
  const included = seed.activityIds.map((id) => activityById(world, id));
  // A package at 150 instead of 200 gives 1 - 0.75, so the offer text says 25%.
  const saving = Math.round((1 - seed.price / seed.oldPrice) * 100);
  return {
    id: seed.id,
    mode: seed.mode,
    tenant: first.cityId,
    name: seed.name[locale],
    title: seed.name[locale],
    author: seed.byBlogger ? bloggerOf(view) : null,
    description: included.map(({ excerpt }) => excerpt[locale]).join(' '),
    avatar_url: pictureOf(view, first.scene, seed.id),
    packages_attachments: included.map(({ scene, id }) => ({ attachment_url: pictureOf(view, scene, id) })),
    activity_id: seed.mode === 0 ? null : first.id,
    activities: summariesOf(included, view),
    original_activities: included.map(({ id, name, excerpt }) => ({
      id,
      name: name[locale],
      excerpt: excerpt[locale],
    })),
    package_price: seed.price,
    old_price: seed.oldPrice,
    discount_percentage: seed.discount,
    offer_text: text(`Save ${saving}%`, `وفّر ${saving}%`)[locale],
    terms_and_conditions: text('Valid for 30 days. Not refundable.', 'صالحة لمدة 30 يومًا وغير قابلة للاسترداد.')[
      locale
    ],
  } satisfies Package;
}

/** As the home lists them: its cards show nothing but the picture, so that names the package and its price. */
export function packagesOf(view: View) {
  // A package with even one activity outside the view is left out. The advert picture must come
  // after the spread, as it replaces the photo that packageRecord chose.
  const present = activitiesIn(view).map(({ id }) => id);
  return view.world.catalogue.packages
    .filter(({ activityIds }) => activityIds.every((id) => present.includes(id)))
    .map((seed) => ({ ...packageRecord(seed, view), avatar_url: advertPictureOf(view, 'package', seed) }));
}

export function dealOfTheDayOf(view: View): Deal | null {
  // The destructured seed is undefined both when the switch is off and when there are no deals, so
  // one test covers the two.
  const [seed] = view.world.home.dealOfTheDay ? dealsIn(view) : [];
  if (!seed) return null;
  return {
    ...summaryOf(seed, view),
    date: dateAt(0),
    title: text('Deal of the day', 'عرض اليوم')[view.locale],
    subtitle: seed.name[view.locale],
    footnote: text('While tickets last', 'حتى نفاد التذاكر')[view.locale],
  };
}

/** The keys that every version of the home sends. Asking counts as the day's visit. */
export function popUpsOf({ world, user, locale }: View) {
  // Guests are all stored under null, so the answer of one guest ends the survey for every guest.
  const answered = world.home.surveyAnswers.some(({ userId }) => userId === (user?.id ?? null));
  const asks = world.home.survey && !answered;
  // The event is asked for without a player, so its milestones show no progress here;
  // gameProfileOf gives the user's own. An answered or switched-off survey still sends its key,
  // with an empty list of questions.
  return {
    current_game_event: gameEventOf(world, locale),
    app_oppend_action: rewardVisit(world, user),
    show_survey: asks,
    survey_event: asks ? survey : { survey_questions: [] },
  };
}
