/*
 * Flattens both language tables into maps from dotted key to text and compares them key by key.
 * The expected exceptions are written out in full, so a text added to one language alone fails
 * here until it is translated or listed.
 */
import { ar } from './ar';
import { en } from './en';
import { entriesOf } from './entries';
import { PLACEHOLDER } from './lookup';

const english = new Map(entriesOf(en));
const arabic = new Map(entriesOf(ar));

/**
 * An entry counts as a plural when it has a `one` form; cutting that ending leaves the entry's
 * key.
 */
const plurals = [...english.keys()].filter((key) => key.endsWith('.one')).map((key) => key.replace(/\.one$/, ''));
const arabicOnlyForms = plurals.flatMap((key) => ['zero', 'two', 'few', 'many'].map((form) => `${key}.${form}`));

function placeholders(text: string) {
  // Names are made unique and sorted, so order and repetition don't matter: `{{b}} %{a} {{b}}`
  // gives `a,b`.
  return [...new Set([...text.matchAll(PLACEHOLDER)].map((match) => match[1] ?? match[2]))].sort().join();
}

function keysOnlyIn(table: Map<string, string>, other: Map<string, string>) {
  return [...table.keys()].filter((key) => !other.has(key)).sort();
}

function arabicKeysWhere(holds: (arabicText: string, englishText: string) => boolean) {
  return [...arabic]
    .filter(([key, text]) => {
      // A form that English lacks is held against the English `other`: `shared.like.count.few` is
      // compared with `shared.like.count.other`. Keys without any English text are passed over
      // here.
      const englishText = english.get(arabicOnlyForms.includes(key) ? key.replace(/\w+$/, 'other') : key);
      return englishText !== undefined && holds(text, englishText);
    })
    .map(([key]) => key)
    .sort();
}

test('every English text has an Arabic one, but for two names', () => {
  expect(keysOnlyIn(english, arabic)).toEqual(['loyalty.alrajhi.Alrajhi', 'newLoyalty.STC']);
});

test('Arabic adds all six plural forms and two texts of its own', () => {
  expect(keysOnlyIn(arabic, english)).toEqual(
    [...arabicOnlyForms, 'activity.city_changed', 'loyalty.alrajhi.Qitaf'].sort(),
  );
});

test('both languages ask for the same values', () => {
  const differing = arabicKeysWhere((text, englishText) => placeholders(text) !== placeholders(englishText));
  // A singular and a dual say their number by themselves.
  expect(differing.filter((key) => !/\.(one|two)$/.test(key))).toEqual(['newLoyalty.amount', 'newLoyalty.mobile']);
});

test('a text is empty in both languages or in neither', () => {
  expect(arabicKeysWhere((text, englishText) => (text === '') !== (englishText === ''))).toEqual([]);
});

test('no English is left in the Arabic table but the known names and samples', () => {
  // Placeholders go first because their names are Latin letters. One Arabic letter is enough for a
  // mixed text to pass.
  const isEnglish = (text: string) => /[A-Za-z]/.test(text.replace(PLACEHOLDER, '')) && !/[ء-ي]/.test(text);
  expect(arabicKeysWhere(isEnglish)).toEqual([
    'drawer.english',
    'first.email_placeholder',
    'game.claim.tavoCoin',
    'game.info.coins',
    'game.transactions.history',
    'newLoyalty.QitafPhone',
    'newLoyalty.Stc',
    'newPayment.creditCard.CVV',
    'partners.title',
  ]);
});
