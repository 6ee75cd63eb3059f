/*
 * Drives the real navigation calls against a small tree of navigators without views, and compares
 * the cards that are open at the end. Each case of the table has a name, a list of steps and the
 * expected cards. A case mounts its own container on the shared `navigationRef`, lets each step
 * settle before the next, and flattens the final state with `cards`. The calls find a navigator by
 * the route names it lists, so the names in the test tree decide where a card lands.
 */
import {
  BaseNavigationContainer,
  createNavigatorFactory,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
  type NavigationState,
} from '@react-navigation/native';
import { act, useEffect, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';

import { pushActivity } from './destinations';
import { goBack, navigationRef, open, push, reset, useNav, type Nav } from './navigation';

/**
 * Filled by the effect in `Vendor`, so that a step can still call as that screen once it is
 * covered or closed. A case that uses it must open `Vendor` first, because the value stays from
 * one case to the next.
 */
let vendorNav: Nav;
const Page = () => null;
function Vendor() {
  const nav = useNav();
  // Without `void` the effect would return the assigned object, and React accepts nothing but a
  // cleanup function there.
  useEffect(() => void (vendorNav = nav), [nav]);
  return null;
}
function Forwarding() {
  const nav = useNav();
  // The call comes from the screen's first effect, which sends it through the timer in `whenOpen`.
  useEffect(() => nav.open('BlogPosts'), [nav]);
  return null;
}

/** The library's own routers without their views. */
function navigator(router: typeof StackRouter | typeof TabRouter, table: Record<string, () => ReactNode>) {
  function Cards({ children }: { children: ReactNode }) {
    const { state, descriptors, NavigationContent } = useNavigationBuilder(router as typeof StackRouter, { children });
    // Renders covered routes too, so nested navigators beneath the top card stay mounted and keep
    // their state.
    return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
  }
  const { Navigator, Screen } = createNavigatorFactory(Cards)();
  const screens = Object.entries(table).map(([name, screen]) => <Screen key={name} name={name} component={screen} />);
  return function TestNavigator() {
    return <Navigator>{screens}</Navigator>;
  };
}

/**
 * `BetweenNavigator` stands first and is therefore where the root starts. `Search` is both a tab
 * and a root route, which the two "Search" cases depend on.
 */
const Root = navigator(StackRouter, {
  BetweenNavigator: navigator(TabRouter, { Home: Page, Search: Page, Profile: Page }),
  ActivityFlow: navigator(StackRouter, { Activity: Page, Vendor, BlogPosts: Page, Stream: Forwarding }),
  ModalNavigator: navigator(StackRouter, { Ages: Page, CitySettings: Page }),
  Search: Page,
});

/** The open cards, bottom first, with their parameters; of the tab bar only the tab shown. */
function cards(state: NavigationState | undefined = navigationRef.getRootState()): string[] {
  // A tab state also holds the tabs not shown. Unfiltered, the starting state would read Home,
  // Search, Profile instead of Home.
  const routes = state?.routes.filter((_, index) => state.type !== 'tab' || index === state.index) ?? [];
  return routes.flatMap((route) =>
    route.state
      ? cards(route.state as NavigationState)
      : route.name + (route.params ? JSON.stringify(route.params) : ''),
  );
}

const activity = (params: { id?: number; redirect_to_buy?: boolean }) => () =>
  open('ActivityFlow', { screen: 'Activity', params });
const vendor = () => open('ActivityFlow', { screen: 'Vendor', params: { company: { id: 3 } } });
const city = () => open('ModalNavigator', { screen: 'CitySettings' });
/**
 * Leaves no tab bar beneath the card, unlike `open`, which adds to what is there.
 */
const link = () => reset('ActivityFlow', { screen: 'Activity', params: { id: 1 } });

// In the case of a reset and an opening in one go, the new `ActivityFlow` has a `screen` parameter
// but no state yet. `open` sees that and waits for a timer, so `Activity` is in place before
// `BlogPosts` is added.
test.each<[string, (() => void)[], string[]]>([
  ['a closed stack opens with the named card only', [city], ['Home', 'CitySettings']],
  [
    'an open route is returned to, its parameters merged',
    [activity({ id: 1 }), city, activity({ redirect_to_buy: true })],
    ['Home', 'Activity{"id":1,"redirect_to_buy":true}'],
  ],
  [
    'another inner route inherits no parameters',
    [activity({ id: 1 }), () => open('ActivityFlow', { screen: 'BlogPosts' })],
    ['Home', 'Activity{"id":1}', 'BlogPosts'],
  ],
  [
    'push adds a copy',
    [activity({ id: 1 }), () => push('Activity', { id: 2 })],
    ['Home', 'Activity{"id":1}', 'Activity{"id":2}'],
  ],
  [
    'the second of two quick taps on an activity opens nothing',
    [vendor, () => pushActivity(vendorNav, 2), () => pushActivity(vendorNav, 2)],
    ['Home', 'Vendor{"company":{"id":3}}', 'Activity{"id":2}'],
  ],
  [
    'a modal opens over an activity, not in a modal stack beneath it',
    [city, activity({ id: 1 }), () => open('ModalNavigator', { screen: 'Ages' }), city],
    ['Home', 'CitySettings', 'Activity{"id":1}', 'Ages', 'CitySettings'],
  ],
  ['a tab closes all that lies above', [activity({ id: 1 }), city, () => open('Profile')], ['Profile']],
  ['"Search" is the tab from within the bar', [() => open('Search')], ['Search']],
  ['"Search" is the root route from elsewhere', [city, () => open('Search')], ['Home', 'CitySettings', 'Search']],
  ['a tab opened from a linked screen replaces it', [link, () => open('Profile')], ['Profile']],
  ['back from a linked screen leads to the tab bar', [link, goBack], ['Home']],
  [
    'a reset and an opening in one go give both cards',
    [() => (link(), open('ActivityFlow', { screen: 'BlogPosts' }))],
    ['Activity{"id":1}', 'BlogPosts'],
  ],
  [
    'a screen that is closed no longer goes back',
    [vendor, goBack, city, () => vendorNav.goBack()],
    ['Home', 'CitySettings'],
  ],
  [
    'a covered screen closes only itself, and its stack with it',
    [vendor, city, () => vendorNav.goBack()],
    ['Home', 'CitySettings'],
  ],
  [
    'and leaves the rest of its stack open',
    [activity({ id: 1 }), vendor, () => push('BlogPosts'), () => vendorNav.goBack()],
    ['Home', 'Activity{"id":1}', 'BlogPosts'],
  ],
  [
    'a screen may navigate in its first effect',
    [() => open('ActivityFlow', { screen: 'Stream' })],
    ['Home', 'Stream', 'BlogPosts'],
  ],
])('%s', async (_, steps, expected) => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const root = createRoot(document.createElement('div'));
  const render = () =>
    root.render(
      <BaseNavigationContainer ref={navigationRef}>
        <Root />
      </BaseNavigationContainer>,
    );
  // Mounting counts as the first step, so it gets the same time to settle as the others.
  for (const step of [render, ...steps]) {
    await act(async () => step());
    // Calls put off with `setTimeout` run within these 10 ms, and what they dispatch is rendered
    // before the next step.
    await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  }
  expect(cards()).toEqual(expected);
  await act(async () => root.unmount());
});
