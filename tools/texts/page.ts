// Writes a page with every text in both languages side by side, for proofreading.
import { mkdirSync, writeFileSync } from 'node:fs';

import { ar } from '@/i18n/ar';
import { en } from '@/i18n/en';
import { entriesOf } from '@/i18n/entries';
import { PLACEHOLDER } from '@/i18n/lookup';

const FOLDER = '.build';
const PAGE = `${FOLDER}/texts.html`;

const STYLE = `
  body { font: 15px/1.5 system-ui, sans-serif; color: #222; max-width: 1200px; margin: 24px auto; padding: 0 16px }
  nav a { margin-inline-end: 8px; color: #17726e }
  table { width: 100%; border-collapse: collapse; table-layout: fixed }
  th, td { padding: 4px 12px; border-bottom: 1px solid #e6e6e6; text-align: start; white-space: pre-wrap }
  th { width: 24%; font: 12px monospace; color: #666; overflow-wrap: anywhere }
  td[lang=ar] { font-size: 17px }
  mark { background: #dff4f3; font: 12px monospace; unicode-bidi: isolate; direction: ltr }
  .absent { background: #f4f4f4 }`;

const english = new Map(entriesOf(en));
const arabic = new Map(entriesOf(ar));
/**
 * Arabic keys come first, then those found only in English. The Set drops repeats, so a key
 * missing from one language still appears once.
 */
const keys = [...new Set([...arabic.keys(), ...english.keys()])];
const namespaces = Object.keys(en);

function cell(text: string | undefined, attributes: string): string {
  // Only a missing key gets the grey cell; an empty string still gets a normal one.
  if (text === undefined) return '<td class="absent"></td>';
  // Ampersands must go first: in the other order "a < b" would end as "a &amp;lt; b" and show the
  // entity instead of the sign.
  const escaped = text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  // Marking follows escaping so that the mark tags themselves survive; $& puts the matched text
  // back inside them.
  return `<td ${attributes}>${escaped.replace(PLACEHOLDER, '<mark>$&</mark>')}</td>`;
}

function row(key: string): string {
  return `<tr><th>${key}</th>${cell(english.get(key), 'lang="en"')}${cell(arabic.get(key), 'lang="ar" dir="rtl"')}</tr>`;
}

function section(namespace: string): string {
  // Comparing the whole first segment keeps "homepage.title" out of a "home" section.
  const rows = keys.filter((key) => key.split('.')[0] === namespace).map(row);
  return `<h2 id="${namespace}">${namespace}</h2><table>${rows.join('\n')}</table>`;
}

// writeFileSync does not create folders, and recursive lets a rerun pass when the folder exists.
mkdirSync(FOLDER, { recursive: true });
writeFileSync(
  PAGE,
  `<!doctype html><html lang="en"><meta charset="utf-8"><title>Texts</title><style>${STYLE}</style>
<h1>Texts</h1>
<nav>${namespaces.map((namespace) => `<a href="#${namespace}">${namespace}</a>`).join(' ')}</nav>
${namespaces.map(section).join('\n')}
</html>`,
);
console.log(`${keys.length} texts in ${PAGE}`);
