const QUERY = /((?:https?:\/\/|^\/|\s\/)[^\s?#]*)[?#]\S*/gi;
const QUERY_FIELDS = ['http.query', 'http.fragment', 'query_string'];
const DEPTH_LIMIT = 12;

function clean(value: unknown, depth: number): unknown {
  if (typeof value === 'string') return value.replace(QUERY, '$1');
  if (typeof value !== 'object' || value === null) return value;
  if (depth > DEPTH_LIMIT) return undefined;
  if (Array.isArray(value)) return value.map((item) => clean(item, depth + 1));
  // The kit's own objects travel with a report but are not sent.
  if (Object.getPrototypeOf(value) !== Object.prototype) return value;
  const fields = Object.entries(value).filter(([name]) => !QUERY_FIELDS.includes(name));
  return Object.fromEntries(fields.map(([name, field]) => [name, clean(field, depth + 1)]));
}

/** A copy of a report whose addresses have no queries: the account's token travels in them. */
export const withoutQueries = <Report>(report: Report) => clean(report, 0) as Report;
