/*
 * Shows dated rows when the term has a start date, and otherwise the weekly days, where a missing
 * list counts as empty.
 */
import { serverWeekday, t } from '@/i18n';
import { datedRows, weeklyRows } from '@/rules/activity/schedule';
import type { ScreenProps } from '@/services/navigation';

import { Timetable } from './shared/Timetable';

export default function Schedule({ route }: ScreenProps<'Schedule'>) {
  const { term, available_days } = route.params;
  const rows = term.start_date ? datedRows(term, serverWeekday) : weeklyRows(available_days ?? []);
  return <Timetable title={t('form.schedule')} rows={rows} />;
}
