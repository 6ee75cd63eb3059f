// Types only. Each screen's file owns its parameters, so this table stays as it is when a screen changes.
import type { NavigatorScreenParams, Route } from '@react-navigation/native';

/**
 * Screens shown inside `ModalNavigator`. An `import(...)` type is erased when the code is built,
 * so naming a screen here loads none of it and creates no import cycle. These lists are type
 * aliases on purpose: an interface has no implicit index signature and wouldn't fit the library's
 * parameter list.
 */
export type ModalParams = {
  Ages: import('@/screens/account/Ages').Params;
  First: import('@/screens/account/First').Params;
  /**
   * The link handler compares this name as a plain string in `PROMPTS`, so the compiler won't
   * report a rename there.
   */
  Track: import('@/screens/home/TrackingPrompt').Params;
  Promo: import('@/screens/account/Promo').Params;
  City: import('@/screens/account/City').Params;
  /**
   * Also a route of the root stack, with the same parameters. A caller reaches this one by naming
   * `ModalNavigator` first.
   */
  CitySettings: import('@/screens/account/CitySettings').Params;
  Filters: import('@/screens/search/Filters').Params;
  AgesFilters: import('@/screens/search/AgesFilters').Params;
  Categories: import('@/screens/search/Categories').Params;
  Areas: import('@/screens/search/Areas').Params;
  Nationalities: import('@/screens/account/Nationalities').Params;
  /**
   * Same screen file as `RegisterKids` in the register flow, so a change to its parameters reaches
   * both routes.
   */
  ProfileKids: import('@/screens/account/RegisterKidsNew').Params;
  Datepicker: import('@/screens/search/Datepicker').Params;
  Login: import('@/screens/account/Login').Params;
  NewLogin: import('@/screens/account/NewLogin').Params;
  Forgot: import('@/screens/account/Forgot').Params;
  NewForgot: import('@/screens/account/NewForgot').Params;
  Review: import('@/screens/community/Review').Params;
  ReviewDetails: import('@/screens/community/ReviewDetails').Params;
  AddPhoto: import('@/screens/community/AddPhoto').Params;
  Edit: import('@/screens/community/Edit').Params;
  Claim: import('@/screens/community/Claim').Params;
  EditProfile: import('@/screens/account/EditProfile').Params;
  Maps: import('@/screens/search/Maps').Params;
  TavoPayment: import('@/screens/checkout/TavoPayment').Params;
  TavoPaymentNew: import('@/screens/checkout/TavoPaymentNew').Params;
  TamaraPayment: import('@/screens/checkout/TamaraPayment').Params;
  RaynaTerms: import('@/screens/checkout/RaynaTerms').Params;
  SimpleLocationSearch: import('@/screens/community/SimpleLocationSearch').Params;
  Comment: import('@/screens/community/Comment').Params;
  Cone: import('@/screens/account/Cone').Params;
  Ctwo: import('@/screens/account/Ctwo').Params;
  Cthree: import('@/screens/account/Cthree').Params;
  Done: import('@/screens/account/Done').Params;
  DeliveryAddress: import('@/screens/tickets/DeliveryAddress').Params;
};

/**
 * Screens of the flow that links open most directly: a link to an activity resets to
 * `ActivityFlow` with `screen: 'Activity'` and the activity's id in `params`. Renaming a route
 * here therefore means changing the link handler too.
 */
export type ActivityFlowParams = {
  Activity: import('@/screens/activity/ActivityScreen2').Params;
  /**
   * Shares its file and parameters with `Activity`; only the route name tells the two apart.
   */
  Reservation: import('@/screens/activity/ActivityScreen2').Params;
  Schedule: import('@/screens/activity/Schedule').Params;
  Pdf: import('@/screens/activity/Pdf').Params;
  PDFTicket: import('@/screens/activity/PDFTicket').Params;
  ReserveOut: import('@/screens/tickets/ReserveOut').Params;
  Tickets: import('@/screens/tickets/Tickets').Params;
  NewPayment: import('@/screens/checkout/NewPayment').Params;
  ReservationSuccess: import('@/screens/checkout/ReservationSuccess').Params;
  PaymentInformation: import('@/screens/tickets/PaymentInformation').Params;
  PersonalDetails: import('@/screens/tickets/PersonalDetails').Params;
  Reviews: import('@/screens/activity/Reviews').Params;
  Bucket: import('@/screens/home/Bucket').Params;
  Explore: import('@/screens/home/Explore').Params;
  PackagesScreen: import('@/screens/packages/PackagesScreen').Params;
  SimplePackageDetails: import('@/screens/packages/SimplePackageDetails').Params;
  Package: import('@/screens/packages/Package').Params;
  SimplePackgeTicket: import('@/screens/packages/SimplePackgeTicket').Params;
  NewTickets: import('@/screens/tickets/NewTickets').Params;
  PackageCheckout: import('@/screens/checkout/PackageCheckout').Params;
  TicketsPackages: import('@/screens/packages/TicketsPackages').Params;
  SummaryPackages: import('@/screens/packages/SummaryPackages').Params;
  Vendor: import('@/screens/activity/Vendor').Params;
  Hours: import('@/screens/activity/Hours').Params;
  Stream: import('@/screens/community/Stream').Params;
  BlogPosts: import('@/screens/community/BlogPosts').Params;
  BlogDetails: import('@/screens/community/BlogDetails').Params;
  MembershipGold: import('@/screens/profile/MembershipGold').Params;
  /**
   * Listed among the modals as well. Review links open this one, inside `ActivityFlow`.
   */
  ReviewDetails: import('@/screens/community/ReviewDetails').Params;
  GuestRegisteration: import('@/screens/account/GuestRegisteration').Params;
  WebBrowseGeneral: import('@/screens/profile/WebBrowseGeneral').Params;
};

/**
 * Steps of registration. The names carry the prefix `Register` where the same screen is also a
 * modal, as with `RegisterNationalities` and `Nationalities`, which keeps the routes distinct.
 */
export type RegisterParams = {
  Register: import('@/screens/account/Register').Params;
  RegisterPersonal: import('@/screens/account/RegisterPersonal').Params;
  RegisterKids: import('@/screens/account/RegisterKidsNew').Params;
  RegisterFinish: import('@/screens/account/RegisterFinish').Params;
  RegisterNationalities: import('@/screens/account/Nationalities').Params;
  RegisterCategories: import('@/screens/account/RegisterCategories').Params;
};

/**
 * The stack inside the profile tab. `EditProfile` and `NewForgot` are modals too, so opening them
 * needs the navigator's name as well as the screen's.
 */
export type ProfileParams = {
  Profile: import('@/screens/profile/Profile').Params;
  Partners: import('@/screens/profile/PartnersNew').Params;
  FAQScreen: import('@/screens/profile/FAQScreen').Params;
  Points: import('@/screens/profile/Points').Params;
  Wallet: import('@/screens/profile/Wallet').Params;
  ContactUs: import('@/screens/profile/ContactUs').Params;
  Explanation: import('@/screens/profile/Explanation').Params;
  Favorites: import('@/screens/community/Favorites').Params;
  DeleteAccount: import('@/screens/profile/DeleteAccount').Params;
  ReferralHome: import('@/screens/profile/ReferralHome').Params;
  /**
   * Links open this with `initial: false`, which keeps `Profile` beneath it as the screen to go
   * back to.
   */
  InviteFriend: import('@/screens/profile/InviteFriend').Params;
  EditProfile: import('@/screens/account/EditProfile').Params;
  NewForgot: import('@/screens/account/NewForgot').Params;
};

/**
 * `Bookings` names both the tab and the screen inside it. The tab takes nested navigation
 * parameters, the screen its own.
 */
export type BookingsParams = {
  Bookings: import('@/screens/profile/BookingList').Params;
};

export type FeedParams = {
  Feed: import('@/screens/community/ReviewsFeed').Params;
  Comments: import('@/screens/community/Comments').Params;
};

export type LoginParams = {
  /**
   * Also matched as a plain string in the link handler's `PROMPTS`: while this route is on top, a
   * link to the game waits.
   */
  LoginModal: import('@/screens/account/LoginModal').Params;
};

export type ReviewParams = {
  ReviewModal: import('@/screens/home/ReviewModal').Params;
};

/**
 * Both routes live in `DealNavigator`. The route is spelled `TakeOverAd` although its file ends in
 * `AD`; callers must use the route's spelling.
 */
export type DealParams = {
  DealModal: import('@/screens/home/DealModal').Params;
  TakeOverAd: import('@/screens/home/TakeOverAD').Params;
};

export type WheelParams = {
  WheelModal: import('@/screens/profile/game/WheelSpinner').Params;
};

/**
 * The stack inside the home tab. `undefined` marks a route that takes no parameters, which differs
 * from a route whose parameters are optional.
 */
export type HomeParams = {
  Home: undefined;
  MatchingGame: import('@/screens/home/MatchingGame').Params;
  SubCategorySearch: import('@/screens/search/Search').Params;
  DrawerNavigator: undefined;
  WalletScreen: import('@/screens/profile/Wallet').Params;
};

/** The tabs of both bars. The reviews tab is named by its label, and nothing opens it by name. */
export type TabParams = {
  /**
   * The union with `undefined` lets a caller switch to the tab without saying which screen inside
   * it to show.
   */
  Home: NavigatorScreenParams<HomeParams> | undefined;
  Search: import('@/screens/search/NewSearchScreen').Params;
  Game: import('@/screens/profile/game/GameEvent').Params;
  categories: import('@/screens/search/CategoryScreen').Params;
  Bookings: NavigatorScreenParams<BookingsParams> | undefined;
  Profile: NavigatorScreenParams<ProfileParams> | undefined;
};

/**
 * The root stack's routes, from which nested calls are typed level by level. For an invitation
 * link, `BetweenNavigator` accepts `screen: 'Profile'`, whose parameters in turn accept `screen:
 * 'InviteFriend'`. A wrong name at any of these levels is a type error.
 */
export type RootParams = {
  /**
   * Registered in place of all the other root routes while an update is due, so the two never
   * share the stack.
   */
  AppUpdate: undefined;
  BetweenNavigator: NavigatorScreenParams<TabParams> | undefined;
  CitySettings: import('@/screens/account/CitySettings').Params;
  /**
   * No `undefined` here, so a caller has to say which modal it wants. `BetweenNavigator` may be
   * opened bare, which just shows the tabs.
   */
  ModalNavigator: NavigatorScreenParams<ModalParams>;
  ActivityFlow: NavigatorScreenParams<ActivityFlowParams>;
  Register: NavigatorScreenParams<RegisterParams> | undefined;
  LoginNavigator: NavigatorScreenParams<LoginParams>;
  ReviewNavigator: NavigatorScreenParams<ReviewParams>;
  DealNavigator: NavigatorScreenParams<DealParams>;
  WheelNavigator: NavigatorScreenParams<WheelParams>;
  Search: import('@/screens/search/NewSearchScreen').Params;
};

/**
 * A list left out of this union is missing from `AnyRoute`, so a new navigator's list has to be
 * added here.
 */
type Lists =
  | RootParams
  | TabParams
  | HomeParams
  | ModalParams
  | ActivityFlowParams
  | RegisterParams
  | ProfileParams
  | BookingsParams
  | FeedParams
  | LoginParams
  | ReviewParams
  | DealParams
  | WheelParams;
/**
 * The condition is always true; it is there to make TypeScript handle the lists one at a time. A
 * plain `keyof` on the union would keep only names that every list shares.
 */
type NameIn<List> = List extends unknown ? keyof List : never;
/**
 * Collects a name's parameters from each list that has it, and the lists without it add `never`,
 * which vanishes. `Home` thus gives the tab's nested parameters or `undefined`, and `Profile`
 * gives those of the tab or those of the screen.
 */
type ParamsIn<List, Name> = List extends unknown ? (Name extends keyof List ? List[Name] : never) : never;

/** Every route name, with the parameters that one of its routes takes. */
export type AnyRoute = { [Name in NameIn<Lists>]: ParamsIn<Lists, Name> };

/** What a screen receives. The library's `navigation` is left out on purpose: screens use `useNav`. */
export type ScreenProps<Params extends object | undefined> = { route: Route<string, Params> };
