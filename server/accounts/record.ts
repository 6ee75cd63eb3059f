/*
 * Puts together the account record that the app receives from the stored user, the catalogue and
 * the points. The user holds only ids of favourites, categories and areas; these are looked up
 * here and put into words in one language.
 */
import type { Context } from 'hono';

import type { ServerUser } from '../../app/types/account';
import { summariesOf } from '../catalogue/summary';
import { anonymousViewOf } from '../catalogue/view';
import { areas } from '../data/catalogue/areas';
import { categories } from '../data/catalogue/categories';
import { tenantOf } from '../data/cities';
import type { User } from '../data/users';
import type { Translated } from '../support/http';
import type { World } from '../world';
import { standingOf } from './points';

/** In the order of the ids; what no longer exists is left out. */
const withIds = <Item extends { id: number }>(items: readonly Item[], ids: number[]) =>
  ids.flatMap((id) => items.filter((item) => item.id === id));

/** A user as the app is told of them. */
export function userRecord(c: Context, world: World, user: User): ServerUser {
  const { id, locale, picture } = user;
  // The language stored with the user replaces the one in the anonymous view, so the summaries
  // match the names and levels below.
  const view = { ...anonymousViewOf(c, world), locale, user };
  const named = (item: { id: number; name: Translated }) => ({ id: item.id, name: item.name[locale] });
  // Without a picture, `&&` hands on the empty value itself, so neither address is made up from a
  // missing file.
  const avatar_url = picture && `/avatars/${picture.file}`;
  // `categories` leaves out ids that no longer exist, while `category_ids` gives the stored list
  // as it is, so the two can differ in length. Likes are stored with the reviews, so the user's
  // are found by searching those.
  return {
    id,
    authentication_token: user.authentication_token,
    email: user.email,
    name: user.name,
    phone: user.phone,
    nationality: user.nationality,
    is_guest: user.is_guest,
    ages: user.ages,
    children: user.children,
    avatar_url,
    full_avatar_url: avatar_url && view.origin + avatar_url,
    tenant: tenantOf(user.cityId, locale),
    wallet: { id, balance: user.walletBalance },
    favorite_activities: summariesOf(withIds(world.catalogue.activities, user.favoriteIds), view),
    categories: withIds(categories, user.categoryIds).map(named),
    category_ids: user.categoryIds,
    areas: withIds(areas, user.areaIds).map(named),
    liked_review_ids: world.catalogue.reviews.filter(({ likedBy }) => likedBy.includes(id)).map((review) => review.id),
    referral_code: user.referralCode,
    ...standingOf(user, locale),
  };
}
