function parsed(address: string): URL | null {
  try {
    return new URL(address);
  } catch {
    return null;
  }
}

/** What an address that a payment page has reached says. Only our own server's return address says anything. */
export function readReturnAddress(address: string, serverRoots: string[]): 'paid' | 'failed' | null {
  const url = parsed(address);
  if (!url || !serverRoots.some((root) => parsed(root)?.origin === url.origin)) return null;
  if (!/\/payments\/new(\/|$)/.test(url.pathname)) return null;
  return url.searchParams.get('status') === 'authorized' ? 'paid' : 'failed';
}
