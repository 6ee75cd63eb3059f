/*
 * Taps on components rendered into a DOM and checks what they ask of the device, the server and
 * navigation. Each test renders with `show` and presses a control by its text with `tap`; those
 * with slow results wait with `until`. Navigation is replaced by the shared `nav` object, while
 * replies come from the scripted `backend`. Setup makes a new root and starts the app before each
 * test.
 */
import { asked, backend, gate, startApp, until } from '@test/stores';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';

import { Api } from '@/services/api';
import { useNav } from '@/services/navigation';
import { DataStore, SearchStore, UserStore } from '@/stores';

import { ActionButtons } from './activity/ActionButtons';
import { LocationCrumblePath } from './activity/LocationCrumblePath';
import { Notes } from './activity/Notes';
import { ShareActivity } from './activity/ShareActivity';
import { FBButton } from './buttons/FBButton';
import { LocationCard } from './cards/LocationCard';
import { SectionTitle } from './headers/SectionTitle';
import { HomeCategoryFilters } from './search/quickFilters';

jest.mock('@/services/navigation');
// Stubs that draw nothing add no text of their own to a control, which `tap` matches exactly.
jest.mock('./kit/Glyph', () => ({ Glyph: () => null }));
jest.mock('./kit/RemoteImage', () => ({ RemoteImage: () => null }));

/**
 * The screen always counts as in front here, so these tests don't cover leaving it during a wait.
 */
const nav = { open: jest.fn(), goBack: jest.fn(), isInFront: () => true };
let root: Root;

function show(component: ReactNode) {
  // `flushSync` puts the result in the DOM before returning, so a tap can follow directly.
  flushSync(() => root.render(component));
}

/**
 * Takes the first button or link whose whole text matches. The error matters to the tests: a tap
 * that passes proves the control is there, and a throw proves it is absent.
 */
function tap(text: string) {
  const controls = document.querySelectorAll<HTMLElement>('[role=button], [role=link]');
  const control = [...controls].find(({ textContent }) => textContent === text);
  if (!control) throw new Error(`Nothing to tap reads "${text}"`);
  control.click();
}

beforeEach(async () => {
  nav.open.mockClear();
  nav.goBack.mockClear();
  // The cast is needed because `nav` has only the methods these components use.
  jest.mocked(useNav).mockReturnValue(nav as never);
  root = createRoot(document.body.appendChild(document.createElement('div')));
  await startApp();
});

// Unmounting empties the container, so text read from `document.body` belongs to the current test.
afterEach(() => root.unmount());

describe('sharing an activity', () => {
  const activity = { id: 501, name: 'Splash', location_name: 'Park' };

  test.each([
    ['with the code', {}, 'referral_code=U0A501&locale=en'],
    ['plainly when the reply has no code', { body: { referral_code: null } }, 'locale=en'],
  ])('shares %s', async (_, script, query) => {
    backend.script('/shared_activities', script);
    show(<ShareActivity activity={activity} onClose={jest.fn()} />);
    tap('Share');
    await until(() => asked('share').length);
    // Compares the whole query string, so an extra parameter or another order fails too.
    expect(String(asked('share')[0]?.url).split('?')[1]).toBe(query);
  });

  test('asks once for two quick taps', async () => {
    show(<ShareActivity activity={activity} onClose={jest.fn()} />);
    // Nothing is awaited between the taps, so the second arrives before the first can have its
    // reply.
    tap('Share');
    tap('Share');
    await until(() => asked('share').length);
    expect(backend.requests('/shared_activities')).toHaveLength(1);
  });

  test('opens no sheet for a code that comes once its card is closed', async () => {
    // The gate holds the reply back until the card has been removed.
    const reply = gate();
    backend.script('/shared_activities', { delay: reply.closed });
    // The spy still calls the real method; it is there to expose the promise that the component
    // waits for.
    const asking = jest.spyOn(Api, 'getShareActivityCode');
    show(<ShareActivity activity={activity} onClose={jest.fn()} />);
    tap('Share');
    show(null);
    reply.open();
    // Without this wait the check below would pass simply because the code hadn't arrived yet.
    await asking.mock.results[0]?.value;
    expect(asked('share')).toEqual([]);
  });

  test('closes when the server fails', async () => {
    backend.script('/shared_activities', { status: 500 });
    const onClose = jest.fn();
    show(<ShareActivity activity={activity} onClose={onClose} />);
    tap('Share');
    // The closing is the signal to wait for, since a failed request opens no sheet.
    await until(() => onClose.mock.calls.length);
    expect(asked('share')).toEqual([]);
  });
});

test('"Near me" stays on the home without a position, and searches with one', async () => {
  show(<HomeCategoryFilters />);
  window.deviceSetup = { position: 'denied' };
  tap('Near me');
  // The label is gone while the spinner shows, so its return means that the wait is over.
  await until(() => asked('alert').length && document.body.textContent?.includes('Near me'));
  expect(SearchStore.loading).toBe(false);
  expect(nav.open).not.toHaveBeenCalled();

  window.deviceSetup = { position: { latitude: 25.2, longitude: 55.3 } };
  tap('Near me');
  // Accepts the longitude in either the body or the query string of a search request.
  await until(() => backend.requests(/search/).some(({ body, search }) => /55\.3/.test(JSON.stringify(body) + search)));
  expect(nav.open).toHaveBeenCalledWith('Search');
});

test('"See more" opens the search, then the bucket in the place of any that is open', () => {
  show(<SectionTitle navigation={nav as never} search={{ sorting: 'recent' }} subBucket={{ id: 4 }} />);
  tap('See more');
  // `toStrictEqual` insists on the explicit `id: undefined`, which `toEqual` would let be left
  // out.
  expect(nav.open.mock.calls).toStrictEqual([
    ['Search', { sorting: 'recent' }],
    ['ActivityFlow', { screen: 'Explore', params: { bucket: { id: 4 }, id: undefined } }],
  ]);
});

test('crumbs lead on only for an activity with a company, and to a known area', () => {
  const area = { id: 7, name: 'Yas AD' };
  const place = { location_name: 'Park', branch: 'North', area_name: area.name };
  show(<LocationCrumblePath activity={place} />);
  // The activity has no company yet, so this tap must lead nowhere. The area tapped next has a
  // company but isn't in `DataStore`.
  tap('North');
  show(<LocationCrumblePath activity={{ ...place, company: { id: 3 } }} />);
  tap(area.name);
  expect(nav.open).not.toHaveBeenCalled();

  // Nothing is rendered again by hand, so the crumbs have to pick up the new areas from the store.
  DataStore.set({ areas: [area] });
  ['Park', 'North', area.name].forEach(tap);
  expect(nav.open.mock.calls).toEqual([
    ['ActivityFlow', { screen: 'Vendor', params: { company: { id: 3 } } }],
    ['Search', { q: 'North', city: 'abu_dhabi' }],
    ['Search', { areas: [area] }],
  ]);
});

test('a branch’s rows and a note’s links leave the app, for web pages only, and don’t open the card', () => {
  const onPress = jest.fn();
  const company = { id: 3, latitude: 25.2, longitude: 55.3 };
  show(<LocationCard extended company={company} phone="+9714" website="javascript:alert(1)" onPress={onPress} />);
  // A `javascript:` address is no web page, so its row must not be drawn and the tap throws.
  expect(() => tap('Open in browser')).toThrow();
  // The phone row's text begins with an invisible left-to-right mark, which the opened `tel:` link
  // must not contain.
  ['\u200e+9714', 'Open in Maps'].forEach(tap);
  show(<Notes notes="See www.zoo.test." />);
  tap('www.zoo.test');
  expect(asked('links').map(({ url }) => url)).toEqual([
    'tel:+9714',
    expect.stringMatching(/destination=25\.2,55\.3$/),
    'https://www.zoo.test',
  ]);
  // Clicks bubble up through the DOM, so a row that let its own through would also press the card.
  expect(onPress).not.toHaveBeenCalled();
});

test('somebody logged out may share an activity, and is asked to log in for a favourite or a change', () => {
  const presses = { onPressShare: jest.fn(), onPressRating: jest.fn(), onPressAddToCalendar: jest.fn() };
  show(<ActionButtons activity={{ id: 501 }} {...presses} />);
  ['Shareactivity', 'Addfavorite', 'Modifyactivity'].forEach(tap);
  expect(presses.onPressShare).toHaveBeenCalledTimes(1);
  // Only the route names are compared: one login request each for the favourite and the change,
  // and none for sharing.
  expect(nav.open.mock.calls.map(([route]) => route)).toEqual(['LoginNavigator', 'LoginNavigator']);
});

test('the Facebook button goes back only after a log-in', async () => {
  window.deviceSetup = { signIn: 'first' };
  backend.script('POST /sessions', { status: 401, body: { error: 'Not this time' } });
  show(<FBButton />);
  // The button is all that is rendered, so the body's text is its label.
  const label = document.body.textContent ?? '';
  tap(label);
  // The alert alone isn't enough: the label must be back too, which shows that the attempt has
  // ended.
  await until(() => asked('alert').length && document.body.textContent === label);
  expect(asked('alert')).toMatchObject([{ message: 'Not this time' }]);
  expect(nav.goBack).not.toHaveBeenCalled();

  // A render by hand also runs the effect that takes presses again.
  show(<FBButton />);
  tap(label);
  // Going back is awaited first, so the account is read after the log-in has completed.
  await until(() => nav.goBack.mock.calls.length);
  expect(UserStore.account.email).toBe('layla.hassan@example.test');
});
