import { isRecord } from '../records';

type Fields = Record<string, unknown>;

const keyOf = (resource: Fields) => `${resource.type} ${resource.id}`;
const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

/** The primary resource of a JSON:API document as one record, with its included resources in place. */
export function readJsonApi(document: unknown): Fields {
  const { data, included } = fieldsOf(document);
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
