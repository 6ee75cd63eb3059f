/** Every text of a table under its dotted key; each plural form and each element of a list counts as one. */
export function entriesOf(node: object, prefix = ''): [key: string, text: string][] {
  return Object.entries(node).flatMap(([name, entry]: [string, string | object]) =>
    typeof entry === 'string' ? [[prefix + name, entry]] : entriesOf(entry, `${prefix}${name}.`),
  );
}
