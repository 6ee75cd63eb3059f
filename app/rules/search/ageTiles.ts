import { OLDEST } from './ages';

export type AgeTile = { age: number; shown: number; caption: 'under' | 'year' | 'over' };

/** The age pad's tiles: 0 reads "under 1", and the open-ended group starts where the age before it ends. */
export const ageTiles = (ages: readonly number[]): AgeTile[] =>
  ages.map((age, index) => {
    if (age === 0) return { age, shown: 1, caption: 'under' };
    const shown = age === OLDEST ? (ages[index - 1] ?? 12) + 1 : age;
    return { age, shown, caption: index === ages.length - 1 ? 'over' : 'year' };
  });
