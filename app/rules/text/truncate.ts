/**
 * Cuts text after a number of UTF-16 units; a cut inside a surrogate pair drops its first half
 * too.
 */
const ENDS_INSIDE_A_CHARACTER = /[\uD800-\uDBFF]$/;

export function truncateString(text: string | null | undefined, maximum = 50): string | null {
  if (!text) return null;
  return text.length <= maximum ? text : `${text.slice(0, maximum).replace(ENDS_INSIDE_A_CHARACTER, '')}...`;
}
