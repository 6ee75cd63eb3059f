/*
 * Draws the inside of one ticket: its code, a dashed tear line with the ticket's place in the row,
 * the details in two columns and the terms. It holds no state; the code and detail cells are
 * shared parts, and ticketDetails picks what to list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { Colors, Constants, Fonts, Text } from '@/components';
import { t } from '@/i18n';
import { ticketDetails } from '@/rules/booking/kept';
import type { Reservation, Ticket } from '@/types/reservation';

import { TicketCode, TicketDetail } from '../shared/ticketParts';

/**
 * `number` counts from 1, as it is printed: the second of three tickets gets 2 and 3.
 */
type Props = { reservation: Reservation; ticket: Ticket; number: number; count: number };

export function TicketPage({ reservation, ticket, number, count }: Props) {
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.page}>
      <TicketCode ticket={ticket} size={Constants.width * 0.47} />
      <View style={styles.tear}>
        <View style={styles.dashes}>
          <Svg height={2} width="100%">
            <Line x1={0} y1={1} x2="100%" y2={1} stroke={Colors.stabledark} strokeWidth={1.5} strokeDasharray="6 5" />
          </Svg>
        </View>
        <Text style={styles.counter}>{`${t('reservation.ticket')} ${number} ${t('shared.of')} ${count}`}</Text>
      </View>
      <View style={styles.details}>
        {ticketDetails(reservation, ticket).map(({ title, value }, index) => (
          <TicketDetail key={index} title={t(`modals.titles.${title}`)} description={value} style={styles.detail} />
        ))}
      </View>
      <Text numberOfLines={2} style={styles.terms}>
        {t('bookings.tc')}
      </Text>
    </ScrollView>
  );
}

/**
 * The dashes lie absolutely across the row, and the counter, drawn later with its own background,
 * covers their middle. Details are half the width each, so the space between columns has to come
 * from their padding: a column gap would push two halves past 100% and wrap them into a single
 * column.
 */
const styles = StyleSheet.create({
  page: { gap: 12, paddingTop: 16, paddingBottom: 4 },
  tear: { alignItems: 'center', justifyContent: 'center' },
  dashes: { position: 'absolute', start: 0, end: 0 },
  counter: {
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.stabledark,
    overflow: 'hidden',
    fontSize: Fonts.s,
    fontWeight: 'bold',
    color: Colors.dark,
    backgroundColor: Colors.light,
  },
  details: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 12 },
  detail: { width: '50%', gap: 2, paddingHorizontal: 8 },
  terms: { marginHorizontal: 20, fontSize: Fonts.xs, color: Colors.assertive, textAlign: 'center' },
});
