// `npm run cover`: builds the page and makes the README's picture anew.
import { provideBrowser } from './lib/browser.mjs';
import { buildPage, pageFolder } from './lib/bundle.mjs';
import { install, run } from './lib/steps.mjs';

install();
await provideBrowser();
await buildPage();
process.exit(run(['--import', 'tsx', 'tools/cover/index.ts', pageFolder]));
