import { ar } from './ar';
import { en } from './en';
import type { TextParams } from './keys';
import { arabicPlural, englishPlural, type PluralRule } from './plural';

export const PLACEHOLDER = /\{\{([A-Za-z]+)\}\}|%\{([A-Za-z]+)\}/g;

// Own names only: parts of a key may come from the server.
function child(node: unknown, name: string): unknown {
  return typeof node === 'object' && node !== null && Object.hasOwn(node, name) ? Reflect.get(node, name) : undefined;
}

function textIn(table: object, plural: PluralRule, key: string, count: TextParams[string]): string | undefined {
  const entry = key.split('.').reduce<unknown>(child, table);
  const text = typeof entry === 'string' ? entry : child(entry, plural(Number(count)));
  return typeof text === 'string' ? text : undefined;
}

/** The finished text of a key; English serves what the locale's table lacks. */
export function lookUp(locale: string, key: string, params: TextParams = {}): string | undefined {
  const text =
    (locale === 'ar' ? textIn(ar, arabicPlural, key, params.count) : undefined) ??
    textIn(en, englishPlural, key, params.count);
  return text?.replace(PLACEHOLDER, (_, braced?: string, percent?: string) =>
    String(params[braced ?? percent ?? ''] ?? ''),
  );
}
