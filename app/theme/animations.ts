/** A Lottie document, as far as a player needs to know it. */
export interface AnimationDocument {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm: string;
  /**
   * Typed as `unknown` because nothing here looks inside: the document is handed on whole.
   */
  assets: unknown[];
  layers: unknown[];
}

export interface Animation {
  readonly src: AnimationDocument;
}

/** A document is read when it is first played, not at the start. */
const animation = (load: () => AnimationDocument): Animation => ({
  // A getter, so building the table below costs no file read. Spreading an entry or destructuring
  // `src` runs it at once and gives up the delay.
  get src() {
    // Runs on every read of `src`, but `require` keeps a module once it is evaluated, so later
    // reads return the same object. Changing that object would change it for every later reader.
    return load();
  },
});

/** Stands in for the animations that no screen plays. */
const neutral = animation(() => require('../assets/animations/neutral.json'));

/**
 * Each path is written out as a literal inside its own function, because the bundler finds files
 * by reading the `require` calls and can't follow a path built at run time. The names set to
 * `neutral` share one object, so comparing entries by identity can't tell them apart.
 */
export const Animations = {
  start: animation(() => require('../assets/animations/start.json')),
  play: animation(() => require('../assets/animations/play.json')),
  snow: animation(() => require('../assets/animations/snow.json')),
  newyearHat: animation(() => require('../assets/animations/newyearHat.json')),
  ramadan: animation(() => require('../assets/animations/ramadan.json')),
  ramwheel: neutral,
  ramadanzagel: animation(() => require('../assets/animations/ramadanzagel.json')),
  ramadanm: animation(() => require('../assets/animations/ramadanm.json')),
  helal: animation(() => require('../assets/animations/helal.json')),
  ramad: neutral,
  moon: animation(() => require('../assets/animations/moon.json')),
  lant: animation(() => require('../assets/animations/lant.json')),
  eid: animation(() => require('../assets/animations/eid.json')),
  eidd: neutral,
  eiid: neutral,
  eidmu: neutral,
  eidword: neutral,
  ballons: animation(() => require('../assets/animations/ballons.json')),
  eidsplash: neutral,
  summerBallons: animation(() => require('../assets/animations/summerBallons.json')),
  summerSplash: animation(() => require('../assets/animations/summerSplash.json')),
  summerBeach: animation(() => require('../assets/animations/summerBeach.json')),
  saudiFlag: animation(() => require('../assets/animations/saudiFlag.json')),
  palmTrees: neutral,
  deals: neutral,
  tavoChoices: neutral,
  tavoRecommendation: neutral,
  userFavorites: neutral,
  nearby: animation(() => require('../assets/animations/nearby.json')),
  trending: animation(() => require('../assets/animations/trending.json')),
  tavoDeals: neutral,
  tavoChoices_inactive: neutral,
  tavoRecommendation_inactive: neutral,
  userFavorites_inactive: neutral,
  nearby_inactive: animation(() => require('../assets/animations/nearby_inactive.json')),
  trending_inactive: neutral,
  tavoDeals_inactive: neutral,
  search_loading: neutral,
} as const;

/**
 * Follows the keys of the table, the ones that share the neutral animation included.
 */
export type AnimationName = keyof typeof Animations;
