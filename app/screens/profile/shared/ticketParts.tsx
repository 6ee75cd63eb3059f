/*
 * Holds two pieces for showing a ticket: its code as a remote image, and a titled line of detail.
 * A stamped ticket has its code faded to a quarter and the redeemed picture laid over it, both
 * decided by `isStamped`.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, Icons, RemoteImage, Text } from '@/components';
import { t } from '@/i18n';
import { isStamped } from '@/rules/booking/kept';
import type { Ticket } from '@/types/reservation';

/**
 * Used for the stamp's size and for its offset, which must agree to keep it centred.
 */
const STAMP_INSET = 20;

/** The code that the venue scans, under the stamp once it has been used. */
export function TicketCode({ ticket, size }: { ticket: Ticket; size: number }) {
  // A code of 200 gets a stamp of 160, with 20 left free on every side.
  const stampSize = size - 2 * STAMP_INSET;
  return (
    <View style={styles.code}>
      <RemoteImage
        uri={ticket.barcode}
        alt={t('a11y.ticketCode')}
        contentFit="contain"
        style={[{ width: size, height: size }, isStamped(ticket) && styles.spent]}
      />
      {isStamped(ticket) && (
        <Image
          accessible
          aria-label={t('bookings.redeem.title')}
          source={Icons.redeemed.src}
          resizeMode="contain"
          style={[styles.stamp, { width: stampSize, height: stampSize }]}
        />
      )}
    </View>
  );
}

type DetailProps = { title: string; description: string; lines?: number; style?: StyleProp<ViewStyle> };

/**
 * Without `lines` the description runs to its full length and can be selected. With `lines` it is
 * cut and cannot be.
 */
export function TicketDetail({ title, description, lines, style }: DetailProps) {
  return (
    <View style={style}>
      <Text style={styles.title}>{title}</Text>
      {/* Android cuts a selectable text without "…". */}
      <Text selectable={!lines} numberOfLines={lines} style={styles.description}>
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  code: { alignSelf: 'center' },
  spent: { opacity: 0.25 },
  stamp: { position: 'absolute', top: STAMP_INSET, start: STAMP_INSET },
  title: { fontSize: Fonts.xs, fontWeight: 'bold', color: Colors.dark },
  description: { fontSize: Fonts.s, color: Colors.royal },
});
