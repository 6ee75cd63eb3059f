/*
 * Draws reservations as paper tickets in a strip under a fixed title. Each ticket lays its
 * contents over a stretched picture: image and days left on one side, name, persons and last day
 * next to it, and the id turned sideways on the stub. Both date texts are worked out from the same
 * `reservation_date`.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, Images, RemoteImage, Text } from '@/components';
import { daysLeft, validUntil } from '@/rules/home/olderHomes';
import type { Reservation } from '@/types/reservation';

import { CardStrip } from '../shared/CardStrip';
import { Fact } from '../shared/Fact';
import { Section } from '../shared/Section';

/**
 * Only these fields are needed, so a caller can pass less than a full reservation; the image may
 * be missing or null.
 */
type Upcoming = Pick<Reservation, 'id' | 'name' | 'persons' | 'reservation_date'> & { image?: string | null };

function Ticket({ id, image, name, persons, reservation_date: date }: Upcoming) {
  // The paper comes first so that the rest is painted over it. The picture's outer view keeps its
  // size without an image, which holds the clock in place. Missing persons become an empty text,
  // for which `Fact` draws nothing, while 0 shows as "0"; the view around it stays and keeps the
  // date at the bottom.
  return (
    <View style={styles.ticket}>
      <Image aria-hidden source={Images.UpcomingTicket.src} resizeMode="stretch" style={styles.paper} />
      <View style={styles.main}>
        <View style={styles.column}>
          <View style={styles.picture}>{!!image && <RemoteImage uri={image} style={styles.picture} />}</View>
          <Fact glyph="clock" text={`${daysLeft(date)} Days Left !`} color={Colors.assertive} />
        </View>
        <View style={[styles.column, styles.details]}>
          <Text numberOfLines={3} style={styles.name}>
            {name}
          </Text>
          <View style={styles.details}>
            <Fact glyph="user" text={String(persons ?? '')} />
          </View>
          <Fact glyph="calendar" text={`Valid Until ${validUntil(date)}`} />
        </View>
      </View>
      <View style={styles.stub}>
        <Text numberOfLines={1} style={styles.number}>
          {id}
        </Text>
      </View>
    </View>
  );
}

/**
 * The booking's fields are spread into the ticket as props, so their names must match those of
 * `Upcoming`.
 */
export function UpcomingReservations({ reservation }: { reservation: readonly Upcoming[] }) {
  return (
    <Section title="Upcoming Reservations:">
      <CardStrip data={reservation} draw={(booking) => <Ticket {...booking} />} />
    </Section>
  );
}

/**
 * On a screen 400 wide the ticket is 368 wide, split 8 to 1.5 into about 310 and 58. The id needs
 * 130, more than the stub has, and a rotation doesn't change the layout; its absolute position
 * keeps it from being squeezed. Turned, the 130 runs along the height of 158. The padding leaves
 * 126 of that height, enough for the picture of 100 with the clock below.
 */
const styles = StyleSheet.create({
  // The stub is part of the picture, which doesn't turn round.
  ticket: { direction: 'ltr', flexDirection: 'row', width: 0.92 * Constants.width, height: 158, margin: 5 },
  paper: { position: 'absolute', width: '100%', height: '100%' },
  main: { flex: 8, flexDirection: 'row', gap: 10, padding: 16 },
  column: { justifyContent: 'space-between', gap: 6 },
  details: { flex: 1 },
  picture: { width: 0.25 * Constants.width, height: 0.25 * Constants.width, borderRadius: 8 },
  name: { fontSize: Fonts.xs, fontWeight: '500', color: Colors.dark },
  stub: { flex: 1.5, alignItems: 'center', justifyContent: 'center' },
  number: {
    position: 'absolute',
    width: 130,
    maxWidth: 130,
    fontSize: Fonts.m,
    color: Colors.dark,
    textAlign: 'center',
    transform: [{ rotate: '90deg' }],
  },
});
