// `npm run bench [-- NAME …]`: builds the page, in the folder BUILD if that is set, and measures it against its goals.
import { provideBrowser } from './lib/browser.mjs';
import { buildPage, pageFolder } from './lib/bundle.mjs';
import { install, run } from './lib/steps.mjs';

install();
await provideBrowser();
await buildPage();
process.exit(run(['--import', 'tsx', 'tools/bench/index.ts', pageFolder, ...process.argv.slice(2)]));
