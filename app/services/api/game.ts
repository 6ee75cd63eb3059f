/*
 * Reads the game and wheel data and redeems wheel codes. The game calls take the account, get the
 * token with tokenOf and go to the apiV2 address through callExternalApiNew. The wheel calls are
 * handed the token itself and use short addresses through callApi, where they are cancelable and
 * take a retry.
 */
import { path, withQuery } from '@/rules/address';
import { Constants } from '@/theme/constants';
import type { AccountEssentials } from '@/types/account';
import type { GameProfile, GamePromoCode, RankingReply, TutorialStep, WheelPrize, WheelReply } from '@/types/game';

import { callApi, callExternalApiNew, type Retry, tokenOf, userToken } from './client';

/**
 * The first call fixes the address and the reply's type, and the function it returns is what gets
 * exported. The type must be named there, since nothing in the arguments tells it.
 */
const ofEvent =
  <Data>(address: string) =>
  (essentials: AccountEssentials, game_event_id: number | null | undefined, tenant_id: number | null) => {
    const token = tokenOf(essentials);
    // The token goes out twice, in the query here and as the last argument below.
    const url = withQuery(`${Constants.apiV2.url}${address}`, { ...userToken(token), tenant_id, game_event_id });
    return callExternalApiNew<Data>(url, 'get', {}, token);
  };

export const getGameProfile = ofEvent<GameProfile>('game_profiles/get_game_profile');
export const getGameRanking = ofEvent<RankingReply>('gamer_ranks/ranks_with_rewards');
export const getGamePromoCodes = ofEvent<GamePromoCode>('user_events_promo_codes/promo_code');

export function getGameTutorialTranslations(essentials: AccountEssentials, tenant_id: number | null) {
  const address = withQuery(`${Constants.apiV2.url}game_tutorials/steps`, { tenant_id });
  return callExternalApiNew<{ steps?: TutorialStep[] | null }>(address, 'get', {}, tokenOf(essentials));
}

export function getWheelData(token: string | null, retry: Retry = false) {
  const address = withQuery('/wheel_prices', userToken(token));
  return callApi<WheelReply>(null, address, 'get', { parseResult: true, cancelable: true, retry });
}

/** Spends the code; the reply is the prize won. */
export function getWheelCodes(token: string | null, codeId: number, retry: Retry = false) {
  const address = withQuery(path`/wheel_price_codes/${codeId}`, userToken(token));
  return callApi<WheelPrize>({}, address, 'patch', { parseResult: true, cancelable: true, retry });
}
