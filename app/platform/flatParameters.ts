/** Event kits take texts and numbers only, and drop the whole event for anything else. */
export function flatParameters(parameters: Record<string, unknown>): Record<string, string | number> {
  const flat: Record<string, string | number> = {};
  for (const [name, value] of Object.entries(parameters)) {
    if (value === null || value === undefined) continue;
    flat[name] = typeof value === 'string' || typeof value === 'number' ? value : JSON.stringify(value);
  }
  return flat;
}
