/*
 * Condenses a location's opening days into one row, whose button opens the Hours screen with the
 * complete list.
 */
import { CellHeaderSimple, Icons } from '@/components';
import { t } from '@/i18n';
import { weekOf } from '@/rules/activity/schedule';
import { listText } from '@/rules/text/list';
import { useNav } from '@/services/navigation';
import type { OpeningDay } from '@/types/activity';

import { TimesRow } from '../shared/TimesRow';

/** The days on which a location is open, and the way to its hours. */
export function Schedule({ hours }: { hours: OpeningDay[] }) {
  const nav = useNav();
  // When isDaily is set, a single phrase replaces the listed days.
  const { days, isDaily } = weekOf(hours, 'day');
  // One text serves as both the section's heading and the button's label.
  const title = t('vendor.opening_hours');
  return (
    <>
      <CellHeaderSimple title={title} icon={Icons.calendar_dark} />
      <TimesRow
        title={isDaily ? t('activity.open_everyday') : listText(days)}
        subtitle={t('activity.schedule_open')}
        button={{ title, onPress: () => nav.open('ActivityFlow', { screen: 'Hours', params: { hours } }) }}
        last
      />
    </>
  );
}
