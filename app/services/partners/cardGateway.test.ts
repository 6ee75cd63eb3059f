/*
 * Checks that a missing gateway address rejects before any request.
 */
import { send } from '@/services/api/http';

jest.mock('@/services/api/http');

test('a build that names a real server but no card gateway sends a card nowhere', async () => {
  process.env.EXPO_PUBLIC_API_URL = 'https://app.example.test';
  // The module reads its settings while loading, so the variable must be set first.
  const { tokenizeCard } = jest.requireActual<typeof import('./cardGateway')>('./cardGateway');

  await expect(
    tokenizeCard({ number: '4242424242424242', expiry_month: 12, expiry_year: 2030, cvv: '123' }),
  ).rejects.toEqual({ message: expect.stringContaining('EXPO_PUBLIC_CARD_GATEWAY_URL') });
  expect(send).not.toHaveBeenCalled();
});
