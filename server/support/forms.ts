import type { MiddlewareHandler } from 'hono';

const ID_OR_COUNT = /(^|_)(ids?|tenant|(user)?ages|persons|likes|reviews|page|number|rank|coins|quantity|progress)$/;
const asText = (value: unknown) => (Number.isInteger(value) ? String(value) : value);
const isNothing = (value: unknown) => value === null || value === false || (Array.isArray(value) && value.length === 0);

/** How another server may word the same reply. */
const forms: Record<string, (name: string, value: unknown) => unknown> = {
  /** Ids and counts are texts. */
  text(name, value) {
    if (!ID_OR_COUNT.test(name)) return value;
    return Array.isArray(value) ? value.map(asText) : asText(value);
  },
  /** What is null, false or an empty list is left out. */
  bare: (name, value) => (name !== '' && isNothing(value) ? undefined : value),
};

/** Rewords the replies of the app's own server; those of its partners have a known form. */
export function inForm(name: string): MiddlewareHandler {
  const reworded = forms[name];
  if (!reworded) throw new Error(`There is no form "${name}", only ${Object.keys(forms).join(' and ')}`);
  return async (c, next) => {
    await next();
    if (!c.req.path.startsWith('/api/') || !c.res.headers.get('content-type')?.includes('json')) return;
    c.res = Response.json(JSON.parse(await c.res.text(), reworded), { status: c.res.status });
  };
}
