/*
 * Draws a booking as a row: the picture with its status on the left, the activity's name and place
 * with lines of details beside it. It has no press handler, and gives the title none, so the title
 * is plain text here. The price text comes from `UserStore` during drawing, which is why the
 * component is an observer.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { tFrom } from '@/i18n';
import { bookingDateText, shownStatus, slotText } from '@/rules/booking/kept';
import { amountOf } from '@/rules/money';
import { UserStore } from '@/stores';
import { Colors, Fonts, type IconName } from '@/theme';
import type { Reservation } from '@/types/reservation';

import { Icon } from '../kit/Icon';
import { RemoteImage } from '../kit/RemoteImage';
import { Text } from '../kit/Text';
import { CardNote, CardTitle, listRow } from './CardFrame';
import { TextLabel } from './labels';

/**
 * Draws its icon even when `text` is empty. A caller that wants no bare icon must test the value
 * first, as is done for the price and the slot.
 */
function Line({ icon, text }: { icon: IconName; text?: string | number | null }) {
  return (
    <View style={styles.line}>
      <Icon icon={icon} size={10} />
      <Text style={styles.lineText}>{text}</Text>
    </View>
  );
}

/** A booking in the older bookings list, which takes the tap itself. */
export const ReservationCard = observer(function ReservationCard({
  data,
  past,
}: {
  data: Reservation;
  past?: boolean;
}) {
  // The activity may be missing. Then the title and the note draw nothing, while the date, price
  // and persons still come from the booking itself.
  const { activity, price, persons } = data;
  // An empty text leaves out the whole box, so no padded blank lies on the picture.
  const status = tFrom('bookings.status', shownStatus(data));
  const slot = slotText(data);
  return (
    <View style={[listRow.card, listRow.ruled, past && styles.past]}>
      <View style={listRow.pictureBox}>
        <RemoteImage uri={activity?.attachment} style={styles.picture} />
        {!!status && (
          <View style={styles.status}>
            <TextLabel title={status} lines={2} />
          </View>
        )}
      </View>
      <View style={styles.body}>
        <CardTitle title={activity?.name} lines={1} style={styles.name} />
        <CardNote>{activity?.location_name}</CardNote>
        <View style={styles.lines}>
          <Line icon="calendar_small" text={bookingDateText(data)} />
          {amountOf(price) > 0 && <Line icon="plus_circle" text={UserStore.priceText(price, 'short')} />}
          {!!slot && <Line icon="clock_small" text={slot} />}
          <Line icon="profile_small" text={persons} />
        </View>
      </View>
    </View>
  );
});

/**
 * `minHeight` equals the line height of the text, so a line without text keeps the step of the
 * others.
 */
const styles = StyleSheet.create({
  past: { opacity: 0.5 },
  picture: { ...StyleSheet.absoluteFill, borderRadius: 4 },
  status: { padding: 5 },
  body: { flex: 1 },
  name: { fontSize: Fonts.m, lineHeight: 21 },
  lines: { gap: 2, marginTop: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 17 },
  lineText: { flexShrink: 1, fontSize: Fonts.xs, lineHeight: 17, color: Colors.dark },
});
