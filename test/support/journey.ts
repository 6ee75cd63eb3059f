import { test as base, expect, type Page } from '@playwright/test';

import type { Inspector } from '../../app/inspector';
import type { DeviceSetup } from '../../app/platform/standIn.types';
import { startBackend, type Backend } from '../../server';
import { deviceKeys, type Family } from './family';

export { expect };

declare global {
  interface Window {
    app: Inspector;
  }
}

export const LINK_HOST = 'https://app.tavo.test';

const build = process.env.BUILD ?? '.build/web';

function phoneOn(page: Page, backend: Backend) {
  const started = () => page.getByTestId('start-animation').waitFor({ state: 'detached' });

  return {
    /** Starts the app for a family, and waits until the start animation has gone. */
    async start(family: Family = {}, device: DeviceSetup = {}) {
      await page.addInitScript(
        ({ keys, setup }) => {
          if (window.top !== window) return;
          window.deviceSetup = { position: 'denied', ...setup };
          // Only before the first load: a restart must find what the app itself stored.
          if (sessionStorage.getItem('started')) return;
          sessionStorage.setItem('started', 'yes');
          for (const [key, value] of Object.entries(keys)) localStorage.setItem(key, String(value));
        },
        { keys: deviceKeys(backend, family), setup: device },
      );
      await page.goto(backend.url);
      await page.waitForFunction(() => window.app);
      await started();
    },

    async restart() {
      await page.reload();
      await page.waitForFunction(() => window.app);
      await started();
    },

    /** For screens that the story doesn't reach by taps. */
    open: ((...to: unknown[]) =>
      page.evaluate((target) => (window.app.open as (...to: unknown[]) => void)(...target), to)) as (
      route: string,
      params?: object,
    ) => Promise<void>,

    /** The name of the route on top. */
    route: () => page.evaluate(() => window.app.route()),
    pressBack: () => page.evaluate(() => window.deviceControls.pressBack()),
    /** A link that arrives from outside while the app runs: a whole address, or a path of the app's own site. */
    openLink: (address: string) =>
      page.evaluate(
        (url) => window.deviceControls.openLink(url),
        address.startsWith('/') ? LINK_HOST + address : address,
      ),
    asked: async (facility: string) =>
      (await page.evaluate(() => window.deviceLog)).filter((entry) => entry.facility === facility),
    stored: (key: string) => page.evaluate((name) => localStorage.getItem(name), key),

    /** Screens beneath the top one stay in the page; these find only what a person sees. */
    text: (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true }),
    button: (name: string | RegExp) => page.getByRole('button', { name, exact: true }),
    tab: (name: string) => page.getByRole('tab', { name, exact: true }),
    field: (name: string | RegExp) => page.getByRole('textbox', { name, exact: true }),

    /** Expects an alert that holds the text, and presses one of its buttons: the last, unless one is named. */
    async answerAlert(text: string | RegExp, button?: string) {
      const dialog = page.getByRole('alertdialog');
      await expect(dialog).toContainText(text);
      await dialog.getByRole('button', { name: button, exact: true }).last().click();
    },

    /** With SHOTS set, leaves a picture beside the build for a person to look at. */
    async shot(name: string) {
      if (!process.env.SHOTS) return;
      await page.waitForTimeout(700);
      await page.screenshot({ path: `${build}-shots/${name}.png` });
    },
  };
}

export type Phone = ReturnType<typeof phoneOn>;

export const test = base.extend<{ backend: Backend; phone: Phone }>({
  backend: async ({}, use) => {
    const backend = await startBackend({ pageFolder: build, slow: !!process.env.SLOW, forms: process.env.FORMS });
    await use(backend);
    backend.close();
  },

  phone: async ({ page, backend }, use) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
    page.on('console', (message) => {
      // The browser reports every refusal; the server knows which of them shouldn't have happened.
      if (message.type() === 'error' && !message.text().startsWith('Failed to load resource'))
        errors.push(message.text());
    });
    await page.context().route(
      (url) => url.protocol.startsWith('http') && url.hostname !== '127.0.0.1',
      (route) => {
        errors.push(`A request left this machine: ${route.request().url()}`);
        return route.abort();
      },
    );
    await use(phoneOn(page, backend));
    expect([...errors, ...backend.faults]).toEqual([]);
  },
});
