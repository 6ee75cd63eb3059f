export type QueryValue = string | number | boolean | null | undefined;

/**
 * Null goes out as "null", which the server expects; undefined is left out. Keys are encoded too: iOS takes no bare bracket,
 * and would then encode the whole address once more.
 */
export function query(values: Record<string, QueryValue>): string {
  return Object.entries(values)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => [key, String(value)].map(encodeURIComponent).join('='))
    .join('&');
}

export function withQuery(address: string, values: Record<string, QueryValue>): string {
  const added = query(values);
  return added ? `${address}${address.includes('?') ? '&' : '?'}${added}` : address;
}

/** A template tag that keeps each value inside one path segment: path`/users/${id}`. */
export function path(texts: TemplateStringsArray, ...ids: (string | number | null)[]): string {
  return ids.reduce<string>((result, id, index) => result + segment(String(id)) + texts[index + 1], texts[0] ?? '');
}

// "." and ".." climb the path even when they are encoded once.
const segment = (id: string) => (/^\.{1,2}$/.test(id) ? '%252E'.repeat(id.length) : encodeURIComponent(id));
