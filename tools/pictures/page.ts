// `npm run pictures:page`: writes .build/pictures.html, to look at all the artwork side by side.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { scenes, sceneSvg } from '../../server/pictures';
import { assets, root } from './paths';

/** The tables can't be loaded outside the app's bundler, so their entries are read from the source. */
function entries(table: string) {
  const source = readFileSync(join(root, 'app', 'theme', `${table}.ts`), 'utf8');
  // Matches entries such as `logo: picture(require('../assets/img/logo.png'))`, which gives the
  // key logo and the file img/logo.png. The key is optional, and so is a `{ ...` before the call.
  // An entry written in another form is left out without a message.
  const found = source.matchAll(
    /(?:(\w+):\s*(?:\{\s*\.\.\.)?)?(?:picture\(|animation\(\(\) =>)\s*require\('\.\.\/assets\/([^']+)'\)/g,
  );
  // An entry without a key is named after its file, up to the first dot.
  return [...found].map(([, key, file = '']) => ({ key: key ?? basename(file).replace(/\..*/, ''), file }));
}

const figure = (key: string, content: string) =>
  `<figure><div>${content}</div><figcaption>${key}</figcaption></figure>`;

/** Each picture is shown on white and on the brand colour: most are meant for only one of them. */
function picture({ key, file }: { key: string; file: string }) {
  // Listing the file as 3x makes the browser show it at a third of its pixels, so a 60-pixel image
  // appears 20 wide, as in the app.
  const image = `<img srcset="../app/assets/${file.replace('.png', '@3x.png')} 3x" alt="">`;
  return figure(key, `<span>${image}</span><span class="brand">${image}</span>`);
}

/**
 * The browser doesn't run a script of this type. It only holds the JSON, which the script at the
 * end of the page reads from the container's text.
 */
const animation = ({ key, file }: { key: string; file: string }) =>
  figure(
    key,
    `<span class="player"><script type="application/json">${readFileSync(join(assets, file), 'utf8')}</script></span>`,
  );

/**
 * Three seeds side by side show how much a scene varies.
 */
const scene = (name: (typeof scenes)[number]) =>
  figure(
    name,
    [0, 1, 2]
      .map((seed) => `<img width="210" src="data:image/svg+xml,${encodeURIComponent(sceneSvg(name, seed))}" alt="">`)
      .join(''),
  );

/**
 * The files are read here, so the pictures must have been written first.
 */
const sections = {
  Icons: entries('icons').map(picture),
  Images: entries('images').map(picture),
  Game: entries('game').map(picture),
  Animations: entries('animations').map(animation),
  Launcher: readdirSync(join(assets, 'app')).map((name) => {
    const image = `<img src="../app/assets/app/${name}" alt="">`;
    return figure(name, `<span>${image}</span><span class="brand">${image}</span>`);
  }),
  Scenes: scenes.map(scene),
};

/**
 * The player library has to load before the script that uses it. All relative paths assume that
 * the page lies in a folder directly under the root.
 */
const page = `<!doctype html>
<meta charset="utf-8">
<title>Tavo's pictures</title>
<style>
  body { font: 11px sans-serif; background: #eee; color: #323232; }
  section { display: flex; flex-wrap: wrap; gap: 10px; align-items: end; }
  figure { margin: 0; }
  figure div { display: flex; }
  span { display: grid; place-items: center; min-width: 32px; min-height: 32px; padding: 5px; background: white; }
  span img { max-width: 150px; max-height: 200px; object-fit: contain; }
  .brand { background: #4bbfba; }
  .player { display: block; width: 200px; height: 200px; background: #f6fcfc; }
</style>
${Object.entries(sections)
  .map(([title, figures]) => `<h2>${title}</h2><section id="${title}">${figures.join('')}</section>`)
  .join('\n')}
<script src="../node_modules/lottie-web/build/player/lottie_light.min.js"></script>
<script>
  for (const container of document.querySelectorAll('.player')) {
    lottie.loadAnimation({ container, animationData: JSON.parse(container.textContent) });
  }
</script>
`;

const path = join(root, '.build', 'pictures.html');
mkdirSync(join(root, '.build'), { recursive: true });
writeFileSync(path, page);
console.log(`Open ${path}`);
