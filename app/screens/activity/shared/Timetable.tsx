/*
 * Shows a schedule as a titled page with one row for each entry, the day at the start and the
 * hours at the end. The hours pass through `inOrder` on the way, which changes them only in a
 * right-to-left layout.
 */
import { StyleSheet } from 'react-native';

import { CellHeader, CellRow, Colors, Fonts, List, Page, StatusView, Text } from '@/components';
import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import type { ScheduleRow } from '@/rules/activity/schedule';
import { hasArabic } from '@/rules/text/list';

// Without the mark, the Arabic layout moves the first figure of "09:00 AM - 06:30 PM" to its end.
const inOrder = (hours: string) => (direction.isRTL && !hasArabic(hours) ? `\u200e${hours}` : hours);

/** A page of days, each with its hours. */
export function Timetable({ title, rows }: { title: string; rows: ScheduleRow[] }) {
  // With 7 rows, index 6 is marked as the last. With none, the list shows its empty message
  // instead of rows.
  return (
    <Page title={title}>
      <List
        data={rows}
        initialNumToRender={20}
        ListHeaderComponent={<CellHeader title={t('form.when')} />}
        ListEmptyComponent={<StatusView message={t('activity.no_times')} />}
        renderItem={({ item, index }) => (
          <CellRow last={index === rows.length - 1}>
            <Text style={styles.day}>{item.title}</Text>
            <Text style={styles.hours}>{inOrder(item.hours)}</Text>
          </CellRow>
        )}
      />
    </Page>
  );
}

/**
 * `flex: 1` on the day pushes the hours to the row's end.
 */
const styles = StyleSheet.create({
  day: { flex: 1, paddingVertical: 14, paddingEnd: 10, fontSize: 14, color: Colors.dark },
  hours: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.dark },
});
