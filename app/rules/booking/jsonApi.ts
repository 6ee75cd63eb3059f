import { isRecord } from '../records';

type Fields = Record<string, unknown>;

const keyOf = (resource: Fields) => `${resource.type} ${resource.id}`;
const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

const withUnderscores = (name: string) =>
  name
    .replace(/([a-z\d])([A-Z])/g, '$1-$2')
    .replaceAll('-', '_')
    .toLowerCase();

/** Such documents join the words of a name by underscores, dashes or capitals. Types and ids are no names. */
function renamed(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(renamed);
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [withUnderscores(name), renamed(inner)]));
}

/** The primary resource of a JSON:API document as one record, with its included resources in place. */
export function readJsonApi(document: unknown): Fields {
  const { data, included } = fieldsOf(renamed(document));
  if (!isRecord(data)) throw new Error('The reply is no JSON:API document');
  const resources = new Map((Array.isArray(included) ? included : []).filter(isRecord).map((one) => [keyOf(one), one]));
  // Each resource is read once, so two that name each other don't go round for ever.
  const records = new Map<string, Fields>();

  function read(link: unknown): Fields | null {
    if (!isRecord(link)) return null;
    const key = keyOf(link);
    const known = records.get(key);
    if (known) return known;

    const resource = resources.get(key) ?? link;
    const record: Fields = { ...fieldsOf(resource.attributes), id: resource.id };
    records.set(key, record);
    for (const [name, relationship] of Object.entries(fieldsOf(resource.relationships))) {
      const related = fieldsOf(relationship).data;
      record[name] = Array.isArray(related) ? related.map(read) : read(related);
    }
    return record;
  }

  return read(data) ?? {};
}
