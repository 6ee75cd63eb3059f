// The parameters of a screen's route stand in its area's file; this one says which navigator has which routes.
import type { NavigatorScreenParams } from '@react-navigation/native';

import type { AccountRoutes } from './account';
import type { ActivityRoutes } from './activity';
import type { CheckoutRoutes } from './checkout';
import type { CommunityRoutes } from './community';
import type { GameRoutes } from './game';
import type { HomeRoutes } from './home';
import type { PackagesRoutes } from './packages';
import type { ProfileRoutes } from './profile';
import type { SearchRoutes } from './search';
import type { TicketsRoutes } from './tickets';

/** What each screen is opened with, by the name of its route. */
export type RouteParams = AccountRoutes &
  ActivityRoutes &
  CheckoutRoutes &
  CommunityRoutes &
  GameRoutes &
  HomeRoutes &
  PackagesRoutes &
  ProfileRoutes &
  SearchRoutes &
  TicketsRoutes;

/**
 * Each navigator picks its routes by name from `RouteParams`, so a screen's parameters are
 * declared once, in its area's file. A name that no area declares fails to compile here, so a new
 * screen needs its entry there first and its name in a list second.
 */
export type ModalParams = Pick<
  RouteParams,
  | 'Ages'
  | 'First'
  | 'Track'
  | 'Promo'
  | 'City'
  | 'CitySettings'
  | 'Filters'
  | 'AgesFilters'
  | 'Categories'
  | 'Areas'
  | 'Nationalities'
  | 'ProfileKids'
  | 'Datepicker'
  | 'Login'
  | 'NewLogin'
  | 'Forgot'
  | 'NewForgot'
  | 'Review'
  | 'ReviewDetails'
  | 'AddPhoto'
  | 'Edit'
  | 'Claim'
  | 'EditProfile'
  | 'Maps'
  | 'TavoPayment'
  | 'TavoPaymentNew'
  | 'TamaraPayment'
  | 'RaynaTerms'
  | 'SimpleLocationSearch'
  | 'Comment'
  | 'Cone'
  | 'Ctwo'
  | 'Cthree'
  | 'Done'
  | 'DeliveryAddress'
  | 'Second'
  | 'Third'
  | 'Fourth'
  | 'GetAccessModal'
>;

/**
 * `ReviewDetails` stands in this list and in `ModalParams`; both picks take the same parameters,
 * so the same object opens it through either navigator.
 */
export type ActivityFlowParams = Pick<
  RouteParams,
  | 'Activity'
  | 'Reservation'
  | 'Schedule'
  | 'Pdf'
  | 'PDFTicket'
  | 'ReserveOut'
  | 'Tickets'
  | 'NewPayment'
  | 'ReservationSuccess'
  | 'PaymentInformation'
  | 'PersonalDetails'
  | 'Reviews'
  | 'Bucket'
  | 'Explore'
  | 'PackagesScreen'
  | 'SimplePackageDetails'
  | 'Package'
  | 'SimplePackgeTicket'
  | 'NewTickets'
  | 'PackageCheckout'
  | 'TicketsPackages'
  | 'SummaryPackages'
  | 'Vendor'
  | 'Hours'
  | 'Stream'
  | 'BlogPosts'
  | 'BlogDetails'
  | 'MembershipGold'
  | 'ReviewDetails'
  | 'GuestRegisteration'
  | 'WebBrowseGeneral'
>;

export type RegisterParams = Pick<
  RouteParams,
  | 'Register'
  | 'RegisterPersonal'
  | 'RegisterKids'
  | 'RegisterFinish'
  | 'RegisterNationalities'
  | 'RegisterCategories'
  | 'RegisterKidsOlder'
>;

export type ProfileParams = Pick<
  RouteParams,
  | 'Profile'
  | 'Partners'
  | 'FAQScreen'
  | 'Points'
  | 'Wallet'
  | 'ContactUs'
  | 'Explanation'
  | 'Favorites'
  | 'DeleteAccount'
  | 'ReferralHome'
  | 'InviteFriend'
  | 'EditProfile'
  | 'NewForgot'
  | 'PartnersOlder'
>;

export type BookingsParams = Pick<RouteParams, 'Bookings'>;
export type FeedParams = Pick<RouteParams, 'Feed' | 'Comments'>;
export type LoginParams = Pick<RouteParams, 'LoginModal'>;
export type ReviewParams = Pick<RouteParams, 'ReviewModal'>;
export type DealParams = Pick<RouteParams, 'DealModal' | 'TakeOverAd'>;
export type WheelParams = Pick<RouteParams, 'WheelModal'>;

/**
 * `DrawerNavigator` is added by hand because it isn't a key of `RouteParams` and can't be picked.
 */
export type HomeParams = Pick<RouteParams, 'Home' | 'MatchingGame' | 'SubCategorySearch' | 'WalletScreen'> & {
  DrawerNavigator: undefined;
};

/** The tabs of both bars. The reviews tab is named by its label, and nothing opens it by name. */
export type TabParams = Pick<RouteParams, 'Search' | 'Game' | 'categories'> & {
  /**
   * The tab and the screen inside it share the name `Home`: on the tab, `{ screen: 'Home' }` names
   * the inner one, which takes no parameters itself.
   */
  Home: NavigatorScreenParams<HomeParams> | undefined;
  Bookings: NavigatorScreenParams<BookingsParams> | undefined;
  Profile: NavigatorScreenParams<ProfileParams> | undefined;
};

export type RootParams = Pick<RouteParams, 'AppUpdate' | 'CitySettings' | 'Search'> & {
  BetweenNavigator: NavigatorScreenParams<TabParams> | undefined;
  /**
   * Without `| undefined` the parameters are required, so this navigator can't be opened bare;
   * `BetweenNavigator` and `Register` can.
   */
  ModalNavigator: NavigatorScreenParams<ModalParams>;
  ActivityFlow: NavigatorScreenParams<ActivityFlowParams>;
  Register: NavigatorScreenParams<RegisterParams> | undefined;
  LoginNavigator: NavigatorScreenParams<LoginParams>;
  ReviewNavigator: NavigatorScreenParams<ReviewParams>;
  DealNavigator: NavigatorScreenParams<DealParams>;
  WheelNavigator: NavigatorScreenParams<WheelParams>;
};

/**
 * A union and not an intersection, since one name may take different parameters in two lists, and
 * an intersection would demand both at once. Routes found only in a list left out here would be
 * missing from `AnyRoute`.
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
 * `keyof` on a union gives only the keys that its members share. The condition, which always
 * holds, makes TypeScript take the lists one by one and join their keys.
 */
type NameIn<List> = List extends unknown ? keyof List : never;
/**
 * Lists without the name yield `never`, which vanishes from the union. `Register` gets
 * `NavigatorScreenParams<RegisterParams> | undefined` from `RootParams` and `undefined` from
 * `RegisterParams`, so either form is accepted.
 */
type ParamsIn<List, Name> = List extends unknown ? (Name extends keyof List ? List[Name] : never) : never;

/** Every route name, with the parameters that one of its routes takes. */
export type AnyRoute = { [Name in NameIn<Lists>]: ParamsIn<Lists, Name> };
