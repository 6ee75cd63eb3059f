import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import { BackButton, Colors, Fonts, Header, LoginForm, Overlay, StatusView, Text } from '@/components';
import { useFloatingBarClearance } from '@/components/kit/floatingBar';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { Refresh } from '@/platform/refresh';
import { ticketBookings } from '@/rules/booking/kept';
import { UserStore } from '@/stores';

import { useBookings } from '../shared/useBookings';
import { BookingCard } from './BookingCard';
import { TicketDetailsModal } from './TicketDetailsModal';

export default observer(function BookingList() {
  const nav = useNav();
  const paddingBottom = useFloatingBarClearance();
  const { upcoming, past, loading, failed, refreshing, getBookings } = useBookings();
  // By id, and held here: open tickets follow every reload, even one that moves their card.
  const [openId, setOpenId] = useState<number>();
  const opened = [...upcoming, ...past].find(({ id }) => id === openId);
  // A link may open a screen while tickets are shown, and would lie hidden beneath them.
  const focused = useIsFocused();

  if (!UserStore.isLoggedIn && !UserStore.account.is_guest) return <LoginForm />;

  const sections = [
    { key: 'upcoming', isPast: false, data: ticketBookings(upcoming) },
    { key: 'past', isPast: true, data: ticketBookings(past) },
  ].filter(({ data }) => data.length > 0);

  return (
    <View style={styles.page}>
      <Header
        title={t('bookings.header')}
        color={Colors.light}
        statusbar="light"
        left={<BackButton light onPress={() => nav.open('Home')} />}
        style={styles.header}
      />
      {sections.length === 0 ? (
        <View style={[styles.page, { paddingBottom }]}>
          <StatusView loading={loading} failed={failed} onRetry={getBookings} message={t('bookings.noBookings')} />
        </View>
      ) : (
        <SectionList
          sections={sections}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, section }) => (
            <BookingCard reservation={item} isPast={section.isPast} onOpen={setOpenId} />
          )}
          renderSectionHeader={({ section }) => (section.isPast ? <PastBand /> : null)}
          stickySectionHeadersEnabled={false}
          refreshControl={<Refresh refreshing={refreshing} onRefresh={getBookings} label={t('a11y.refresh')} />}
          contentContainerStyle={[styles.list, { paddingBottom }]}
        />
      )}
      <Overlay visible={focused && !!opened}>
        {opened && <TicketDetailsModal reservation={opened} onClose={() => setOpenId(undefined)} />}
      </Overlay>
    </View>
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
  page: { flex: 1, backgroundColor: Colors.light },
  header: { borderBottomWidth: 0, backgroundColor: Colors.positive },
  list: { paddingTop: 34 },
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
