import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { z } from 'zod';

/** Throw it to answer with an error that the app is meant to show. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    error: string,
    readonly details: object = {},
  ) {
    super(error);
  }
}

/** A request that a sound app never sends: it is refused, and it fails the test that caused it. */
export class Malformed extends Refusal {
  constructor(error: string) {
    super(400, error);
  }
}

export function checked<Schema extends z.ZodType>(value: unknown, schema: Schema): z.output<Schema> {
  const result = schema.safeParse(value);
  if (!result.success) throw new Malformed(`Malformed request: ${z.prettifyError(result.error)}`);
  return result.data;
}

export async function bodyOf<Schema extends z.ZodType>(c: Context, schema: Schema): Promise<z.output<Schema>> {
  return checked(await c.req.json().catch(() => undefined), schema);
}

export function found<Thing>(thing: Thing | undefined, name: string): Thing {
  if (thing === undefined) throw new Refusal(404, `${name} not found`);
  return thing;
}

export type Locale = 'en' | 'ar';
export type Translated = Record<Locale, string>;

export const localeOf = (c: Context): Locale => (c.req.query('locale') === 'ar' ? 'ar' : 'en');

/** For addresses in replies: pictures, payment pages, documents. */
export const originOf = (c: Context) => new URL(c.req.url).origin;
