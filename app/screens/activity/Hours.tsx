/*
 * Lists the opening hours given in the route's parameters as a weekly timetable, without loading
 * anything.
 */
import { t } from '@/i18n';
import { weeklyRows } from '@/rules/activity/schedule';
import type { ScreenProps } from '@/services/navigation';

import { Timetable } from './shared/Timetable';

export default function Hours({ route }: ScreenProps<'Hours'>) {
  return <Timetable title={t('vendor.opening_hours')} rows={weeklyRows(route.params.hours, 'en')} />;
}
