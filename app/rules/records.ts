export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const kind = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);

/**
 * What of an outside record can be laid over `defaults` without breaking its readers: a list stays a list, a record a
 * record, a text a text. Keys whose default is null, and unknown keys, take whatever comes.
 */
export function fitting<Shape extends object>(defaults: Shape, incoming: object): Partial<Shape> {
  const expected = defaults as Record<string, unknown>;
  return Object.fromEntries(
    Object.entries(incoming).flatMap(([key, value]) => {
      const usual = expected[key];
      if (value === undefined) return [];
      if (usual == null || kind(usual) === kind(value)) return [[key, value]];
      if (typeof usual === 'number' && typeof value === 'string' && Number.isFinite(+value)) return [[key, +value]];
      return [[key, usual]];
    }),
  ) as Partial<Shape>;
}

/** The record in a stored text, or nothing when the text is missing or damaged. */
export function parseRecord(text: string | null | undefined): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(text ?? '');
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

/** A list that the server may have left out, or sent as something else. */
export const listOf = <Entry>(list: Entry[] | null | undefined): Entry[] => (Array.isArray(list) ? list : []);
