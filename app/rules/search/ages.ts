/** The open-ended group of 13 and over. */
export const OLDEST = 99;

export const allAges = () => [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, OLDEST];

/** As many ages as are offered, the last one open-ended; or none, once that many are chosen. */
export const everyAgeOrNone = (chosen: readonly number[], offered: number) =>
  chosen.length < offered ? [...Array(offered - 1).keys(), OLDEST] : [];

/** The order in which searches send ages: 10, 11 and 12 come before 2. */
export const inTextOrder = (ages: readonly number[]) => [...ages].sort();

export const toggledAge = (chosen: readonly number[], age: number) =>
  chosen.includes(age) ? chosen.filter((other) => other !== age) : inTextOrder([...chosen, age]);
