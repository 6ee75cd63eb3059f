/*
 * Draws one booking as a card with picture, status badge and detail lines, and below it an expiry
 * note where there is one. The texts come from the booking rules, and an empty one takes its
 * badge, line or note away with it. The card keeps no state: a tap reports the booking's id
 * through onOpen, and the list decides what to open.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, RemoteImage, Text, Touchable, type GlyphName } from '@/components';
import { t, tFrom } from '@/i18n';
import { bookingDateText, expiryText, isConfirmed, shownStatus, slotText } from '@/rules/booking/kept';
import { imageKitSource } from '@/services/pictures';
import { UserStore } from '@/stores';
import type { Reservation } from '@/types/reservation';

const PICTURE_PIXELS = 336;

type Props = { reservation: Reservation; isPast: boolean; onOpen: (id: number) => void };

export const BookingCard = observer(function BookingCard({ reservation, isPast, onOpen }: Props) {
  const { id, activity, persons } = reservation;
  // Confirmation decides two things: whether the card can be tapped and whether the badge is green
  // in place of red. Being past does neither, so a confirmed past booking still opens.
  const confirmed = isConfirmed(reservation);
  const status = tFrom('bookings.status', shownStatus(reservation));
  // A past booking gets an empty expiry, which hides both the bar and the note below the card.
  const expiry = isPast ? '' : expiryText(reservation);
  return (
    <View style={[styles.row, isPast && styles.past]}>
      <Touchable disabled={!confirmed} onPress={() => onOpen(id)} style={styles.card}>
        <View style={styles.side}>
          <RemoteImage uri={imageKitSource(activity?.attachment, 'Activity', PICTURE_PIXELS)} style={styles.picture} />
          {!!status && <Text style={[styles.badge, confirmed && styles.confirmed]}>{status}</Text>}
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {activity?.name}
          </Text>
          <Text numberOfLines={1} style={styles.place}>
            {activity?.location_name}
          </Text>
          <Line glyph="calendar" text={bookingDateText(reservation)} />
          <Line glyph="clock" text={slotText(reservation)} />
          <Line glyph="credit-card" text={UserStore.priceText(reservation.price, 'short')} />
          <Line glyph="user" text={persons?.toString()} />
        </View>
      </Touchable>
      {!!expiry && (
        <>
          <View style={styles.bar} />
          <Text style={styles.expiry}>
            {t('bookings.expire')} <Text style={styles.expiryDate}>{expiry}</Text>
          </Text>
        </>
      )}
    </View>
  );
});

function Line({ glyph, text }: { glyph: GlyphName; text?: string }) {
  // No text, no line, so a glyph never stands alone. The persons arrive as a string, so a count of
  // 0 becomes "0", which is truthy and is shown.
  if (!text) return null;
  return (
    <View style={styles.line}>
      <Glyph name={glyph} size={14} color={Colors.positive} />
      <Text style={styles.lineText}>{text}</Text>
    </View>
  );
}

/**
 * The card casts a shadow and doesn't clip its children, so the picture's column rounds and clips
 * its own start corners to match the card's 12. The picture fills that column absolutely, and the
 * badge, drawn after it, lies on top. Start and end in place of left and right let the corners
 * follow the reading direction. In a detail line, flexShrink makes long text wrap beside its glyph
 * and not run past the edge.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: '5%', marginBottom: 20 },
  past: { opacity: 0.5 },
  card: {
    flexDirection: 'row',
    minHeight: 123,
    borderRadius: 12,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 10px ${Colors.shadow}`,
  },
  side: {
    width: '33.3%',
    alignItems: 'center',
    borderTopStartRadius: 12,
    borderBottomStartRadius: 12,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill },
  badge: {
    marginTop: 8,
    marginHorizontal: 4,
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: Fonts.xxxs,
    fontWeight: 'bold',
    color: Colors.light,
    textAlign: 'center',
    backgroundColor: Colors.assertive,
  },
  confirmed: { backgroundColor: Colors.positive },
  texts: { flex: 1, gap: 4, padding: 12 },
  name: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  place: { marginBottom: 2, fontSize: Fonts.xs, color: Colors.royal },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  lineText: { flexShrink: 1, fontSize: Fonts.xs, color: Colors.dark },
  bar: { height: 2, marginTop: 12, marginBottom: 6, backgroundColor: Colors.greyBoarder },
  expiry: { fontSize: Fonts.xs, color: Colors.royal },
  expiryDate: { color: Colors.assertive },
});
