/** A list filter that keeps the first of equal values. */
export const removeDuplicates = <Value>(value: Value, position: number, list: readonly Value[]) =>
  list.indexOf(value) === position;
