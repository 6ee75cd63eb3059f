// Photographs a few screens of the real app, and lays them side by side for the README.
import { chromium, type Browser } from '@playwright/test';

import { startBackend } from '../../server';
import { deviceKeys } from '../../test/support/family';
import { scenes, type Scene } from './scenes';

const [pageFolder] = process.argv.slice(2);
const path = 'docs/cover.jpg';
const PHONE = { width: 375, height: 812 };
/** Long enough for a screen to slide in and its pictures to fade in. */
const SETTLING = 2000;

const STYLE = `
  body { margin: 0 }
  main { display: flex; align-items: start; gap: 36px; width: max-content; padding: 56px 60px;
    background: linear-gradient(115deg, #c9efec, #fff4dc 55%, #ffdcd6) }
  img { width: ${PHONE.width}px; border: 9px solid #1d3439; border-radius: 38px; background: #1d3439;
    box-shadow: 0 18px 36px #1d343940 }
  img:nth-child(even) { margin-top: 48px }`;

/** Runs in the page. Pictures outside the window may never load. */
const picturesHaveLoaded = () =>
  [...document.images].every((image) => {
    const { top, bottom, left, right } = image.getBoundingClientRect();
    return image.complete || bottom <= 0 || right <= 0 || top >= innerHeight || left >= innerWidth;
  });

async function photograph(browser: Browser, { family, prepare, reach }: Scene) {
  const backend = await startBackend({ pageFolder });
  try {
    prepare?.(backend);
    const page = await browser.newPage({ viewport: PHONE, isMobile: true, hasTouch: true });
    page.setDefaultTimeout(120_000);
    await page.addInitScript(
      (keys) => {
        window.deviceSetup = { position: 'denied' };
        for (const [key, value] of Object.entries(keys)) localStorage.setItem(key, String(value));
      },
      deviceKeys(backend, { ...family, member: true, account: { gameTutorial: false } }),
    );
    // Adverts and photos turn by themselves, and would be caught half-way.
    await page.addInitScript('window.setInterval = () => 0');
    await page.goto(backend.url);
    await page.waitForFunction(() => window.app);
    await page.getByTestId('start-animation').waitFor({ state: 'detached' });
    await reach(page);
    await page.waitForFunction(picturesHaveLoaded);
    await page.waitForTimeout(SETTLING);
    const shot = await page.screenshot();
    await page.close();
    return `<img src="data:image/png;base64,${shot.toString('base64')}">`;
  } finally {
    backend.close();
  }
}

async function main() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    const phones = await Promise.all(scenes.map((scene) => photograph(browser, scene)));
    const sheet = await browser.newPage();
    await sheet.setContent(`<style>${STYLE}</style><main>${phones.join('')}</main>`);
    await sheet.locator('main').screenshot({ path, quality: 88 });
    console.log(`The picture is ${path}`);
  } finally {
    await browser.close();
  }
}

void main();
