/*
 * Lists the ticket bookings, upcoming ones first and past ones below a band, and opens the tickets
 * of a tapped one in an overlay. The data and its reload come from useBookings; this screen adds
 * just the id of the open booking. When asksToLogIn says so, a login form takes the place of the
 * page.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { BackButton, Colors, Fonts, Header, List, LoginForm, Overlay, Page, StatusView, Text } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { ticketBookings } from '@/rules/booking/kept';

import { asksToLogIn, useBookings } from '../shared/useBookings';
import { BookingCard } from './BookingCard';
import { TicketDetailsModal } from './TicketDetailsModal';

export default observer(function BookingList() {
  const nav = useNav();
  const { upcoming, past, load, refreshing } = useBookings();
  // By id, and held here: open tickets follow every reload, even one that moves their card.
  const [openId, setOpenId] = useState<number>();
  // With no id, or once a reload has dropped the booking, nothing is found and the overlay closes
  // by itself.
  const opened = [...upcoming, ...past].find(({ id }) => id === openId);

  const coming = ticketBookings(upcoming);
  // Everything from index coming.length on is past. With two coming and three past, the band
  // stands above index 2; without past bookings no row reaches that index, so there is no band.
  const bookings = [...coming, ...ticketBookings(past)];
  // This early return has to stay below the hooks, whose order must be the same on each render.
  if (asksToLogIn(bookings)) return <LoginForm />;

  const header = (
    <Header
      title={t('bookings.header')}
      color={Colors.light}
      statusbar="light"
      left={<BackButton light onPress={() => nav.open('Home')} />}
      style={styles.header}
    />
  );
  // Pulling to refresh is offered only when there are rows; an empty list leaves the load to
  // StatusView.
  return (
    <Page header={header}>
      <List
        data={bookings}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <>
            {index === coming.length && <PastBand />}
            <BookingCard reservation={item} isPast={index >= coming.length} onOpen={setOpenId} />
          </>
        )}
        ListEmptyComponent={<StatusView load={load} message={t('bookings.noBookings')} />}
        refreshing={refreshing}
        onRefresh={bookings.length > 0 ? load.reload : undefined}
        contentContainerStyle={styles.list}
      />
      <Overlay visible={!!opened}>
        {opened && <TicketDetailsModal reservation={opened} onClose={() => setOpenId(undefined)} />}
      </Overlay>
    </Page>
  );
});

function PastBand() {
  return (
    <Text role="heading" style={styles.band}>
      {t('tickets.past_bookings')}
    </Text>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0, backgroundColor: Colors.positive },
  list: { paddingTop: 20 },
  band: {
    marginBottom: 20,
    paddingHorizontal: 20,
    paddingVertical: 12,
    fontSize: Fonts.m,
    fontWeight: 'bold',
    color: Colors.royal,
    backgroundColor: Colors.stable,
  },
});
