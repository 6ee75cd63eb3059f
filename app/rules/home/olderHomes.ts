// For the homes and rows that no route shows.
import dayjs, { type Dayjs } from 'dayjs';

import type { Account } from '@/types/account';
import type { AdBanner } from '@/types/home';

import { isCityIn } from '../cityGroups';
import type { Variant } from '../experiments';
import { sizedPicture } from '../pictures';

export const DEALS_CATEGORY = 19;

const DEALS_LABELS: Record<string, string> = {
  home_buy_now: 'BUY NOW',
  home_best_buys: 'BEST BUYS',
  home_best_deals: 'BEST DEALS',
};

export const dealsLabelOf = (version?: Variant) => DEALS_LABELS[version?.variant ?? ''] ?? '';

/** Nothing while a day is unknown. */
export const shortcutDays = (...days: Dayjs[]) =>
  days.every((day) => day.isValid()) ? days.map((day) => day.format('MMM D')).join(' - ') : '';

/** Every third start, but for every tenth; in Dubai only for one half of the experiment. */
export function isSignUpForced(
  { id, startups, tenant }: Pick<Account, 'id' | 'startups' | 'tenant'>,
  version?: Variant,
) {
  if (id || !version || startups % 10 === 0 || startups % 3 !== 0) return false;
  return version.variant === '3rd' || (!!tenant.id && !isCityIn('noForcedSignUp', tenant.id));
}

export const isAppReviewDue = (openings: number) => openings > 0 && openings % 20 === 0;

/** Cloudinary's address is the usual one; any other host is given `transform`. */
function sized(address: string | null | undefined, windowWidth: number, transform: string) {
  if (!address) return undefined;
  if (address.includes('cloudinary')) return sizedPicture(address, 'Activity', windowWidth, windowWidth);
  return `${address.split('?')[0]}?tr=${transform},q-90`;
}

export const variantCardPicture = (address: string | null | undefined, windowWidth: number) =>
  sized(address, windowWidth, `w-${0.65 * windowWidth},fo-auto`);

export const variantAdvertPicture = ({ new_screen_image, image }: AdBanner, windowWidth: number) =>
  sized(new_screen_image ?? image, windowWidth, 'h-342.6');

/** Whole days until the booking's midnight: tomorrow's has none left. */
export const daysLeft = (date: string | null | undefined, now = dayjs()) => (date && dayjs(date).diff(now, 'day')) || 0;

export const validUntil = (date: string | null | undefined, now = dayjs()) => date ?? now.format('DD/MM/YYYY');
