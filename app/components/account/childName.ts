import { t } from '@/i18n';
import type { Child } from '@/types/account';

/** A child without a name goes by its place in the list, which counts from 0. */
export const childName = ({ firstname, lastname }: Child, index: number) =>
  [firstname, lastname].filter(Boolean).join(' ') || `${t('profile.kids', { count: 1 })} #${index + 1}`;
