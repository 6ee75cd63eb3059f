import type { Context } from 'hono';

import type { ServerUser } from '../../app/types/account';
import { tenantOf } from '../data/cities';
import type { User } from '../data/users';
import { originOf } from '../support/http';
import type { World } from '../world';
import { standingOf } from './points';

/** A user as the app is told of them. */
export async function userRecord(c: Context, world: World, user: User): Promise<ServerUser> {
  const { id, authentication_token, email, name, phone, nationality, is_guest, ages, children, picture } = user;
  const avatar_url = picture && `/avatars/${picture.file}`;
  return {
    ...{ id, authentication_token, email, name, phone, nationality, is_guest, ages, children, avatar_url },
    ...standingOf(user, user.locale),
    full_avatar_url: avatar_url && originOf(c) + avatar_url,
    tenant: tenantOf(user.cityId, user.locale),
    wallet: { id, balance: user.walletBalance },
    category_ids: user.categoryIds,
    liked_review_ids: user.likedReviewIds,
    referral_code: user.referralCode,
  };
}
