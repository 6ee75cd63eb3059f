// `npm run bench`: builds the page and measures it against the goals for speed.
import { provideBrowser } from './lib/browser.mjs';
import { buildPage, pageFolder } from './lib/bundle.mjs';
import { install, run } from './lib/steps.mjs';

install();
await provideBrowser();
await buildPage();
process.exit(run(['--import', 'tsx', 'tools/bench/index.ts', pageFolder]));
