// Takes a picture of each sample in both directions. Fails for a catalogue name without one, and for a page error.
import { chromium } from '@playwright/test';
import { rmSync } from 'node:fs';

import { startBackend } from '../../server';

const [pageFolder, ...asked] = process.argv.slice(2);
const folder = `${pageFolder}-pictures`;
/** Long enough for a sheet to slide in. */
const SETTLING = 650;
const PAGES_PER_DIRECTION = 3;

async function main() {
  if (asked.length === 0) rmSync(folder, { recursive: true, force: true });
  const backend = await startBackend({ pageFolder });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const faults = new Set<string>();

  async function photograph(direction: string, share: number) {
    const page = await browser.newPage({ viewport: { width: 375, height: 812 }, isMobile: true, hasTouch: true });
    // All pages load at once, which takes long on a busy machine.
    page.setDefaultTimeout(120_000);
    let name = 'The gallery';
    page.on('pageerror', (error) => faults.add(`${name}: ${error.message}`));
    await page.addInitScript(`localStorage.setItem('device:direction', '${direction}')`);
    await page.goto(backend.url);
    const { names, missing } = await page.evaluate(() => window.gallery ?? { names: [], missing: [] });
    if (missing.length > 0) faults.add(`No sample in tools/gallery/samples for: ${missing.join(', ')}`);

    for (name of (asked.length > 0 ? asked : names).filter((_, index) => index % PAGES_PER_DIRECTION === share)) {
      await page.goto(`${backend.url}/#${name}`);
      await page.waitForTimeout(SETTLING);
      const sample = page.getByTestId(`sample-${name}`);
      // A modal gets its role only when it has faded in, which takes long on a busy machine.
      const fillsWindow = (await page.locator('[aria-modal]').count()) > 0 || (await sample.count()) === 0;
      await (fillsWindow ? page : sample).screenshot({ path: `${folder}/${name}.${direction}.png` });
      // An error takes the whole page down.
      if ((await sample.count()) === 0) await page.goto(backend.url);
    }
  }

  try {
    const shares = Array.from({ length: PAGES_PER_DIRECTION }, (_, share) => share);
    await Promise.all(['ltr', 'rtl'].flatMap((direction) => shares.map((share) => photograph(direction, share))));
  } finally {
    await browser.close();
    backend.close();
  }
  console.log(`The pictures are in ${folder}`);
  for (const fault of faults) console.error(fault);
  process.exitCode = faults.size > 0 ? 1 : 0;
}

void main();
