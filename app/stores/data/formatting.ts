/*
 * Turns ages and prices into text for the screen; words come from the current language, while
 * ranges and figures are worked out by the rules modules.
 */
import { i18n, t, tFrom } from '@/i18n';
import { figureText } from '@/rules/money';
import { priceTable } from '@/rules/money/priceTable';
import { ageRanges } from '@/rules/text/ages';
import type { Amount } from '@/types/ticket';

import { dataState } from './state';

export const formatting = {
  formatPrices: priceTable,

  formatAges(ages?: readonly number[] | null): string {
    // Also keeps Math.max below from running on no ages, which would give -Infinity as the count.
    if (!ages?.length) return '';
    // Only the lengths are compared, not the ages themselves.
    if (ages.length === dataState.ages.length) return t('agePad.all');
    const isArabic = i18n.locale === 'ar';
    // In Arabic the last number decides the word.
    const unit = isArabic ? t('agePad.year', { count: Math.max(...ages) }) : t('ages.yrs');
    return `${ageRanges(ages, (age) => tFrom('ages', age), isArabic)} ${unit}`;
  },

  /** 120 reads "120" and 120.5 "120.50"; what is no number gives nothing. */
  formatPrice(value?: Amount | null): string | undefined {
    // The fallback acts on text, so a price of 0 survives as "0" and only an empty result becomes
    // undefined.
    return figureText(value, 'short') || undefined;
  },
};
