// `npm run animations`: writes the Lottie documents under app/assets/animations.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { assets } from '../pictures/paths';
import { toDocument } from './document';
import * as everyday from './everyday';
import * as garlands from './garlands';
import * as seasons from './seasons';

/**
 * Of two films with the same name the later spread wins, and the other is lost without a word.
 */
const films = Object.entries({ ...everyday, ...seasons, ...garlands });

for (const [name, film] of films) {
  // The folder has to exist already, since writing a file does not create it.
  writeFileSync(join(assets, 'animations', `${name}.json`), `${JSON.stringify(toDocument(name, film))}\n`);
}
console.log(`${films.length} animations.`);
