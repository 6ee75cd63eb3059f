/*
 * Runs the checks, the builds and the tests, and gathers failures so that one run shows them
 * together. With `unit` as its first argument it runs Jest alone, with `check` the static checks
 * alone. Otherwise it builds the three bundles beside the checks, then tests. Steps print their
 * own result and add their name to `failed`, which decides the exit code at the end.
 */
import { playwright, provideBrowser } from './lib/browser.mjs';
import { bundle, bundleSize, pageFolder } from './lib/bundle.mjs';
import { capture, fail, install, run } from './lib/steps.mjs';

const [only, ...rest] = process.argv.slice(2);
const jest = 'node_modules/jest/bin/jest.js';
const tsc = 'node_modules/typescript/bin/tsc';

const checks = {
  format: ['node_modules/prettier/bin/prettier.cjs', '--check', '--cache', '.'],
  lint: ['node_modules/eslint/bin/eslint.js', '--max-warnings', '0', '--cache', '--cache-location', '.cache/eslint'],
  'import rules': ['node_modules/dependency-cruiser/bin/dependency-cruise.mjs', 'app', 'server'],
  'types, as phone': [tsc, '--project', 'tsconfig.json'],
  'types, as web': [tsc, '--project', 'tsconfig.web.json'],
};

// The one measure of the bench that any import can spoil, and that a busy machine can't.
const weighStart = ['--import', 'tsx', 'tools/bench/index.ts', pageFolder, 'start-script'];
const weightIn = (output) => /\d+ KB/.exec(output)?.[0] ?? '';

const failed = [];
let passedTests = 0;

/**
 * `work` must resolve to { ok, output }, as capture does. The summary is made from the output on
 * success alone; a failure prints the whole output instead.
 */
async function step(name, work, summary = () => '') {
  const started = Date.now();
  const { ok, output } = await work();
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(ok ? `✓ ${name} (${seconds} s) ${summary(output)}` : `✗ ${name} (${seconds} s)\n${output}`);
  if (!ok) failed.push(name);
  return ok;
}

function countTests(output) {
  // The last match counts, because Jest reports its suites before its tests: "4 passed" and then
  // "31 passed" gives 31. Without a match it is 0.
  const count = Number([...output.matchAll(/(\d+) passed/g)].at(-1)?.[1] ?? 0);
  passedTests += count;
  return `${count} tests`;
}

const check = () => Promise.all(Object.entries(checks).map(([name, args]) => step(name, () => capture(args))));
const build = (platform, folder) =>
  step(
    `${platform} bundle`,
    () => bundle(platform, folder),
    () => bundleSize(platform, folder),
  );

install();
if (only === 'unit') process.exit(run([jest, ...rest]));

if (only === 'check') {
  await check();
} else {
  await provideBrowser();
  // Only the web build's result is kept, since the journeys and the start script need that page.
  // If it failed they are skipped, while the unit tests still run.
  const [pageBuilt] = await Promise.all([build('web', pageFolder), build('android'), build('ios'), check()]);
  // Tests wait on timers and replies, so they don't share the processor with the builds.
  await Promise.all([
    step('unit tests', () => capture([jest, '--maxWorkers', '35%']), countTests),
    pageBuilt && step('journeys', () => capture([playwright, 'test']), countTests),
    pageBuilt && step('start script', () => capture(weighStart), weightIn),
  ]);
}

if (failed.length > 0) fail(`\nFailed: ${failed.join(', ')}`);
if (!only) console.log(`\n${passedTests} passed, 0 failed`);
