import { webAddress } from '@/rules/links/webAddress';

/** Where a payment page's link leads. */
export interface LinkCourse {
  /** Addresses to offer to the phone's other apps, one after the other. */
  apps: string[];
  /** What the page itself loads if no app takes them. */
  page: string | null;
}

const IN_PAGE = ['http', 'https', 'about', 'data', 'blob'];
const NOWHERE = ['', 'javascript', 'file', 'content', 'intent'];
/** These end a log-in with Facebook or Google, which a page could forge. */
const LOGIN_RETURN = /^(fb(\d|connect$)|com\.googleusercontent\.apps\.)/;

const schemeOf = (address: string) => /^[a-z][a-z\d+.-]*(?=:)/i.exec(address)?.[0].toLowerCase() ?? '';

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/** Android's links name an app's address, and a web page for phones without that app. The rest is not for a page to say. */
function readIntent(link: string) {
  const [, rest = '', details = ''] = /^intent:(.*)#Intent;(.*)$/is.exec(link) ?? [];
  const detail = (name: string) => decoded(new RegExp(`(?:^|;)${name}=([^;]*)`).exec(details)?.[1] ?? '');
  const scheme = detail('scheme');
  return { address: scheme ? `${scheme}:${rest}` : rest, fallback: webAddress(detail('S\\.browser_fallback_url')) };
}

/** Null for a link that leads nowhere, as one to this app itself does: a page may not steer it. */
export function linkCourse(link: string, ownSchemes: readonly string[]): LinkCourse | null {
  const closed = [...IN_PAGE, ...NOWHERE, ...ownSchemes.map((scheme) => scheme.toLowerCase())];
  const isForApps = (scheme: string) => !closed.includes(scheme) && !LOGIN_RETURN.test(scheme);

  const scheme = schemeOf(link);
  if (IN_PAGE.includes(scheme)) return { apps: [], page: link };
  if (scheme !== 'intent') return isForApps(scheme) ? { apps: [link], page: null } : null;

  const { address, fallback } = readIntent(link);
  const page = webAddress(address);
  if (page) return { apps: [], page };
  const apps = isForApps(schemeOf(address)) ? [address] : [];
  // The store's page would take the payment's place: it opens in the store.
  if (fallback?.startsWith('https://play.google.com/')) return { apps: [...apps, fallback], page: null };
  return { apps, page: fallback };
}
