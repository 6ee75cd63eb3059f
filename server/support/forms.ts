import type { MiddlewareHandler } from 'hono';

/** Other words for the same reply, as another server may choose them. */
const forms = {
  /** Ids and counts are texts. */
  text: (key: string, value: unknown) => {
    const asText = (entry: unknown) => (Number.isInteger(entry) ? String(entry) : entry);
    if (!/(^|_)(ids?|tenant|(user)?ages|persons|count|quantity)$/.test(key)) return value;
    return Array.isArray(value) ? value.map(asText) : asText(value);
  },
  /** What is null, false or an empty list is left out. */
  bare: (key: string, value: unknown) => {
    const isNothing = value === null || value === false || (Array.isArray(value) && value.length === 0);
    return isNothing && key !== '' ? undefined : value;
  },
};

export type Form = keyof typeof forms;

export const formNamed = (name?: string): Form | undefined =>
  Object.keys(forms).find((form): form is Form => form === name);

/** Rewrites the replies of the app's own server. Its partners' forms are known. */
export const inForm =
  (form: Form): MiddlewareHandler =>
  async (c, next) => {
    await next();
    if (!c.req.path.startsWith('/api/') || !c.res.headers.get('content-type')?.includes('json')) return;
    c.res = Response.json(JSON.parse(await c.res.text(), forms[form]), { status: c.res.status });
  };
