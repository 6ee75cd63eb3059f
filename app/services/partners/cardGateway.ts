import { asJson, send } from '@/services/api/http';
import { settings } from '@/theme/settings';
import type { Failure } from '@/types/failure';
import type { CardDetails } from '@/types/payment';

const { url, productionKey, sandboxKey } = settings.cardGateway;
const publicKey = settings.env === 'production' ? productionKey : sandboxKey;

/** Trades a card for a token that pays once. The card goes to the gateway alone, never to our server. */
export async function tokenizeCard(card: CardDetails): Promise<string> {
  if (!url) throw { message: 'This build lacks EXPO_PUBLIC_CARD_GATEWAY_URL' } satisfies Failure;
  const { data } = await send<{ token?: string | null } | null>({
    url: `${url}/tokens`,
    method: 'post',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${publicKey}` },
    body: JSON.stringify({ type: 'card', ...card }),
    timeout: 30_000,
    read: asJson,
  });
  if (!data?.token) throw { message: 'The gateway gave no token' } satisfies Failure;
  return data.token;
}
