/** An address from outside, if it is an http or https one; only those may be opened or loaded. */
export function webAddress(text: string | null | undefined): string | null {
  const address = text?.trim() ?? '';
  return /^https?:\/\/[^\s/\\?#]+([/?#]|$)/i.test(address) ? address : null;
}
