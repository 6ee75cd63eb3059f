import type { TextKey } from '@/i18n/keys';
import type * as Routes from '@/types/routes';

import type { Samples } from './samples';

export type Generation = 'classic' | 'newer';

/** Who holds the phone and what the server sends; each needs a start of the app. */
export type Scene = 'member' | 'visitor' | 'game' | 'tasks' | 'vertical' | 'horizontal' | 'update';

/** The hands on the phone, be it a browser or a test renderer. */
export type Guide = {
  open(route: string, params?: object): Promise<void>;
  /** Presses the first button whose name holds that text, once the screen has loaded. */
  tap(key: TextKey): Promise<void>;
  text(key: TextKey): string;
};

type Navigators = {
  BetweenNavigator: Omit<Routes.TabParams, 'Home' | 'Bookings' | 'Profile'>;
  Home: Routes.HomeParams;
  Bookings: Routes.BookingsParams;
  Profile: Routes.ProfileParams;
  ModalNavigator: Routes.ModalParams;
  ActivityFlow: Routes.ActivityFlowParams;
  Register: Routes.RegisterParams;
  LoginNavigator: Routes.LoginParams;
  ReviewNavigator: Routes.ReviewParams;
  DealNavigator: Routes.DealParams;
  WheelNavigator: Routes.WheelParams;
};

type Params = Routes.RouteParams & Pick<Routes.HomeParams, 'DrawerNavigator'>;
export type RouteName = keyof Params;

type NavigatorOf<Name> = {
  [Key in keyof Navigators]: Name extends keyof Navigators[Key] ? Key : never;
}[keyof Navigators];
type Opening<Value> = undefined extends Value
  ? { params?: (samples: Samples) => Value }
  : { params: (samples: Samples) => Value };

/** For a route that takes a live store or follows an order, and for one that no navigator's name leads to. */
type Way = { way: (guide: Guide, samples: Samples) => Promise<void> };

export type Details = {
  /** "member" unless said. */
  scene?: Scene;
  /** The other generation has no such route. */
  only?: Generation;
  /** The button that leaves, unless it is "Back" or "Close". Null for a tab, and where nobody is meant to go back. */
  back?: TextKey | null | Record<Generation, TextKey | null>;
  /** The route on top, when this one is a navigator or passes on at once. */
  reaches?: RouteName;
  /** Tells a second stop at one route from the first. */
  as?: string;
};

export type Stop<Name extends RouteName> = Details & (Way | ({ in: NavigatorOf<Name> } & Opening<Params[Name]>));
export type AnyStop = Details & (Way | { in: keyof Navigators; params?: (samples: Samples) => unknown });
export type Stops = { [Name in RouteName]: Stop<Name> | [Stop<Name>, ...Stop<Name>[]] };
