/*
 * Runs the Playwright tests on an up-to-date page, handing on the command's own arguments.
 */
import { playwright, provideBrowser } from './lib/browser.mjs';
import { buildPage } from './lib/bundle.mjs';
import { install, run } from './lib/steps.mjs';

install();
await provideBrowser();
await buildPage();
process.exit(run([playwright, 'test', ...process.argv.slice(2)]));
