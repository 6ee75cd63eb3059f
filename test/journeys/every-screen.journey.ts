/*
 * Tours the app's screens for each generation, language and leg, checking that every visit reaches
 * its route, shows no faults in its texts or layout, and can be left again. A watcher on the
 * page's requests tells when a screen has settled, and both the taps and the checks wait for it.
 * Each visit ends by going home, so the next one in the same leg starts from there.
 */
import type { Page, Request } from '@playwright/test';

import { expect, test, type Phone } from '../support/journey';
import { addPaidBooking } from '../support/steps/bookings';
import {
  familyOf,
  faultsIn,
  GENERATIONS,
  goHome,
  legsOf,
  loadSamples,
  setScene,
  textIn,
  type Guide,
} from '../support/tour';
import { readPage } from '../support/tour/page';

test.use({ viewport: { width: 320, height: 693 } });
test.describe.configure({ timeout: 300_000 });

/**
 * Polls every 30 ms, as the tour waits very many times.
 */
const QUICKLY = { intervals: [30] };

/** Answers a wait for the screen's code, its replies and the end of its spinners. */
function watchLoading(page: Page) {
  const pending = new Set<Request>();
  page.on('request', (request) => /script|xhr|fetch/.test(request.resourceType()) && pending.add(request));
  page.on('requestfinished', (request) => pending.delete(request));
  page.on('requestfailed', (request) => pending.delete(request));

  return async () => {
    let before = '';
    const unfinished = async () => {
      // The inner callback runs a frame after the outer one, which gives pending changes time to
      // be drawn before the texts are read.
      await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
      const { texts, isWaiting } = await page.evaluate(readPage);
      // Digits may be a countdown's.
      const now = texts.join().replace(/\d/g, '');
      // A screen is still only when two readings in a row agree and are not empty. With digits
      // removed, `0:59` and `0:58` both read `:`, so a running countdown does not hold up the
      // wait.
      const isChanging = !now || now !== before;
      before = now;
      // Returns the reasons for waiting instead of a yes or no, so a timeout names the stuck
      // address, spinner or texts.
      return [...pending]
        .map((request) => request.url())
        .concat(isWaiting ? 'a spinner' : [], isChanging ? 'texts' : []);
    };
    await expect.poll(unfinished, QUICKLY).toEqual([]);
  };
}

function guideOn(page: Page, phone: Phone, locale: string, loaded: () => Promise<void>): Guide {
  const text = textIn(locale);
  return {
    text,
    open: phone.open,
    async tap(key) {
      // Waits first, so that the tap does not land on a screen that is still changing.
      await loaded();
      await page
        .getByRole('button', { name: text(key) })
        .first()
        .click();
    },
  };
}

async function faultsOn(page: Page, guide: Guide) {
  const { texts, tooWide, cut } = await page.evaluate(readPage);
  return [
    ...faultsIn(texts, guide),
    ...tooWide.map((text) => `"${text}" reaches past the window`),
    ...cut.map((text) => `"${text}" loses the dots under its letters`),
  ];
}

for (const generation of GENERATIONS) {
  for (const locale of ['en', 'ar'] as const) {
    for (const { scene, visits, title } of legsOf(generation)) {
      test(`${generation}, ${locale}: ${title}`, async ({ page, phone, backend }) => {
        // The listeners must be in place before the app starts, or its first requests would go
        // uncounted.
        const loaded = watchLoading(page);
        const guide = guideOn(page, phone, locale, loaded);
        const token = backend.world.users[0]?.authentication_token ?? null;
        // Samples are fetched, and the paid booking added, before `setScene` changes the backend.
        const samples = await loadSamples(
          async (path) => (await page.request.get(backend.url + path)).json(),
          backend.url,
          locale,
          { reservID: addPaidBooking(backend).id, tenantID: 1, token },
        );
        setScene(backend, scene, generation);
        await phone.start({ ...familyOf(scene), locale });
        await loaded();

        for (const visit of visits) {
          await test.step(visit.name, async () => {
            await visit.go(guide, samples);
            await expect.poll(phone.route, QUICKLY).toBe(visit.reaches);
            // Any one of the exit labels will do: `Back` and `Close` would give `^(Back|Close)$`.
            // A visit without exits gives an empty string and skips the checks on the way back.
            const exits = visit.exits.map(guide.text).join('|');
            const wayBack = exits ? phone.button(new RegExp(`^(${exits})$`)).last() : undefined;
            if (wayBack) await expect(wayBack, 'a way back').toBeVisible();
            await loaded();
            await phone.shot(`tour/${generation}-${locale}-${visit.name}`);

            // What slides in is outside the window for a moment.
            await expect.poll(() => faultsOn(page, guide)).toEqual([]);
            if (wayBack) {
              await wayBack.click();
              // Only leaving the route is asked for, not where the exit leads.
              await expect
                .poll(phone.route, { ...QUICKLY, message: 'the way back leads away' })
                .not.toBe(visit.reaches);
            }
            await goHome(guide);
          });
        }
      });
    }
  }
}
