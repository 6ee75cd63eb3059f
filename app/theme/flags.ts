// All flags together weigh 180 KB: load this module with `import()`, and keep it out of the theme's index.
import * as flags from 'country-flag-icons/string/3x2';

const byCode: Partial<Record<string, unknown>> = flags;

const neutral =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 24"><path fill="#DBF2F1" d="M0 0h36v24H0z"/>' +
  '<g fill="none" stroke="#1D9590" stroke-width="1.2"><circle cx="18" cy="12" r="7"/>' +
  '<ellipse cx="18" cy="12" rx="3" ry="7"/><path d="M11 12h14"/></g></svg>';

/** The 3:2 flag of a two-letter country code, in either case; a globe where there is no flag. */
export function flagSvg(countryCode: string): string {
  const flag = byCode[countryCode.toUpperCase()];
  return typeof flag === 'string' ? flag : neutral;
}
