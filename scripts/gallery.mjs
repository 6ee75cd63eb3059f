// `npm run gallery [-- Name …]`: builds the page of samples and takes their pictures.
import { provideBrowser } from './lib/browser.mjs';
import { bundle } from './lib/bundle.mjs';
import { fail, install, run } from './lib/steps.mjs';

const folder = `${process.env.BUILD ?? '.build/web'}-gallery`;

install();
await provideBrowser();
console.log('Building the gallery …');
process.env.GALLERY = '1';
const { ok, output } = await bundle('web', folder);
if (!ok) fail(`${output}\nThe gallery could not be built.`);
process.exit(run(['--import', 'tsx', 'tools/gallery/pictures.ts', folder, ...process.argv.slice(2)]));
