// The cardinal rules of the Unicode CLDR, written out because Hermes has no Intl.PluralRules.

export type PluralRule = (count: number) => 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

export const englishPlural: PluralRule = (count) => (count === 1 ? 'one' : 'other');

export const arabicPlural: PluralRule = (count) => {
  if (!Number.isInteger(count)) return 'other';
  if (count === 0) return 'zero';
  if (count === 1) return 'one';
  if (count === 2) return 'two';
  const rest = count % 100;
  if (rest >= 3 && rest <= 10) return 'few';
  return rest >= 11 ? 'many' : 'other';
};
