/*
 * Lists one kind of kept booking, purchases or tables, with upcoming rows above past ones. TABS
 * supplies the filter and texts for the kind, so both tabs share the same list code. The bookings
 * come from the parent, and a tap either goes back to it through onOpen or is answered here with a
 * message.
 */
import { StyleSheet } from 'react-native';

import { CellHeader, Icon, Images, Intro, List, ReservationCard, StatusView, Touchable } from '@/components';
import { t } from '@/i18n';
import { answerToTap, isTable, ticketBookings } from '@/rules/booking/kept';
import { tell } from '@/services/tell';
import type { Reservation } from '@/types/reservation';

import type { KeptBookings } from '../shared/useBookings';

/**
 * `none` is also the stem of a second key: 'bookings.nopurchases' needs 'bookings.nopurchasestext'
 * beside it for the subtitle.
 */
const TABS = {
  purchase: { own: ticketBookings, past: 'tickets.past_bookings', none: 'bookings.nopurchases' },
  booking: {
    own: (all: readonly Reservation[]) => all.filter(isTable),
    past: 'bookings.past_bookings',
    none: 'bookings.nobookings',
  },
} as const;

type Props = { type: keyof typeof TABS; bookings: KeptBookings; onOpen: (reservation: Reservation) => void };

export function BookingTabView({ type, bookings, onOpen }: Props) {
  const { load, refreshing, firstVisit } = bookings;
  const tab = TABS[type];
  const upcoming = tab.own(bookings.upcoming);
  const rows = [...upcoming, ...tab.own(bookings.past)];

  function open(reservation: Reservation) {
    const answer = answerToTap(reservation);
    // Any other answer names its own pair of texts, so a new one needs both `bookings.<answer>`
    // and its `_message`.
    if (answer === 'tickets' || answer === 'actions') onOpen(reservation);
    else tell(t(`bookings.${answer}`), t(`bookings.${answer}_message`));
  }

  // Past cards take no taps. The first of them carries the heading, so a tab without past bookings
  // has none.
  const row = (reservation: Reservation, index: number) =>
    index < upcoming.length ? (
      <Touchable onPress={() => open(reservation)}>
        <ReservationCard data={reservation} />
      </Touchable>
    ) : (
      <>
        {index === upcoming.length && <CellHeader title={t(tab.past)} />}
        <ReservationCard data={reservation} past />
      </>
    );

  // On the first visit StatusView shows the load and the list's spinner stays off. Later an empty
  // tab gets its own message.
  return (
    <List
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => row(item, index)}
      refreshing={refreshing && !firstVisit}
      onRefresh={load.reload}
      ListEmptyComponent={
        <StatusView load={firstVisit ? load : undefined}>
          <Icon icon={Images.tavo} style={styles.wordmark} />
          <Intro title={t(tab.none)} subtitle={t(`${tab.none}text`)} />
        </StatusView>
      }
    />
  );
}

const styles = StyleSheet.create({
  wordmark: { width: Images.tavo.w / 2, height: Images.tavo.h / 2, marginBottom: 16 },
});
