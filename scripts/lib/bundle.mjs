/*
 * Exports the app with Expo and measures the scripts that come out. An export's output is held
 * back and answered together with its success, so the caller decides what a failure means;
 * buildPage ends the process on one.
 */
import { Buffer } from 'node:buffer';
import { readdirSync, readFileSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { capture, changedAt, fail } from './steps.mjs';

export const expo = 'node_modules/expo/bin/cli';
export const pageFolder = process.env.BUILD ?? '.build/web';

const filesIn = (folder) => readdirSync(folder, { recursive: true }).map((name) => join(folder, name));

export function bundle(platform, folder = `.build/${platform}`) {
  return capture([expo, 'export', '--platform', platform, '--output-dir', folder, '--max-workers', '3'], { CI: '1' });
}

/** Builds the page unless it is newer than everything it is made of. */
export async function buildPage() {
  const sources = ['index.ts', 'app.config.ts', 'package-lock.json', ...filesIn('app'), ...filesIn('public')];
  const built = changedAt(join(pageFolder, 'index.html'));
  // A page that was never built has the time 0, and no source is older than that, so it gets
  // built.
  if (sources.every((path) => changedAt(path) < built)) return;
  console.log('Building the page …');
  const started = new Date();
  const { ok, output } = await bundle('web', pageFolder);
  if (!ok) fail(`${output}\nThe page could not be built.`);
  // An edit made during the build must count as newer.
  utimesSync(join(pageFolder, 'index.html'), started, started);
}

export function bundleSize(platform, folder = `.build/${platform}`) {
  // Takes in Hermes bytecode (.hbc) as well as plain JavaScript. The files are joined before they
  // are compressed, so the second figure is that of one archive.
  const scripts = filesIn(join(folder, '_expo')).filter((path) => /\.(js|hbc)$/.test(path));
  const code = Buffer.concat(scripts.map((path) => readFileSync(path)));
  const megabytes = (bytes) => `${(bytes.length / 1e6).toFixed(2)} MB`;
  return `${megabytes(code)}, ${megabytes(gzipSync(code))} compressed`;
}
