import {
  CommonActions,
  createNavigationContainerRef,
  NavigationRouteContext,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type Route,
} from '@react-navigation/native';
import { useContext, useMemo } from 'react';

import type { AnyRoute, RootParams, RouteParams, TabParams } from '@/types/routes';

import { log } from './log';

/** What the screen of a route receives. The library's `navigation` is left out on purpose: screens use `useNav`. */
export type ScreenProps<Name extends keyof RouteParams> = { route: Route<string, RouteParams[Name]> };

export const navigationRef = createNavigationContainerRef<RootParams>();

type To<Name extends keyof AnyRoute> = Name extends unknown
  ? undefined extends AnyRoute[Name]
    ? [name: Name, params?: AnyRoute[Name]]
    : [name: Name, params: AnyRoute[Name]]
  : never;
type Params = { screen?: string; params?: Params } | undefined;
type OpenRoute = { key: string; navigators: NavigationState[] };

const TABS: readonly string[] = [
  'Home',
  'Search',
  'Game',
  'categories',
  'Bookings',
  'Profile',
] satisfies (keyof TabParams)[];

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Every open route with the navigators around it, innermost first; top cards come first. */
function openRoutes(state = rootState(), outer: NavigationState[] = []): OpenRoute[] {
  if (!state) return [];
  const navigators = [state, ...outer];
  const top = state.routes.filter((_, index) => index === state.index);
  const others = state.routes.filter((_, index) => index !== state.index).reverse();
  return [...top, ...others].flatMap((route) => [
    { key: route.key, navigators },
    ...(route.state ? openRoutes(route.state as NavigationState, navigators) : []),
  ]);
}

/** Without a caller, or when it is closed, the screen on top counts as the caller. */
function navigatorsAround(caller?: string): NavigationState[] {
  const routes = openRoutes();
  const find = (key?: string) => routes.find((route) => route.key === key);
  return (find(caller) ?? find(navigationRef.getCurrentRoute()?.key))?.navigators ?? [];
}

/** Takes a card out from beneath others, and with its last card a stack. */
function closeBeneath(key?: string): void {
  const [navigator, outer] = openRoutes().find((route) => route.key === key)?.navigators ?? [];
  if (navigator?.type !== 'stack') return;
  const routes = navigator.routes.filter((card) => card.key !== key);
  const rest = CommonActions.reset({ ...navigator, routes, index: routes.length - 1 });
  if (routes.length > 0) navigationRef.dispatch({ ...rest, target: navigator.key });
  else closeBeneath(outer?.routes.find(({ state }) => state?.key === navigator.key)?.key);
}

/** The library adds a copy and replaces parameters unless told otherwise, on every level of a nested target. */
const returning = (params: Params): Params =>
  params?.screen ? ({ ...params, params: returning(params.params), pop: true, merge: true } as Params) : params;

/** Returning to a modal stack that lies beneath an activity would close its booking, perhaps in mid-payment. */
function areModalsBuried({ routes }: NavigationState): boolean {
  const names = routes.map(({ name }) => name);
  return names.includes('ModalNavigator') && names.lastIndexOf('ModalNavigator') < names.lastIndexOf('ActivityFlow');
}

function navigationOf(caller?: string) {
  const isOpen = () => navigationRef.isReady() && (!caller || openRoutes().some(({ key }) => key === caller));
  /** To ask before a late answer opens something: by then the screen may be closed or covered. */
  const isInFront = () => !caller || navigatorsAround().some(({ routes, index }) => routes[index]?.key === caller);
  /** A screen in its first effect isn't part of the state yet: its call waits for the render under way. */
  const whenOpen = (step: () => void) => void (isOpen() ? step() : setTimeout(step));

  /** Goes back to the route and merges its parameters if it is open, else adds it on top. */
  const open = <Name extends keyof AnyRoute>(...to: To<Name>): void =>
    whenOpen(() => {
      const [name, params] = to as [string, Params];
      const candidates = [...navigatorsAround(caller), ...openRoutes().flatMap((route) => route.navigators)];
      const navigator = candidates.find(({ routeNames }) => routeNames.includes(name));
      if (!navigator) {
        if (TABS.includes(name)) open('BetweenNavigator', { screen: name, params } as never);
        else log(`Nobody has the route ${name}`);
        return;
      }
      // The tab bar is the floor: it never comes to lie on a linked screen or on the city choice after a sign-out.
      if (name === 'BetweenNavigator' && navigator.routes[0]?.name !== name) return reset(name, params as never);
      if (name === 'ModalNavigator' && areModalsBuried(navigator)) return push<Name>(...to);
      const action = CommonActions.navigate(name, returning(params), { pop: true, merge: true });
      const go = () => navigationRef.dispatch({ ...action, target: navigator.key });
      // A stack that was opened in this same go hasn't rendered, and would forget its first screen.
      const unrendered = navigator.routes.some((r) => r.name === name && !r.state && (r.params as Params)?.screen);
      if (unrendered) setTimeout(go);
      else go();
    });

  const inNearestStack =
    (action: (name: string, params?: object) => NavigationAction) =>
    <Name extends keyof AnyRoute>(...[name, params]: To<Name>): void =>
      whenOpen(() => {
        const stack = navigatorsAround(caller).find((n) => n.type === 'stack' && n.routeNames.includes(name));
        if (stack) navigationRef.dispatch({ ...action(name, params), target: stack.key });
      });

  /** Always adds a card, in the nearest stack that has the route. */
  const push = inNearestStack(StackActions.push);

  /** Makes the route the only card of the nearest stack that has it. */
  const startOver = inNearestStack((name, params) => CommonActions.reset({ index: 0, routes: [{ name, params }] }));

  /** Makes this the only route of the root stack. */
  const reset = <Name extends keyof RootParams>(...[name, params]: To<Name>): void =>
    whenOpen(() => {
      if (rootState()?.routeNames.includes(name)) navigationRef.resetRoot({ routes: [{ name, params }] });
    });

  /**
   * One step back; to the tab bar when nothing lies beneath. A screen that is covered by then closes only itself, and
   * one that is closed goes nowhere.
   */
  const goBack = (): void =>
    whenOpen(() => {
      if (!isOpen()) return;
      if (!isInFront()) closeBeneath(caller);
      else if (navigationRef.canGoBack()) navigationRef.goBack();
      else if (rootState()?.routes[0]?.name !== 'BetweenNavigator') reset('BetweenNavigator');
    });

  return { open, push, startOver, reset, goBack, isInFront };
}

/** For code outside screens. */
export const { open, push, reset, goBack } = navigationOf();

export type Nav = ReturnType<typeof navigationOf>;

/** For screens and the components in them. */
export function useNav(): Nav {
  const caller = useContext(NavigationRouteContext)?.key;
  return useMemo(() => navigationOf(caller), [caller]);
}
