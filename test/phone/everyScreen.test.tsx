/*
 * Walks through the app's screens, generation by generation, and looks for faults in the texts
 * they show. Each leg starts the app for one family and scene, loads samples from the test server
 * and then makes its visits in turn. A visit goes to its screen, waits until that has settled, is
 * checked, and returns home for the next one.
 */
import { screen } from '@testing-library/react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';

import { open } from '@/services/navigation';
import { settings } from '@/theme/settings';
import { eventually, phone } from '@test/phone';
import { familyOf, faultsIn, GENERATIONS, goHome, legsOf, loadSamples, setScene, textIn, type Guide } from '@test/tour';

// Only a phone has a file system to keep the ticket in.
jest.mock('@/platform/files', () => ({
  files: { ...jest.requireActual('@/platform/files').files, openDocument: async () => {} },
}));

const TIME_LIMIT_MS = 600_000;
/** The routes for which the classic navigators have screens of their own; the others are mounted once. */
const CLASSIC_ROUTES = ['Home', 'Search', 'Activity', 'NewPayment', 'Bookings', 'Feed', 'Comments'];
const SPINNER = '(a spinner)';

function textsOf(node: ReactTestRendererNode): string[] {
  if (typeof node === 'string') return [node];
  const { props } = node;
  // A hidden node takes its whole subtree with it, as it does for a screen reader.
  if (props['aria-hidden']) return [];
  // Labels and placeholders count as texts too, and a busy node adds the spinner's mark, by which
  // loaded() knows that it must wait.
  const own = [props['aria-busy'] && SPINNER, props['aria-label'], props.accessibilityLabel, props.placeholder];
  return [...own.filter((text) => typeof text === 'string'), ...(node.children ?? []).flatMap(textsOf)];
}

const shownTexts = () => [screen.toJSON() ?? []].flat().flatMap(textsOf);

/**
 * Waits until two looks in a row find the same texts, with no spinner and no reply outstanding. As
 * "before" starts empty, a screen with texts can't pass at the first look.
 */
function loaded() {
  let before = '';
  return eventually(() => {
    // Digits may be a countdown's.
    const now = shownTexts().join().replace(/\d/g, '');
    const isChanging = now !== before;
    before = now;
    expect({ isChanging, spins: now.includes(SPINNER), awaitsReply: phone.awaitsReply() }).toEqual({
      isChanging: false,
      spins: false,
      awaitsReply: false,
    });
  });
}

const text = textIn('en');
const guide: Guide = {
  text,
  async open(route, params) {
    // The cast lets a guide pass a route as plain text, which the typed open() wouldn't take.
    (open as (route: string, params?: object) => void)(route, params);
    await loaded();
  },
  async tap(key) {
    // As a pattern the text also matches inside a longer label.
    await phone.tap(new RegExp(text(key)));
    await loaded();
  },
};

describe.each(GENERATIONS)('under the %s screens', (generation) => {
  test.each(
    legsOf(generation, generation === 'classic' ? CLASSIC_ROUTES : undefined).map((leg) => [leg.title, leg] as const),
  )(
    '%s',
    async (_, { scene, visits }) => {
      // The scene is set in the callback that receives the backend, so it belongs to the start
      // itself.
      await phone.start(familyOf(scene), (backend) => setScene(backend, scene, generation));
      const samples = await loadSamples(phone.askServer, settings.apiUrl, 'en', {
        reservID: 1,
        tenantID: 1,
        token: 'token',
      });
      await loaded();

      for (const { name, go, reaches } of visits) {
        await go(guide, samples);
        await phone.reaches(reaches);
        await loaded();
        // The visit's name is the key on both sides, so that a failure tells which screen it was.
        expect({ [name]: faultsIn(shownTexts(), guide) }).toEqual({ [name]: [] });
        await goHome(guide);
      }
    },
    TIME_LIMIT_MS,
  );
});
