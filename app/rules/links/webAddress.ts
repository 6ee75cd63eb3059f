/** An address from outside, if it is an http or https one; only those may be loaded. People write "www." without either. */
export function webAddress(text: string | null | undefined): string | null {
  const address = (text?.trim() ?? '').replace(/^www\./i, 'https://$&');
  return /^https?:\/\/[^\s/\\?#]+([/?#]|$)/i.test(address) ? address : null;
}

/** What a tap on a link from outside may open: a page, or else the phone or the mail. */
export function linkAddress(text: string | null | undefined): string | null {
  const link = text?.trim() ?? '';
  return webAddress(link) ?? (/^(mailto|tel):./i.test(link) ? link : null);
}
