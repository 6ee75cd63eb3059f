import type { Verdict } from './routing';

function parsed(address: string): URL | null {
  try {
    return new URL(address);
  } catch {
    return null;
  }
}

/**
 * What an address that a payment page has reached says. Only our own server's return address says anything; behind its
 * status a provider may have put a text of its own. On "unknown" the payment is over, and the server must be asked.
 */
export function readReturnAddress(
  address: string,
  serverRoots: string[],
): Extract<Verdict, 'paid' | 'unpaid' | 'unknown'> | null {
  const url = parsed(address);
  if (!url || !serverRoots.some((root) => parsed(root)?.origin === url.origin)) return null;
  if (!/\/payments\/new(\/|$)/.test(url.pathname)) return null;
  const status = url.searchParams.get('status') ?? '';
  if (status.startsWith('authorized')) return 'paid';
  return status.startsWith('declined') ? 'unpaid' : 'unknown';
}
