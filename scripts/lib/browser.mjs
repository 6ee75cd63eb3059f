import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { fail, run } from './steps.mjs';

export const playwright = 'node_modules/@playwright/test/cli.js';

// The shell comes first: it draws the same pages at a third of the cost, since it has no window around them.
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const onPath = () => {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
};

function installWithApt() {
  if (process.getuid?.() !== 0) return;
  // Another installation may be under way on this machine.
  const patience = ['-o', 'DPkg::Lock::Timeout=300'];
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const apt = (...args) => spawnSync('apt-get', [...patience, ...args], { env });
  apt('update');
  if (apt('install', '--yes', 'chromium-headless-shell').status !== 0) apt('install', '--yes', 'chromium');
}

/** Finds a Chromium, or installs one, and names it in CHROMIUM for the journeys. */
export async function provideBrowser() {
  if (process.env.CHROMIUM) return;
  const { chromium } = await import('@playwright/test');
  const found = () => onPath() ?? [chromium.executablePath()].find(existsSync);
  if (!found()) {
    console.log('Installing Chromium …');
    installWithApt();
  }
  if (!found()) run([playwright, 'install', 'chromium']);
  process.env.CHROMIUM = found() ?? fail('No browser: install Chromium or Chrome, or name its program in CHROMIUM.');
}
