import { t } from '@/i18n';
import type { Choice } from '@/types/search';

/** "Sports and 2 more"; `everything` when nothing is chosen, or all that is offered. */
export function choiceText([first, ...others]: readonly Choice[], offered: number, everything: string): string {
  if (!first || others.length + 1 === offered) return everything;
  return (first.name ?? '') + (others.length > 0 ? t('shared.and_x_more', { count: others.length }) : '');
}
