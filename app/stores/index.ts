// The registry: screens and components take their stores from here. Stores import each other's files directly.
export { Actions } from '@/services/actions';

export { ActivityStore } from './activity';
export { catchUp } from './catchUp';
export { loadBucket, loadCollection } from './collections';
export { ConfigStore } from './config';
export { CountStore } from './counters/appOpening';
export { openingCounterStore } from './counters/openingCounter';
export { DataStore } from './data';
export { ExpStore } from './experiments';
export { HomeStore } from './feeds/HomeStore';
export { TavoHomeStore } from './feeds/TavoHomeStore';
export { TavoHorizontalHomeStore } from './feeds/TavoHorizontalHomeStore';
export { GameStore } from './game';
export { WheelVisit } from './game/WheelVisit';
export { MainHomeStore } from './mainHome';
export { enterOlderHome, enterVariantHome } from './mainHome/olderHomes';
export { Buyer, NewTicketsVisit, Order, PromoCode, TableVisit, TicketsVisit } from './orders';
export { BundlePayment, BundleSteps, loadPackage, PackageVisit, refreshPackage } from './packages';
export {
  NewPaymentsStore,
  Purchase,
  tellOpener,
  watchPaymentPage,
  type CheckoutNavigation,
  type Points,
} from './payments';
export { PopUpsStore, type SurveyHolder } from './popUps';
export { ReviewStore } from './reviews';
export { Contributions } from './reviews/contributions';
export { createLikes, learnLikes } from './reviews/likes';
export { ReviewFeed } from './reviews/ReviewFeed';
export { CategoriesStore } from './search/CategoriesStore';
export { ClassicSearch } from './search/ClassicSearch';
export { ResultsMap } from './search/ResultsMap';
export { SearchStore } from './search/legacy';
export { TavoSearchStore } from './search/TavoSearchStore';
export { TavoSearchStoreNew } from './search/TavoSearchStoreNew';
export { atHome, noteHomeInFront, noteTabBar, noteTabTouch } from './support/atHome';
export { TicketsStore, type CartHandOver, type CartOption } from './tickets';
export { UserStore } from './user';
export { thisAccount } from './user/state';
export { TopUp } from './user/TopUp';

/** Always empty. What counts the openings is `countOpening` in `mainHome`. */
export const OpeningStore = undefined;
