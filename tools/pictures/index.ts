// `npm run pictures`: writes every picture and font under app/assets. A second run changes nothing.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { inFolder, toPng } from './drawing';
import { backgrounds } from './drawings/backgrounds';
import { badges } from './drawings/badges';
import { launcher, logos } from './drawings/brand';
import { cardGame } from './drawings/cardGame';
import { game } from './drawings/game';
import { glyphs } from './drawings/glyphs';
import { promotions } from './drawings/promotions';
import { tasksGame, tutorial } from './drawings/tasksGame';
import { writeFonts } from './fonts';
import { assets } from './paths';

/**
 * All pictures are rendered before any is written. The same map later tells which files may stay.
 */
const files = new Map<string, Buffer>();

// Names may contain folders. When two tables share a name, the later one wins.
for (const [name, drawing] of Object.entries({
  ...logos,
  ...backgrounds,
  ...badges,
  ...game,
  ...promotions,
  ...inFolder('game2', tasksGame),
  ...inFolder('tutorial', tutorial),
  ...inFolder('cards', cardGame),
  ...inFolder('icons', glyphs),
})) {
  for (const density of [1, 2, 3]) {
    files.set(join(assets, 'img', `${name}${density > 1 ? `@${density}x` : ''}.png`), toPng(drawing, density));
  }
}
for (const [name, drawing] of Object.entries(launcher))
  files.set(join(assets, 'app', `${name}.png`), toPng(drawing, 1));

for (const [path, content] of files) {
  // An untouched file spares the bundler its work.
  if (existsSync(path) && readFileSync(path).equals(content)) continue;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}

// Needs the complete map, since any PNG under img that isn't in it is deleted, even one put there
// by hand. Other file types and the launcher's folder are left alone.
for (const name of readdirSync(join(assets, 'img'), { recursive: true, encoding: 'utf8' })) {
  const path = join(assets, 'img', name);
  if (!name.endsWith('.png') || files.has(path)) continue;
  console.log(`Removing ${name}: nothing draws it.`);
  rmSync(path);
}

/**
 * Counts the pictures only, including those that were already up to date; the fonts are written
 * afterwards.
 */
const bytes = [...files.values()].reduce((sum, content) => sum + content.length, 0);
void writeFonts().then(() => console.log(`${files.size} picture files, ${(bytes / 1e6).toFixed(1)} MB.`));
