/*
 * Shows the tickets of one booking as pages over a dark backdrop, with close and share controls
 * above them. Sharing and the PDF download come from useTicketActions, which also gets onClose;
 * redeeming goes through a PIN prompt that lies over the pages. A booking without tickets gets a
 * card with a message and no share control.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, Constants, Fonts, Glyph, Pager, SingleLineButton, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { canRedeem } from '@/rules/booking/kept';
import { listOf } from '@/rules/records';
import type { Reservation, Ticket } from '@/types/reservation';

import { PinPrompt } from '../shared/PinPrompt';
import { useTicketActions } from '../shared/useTicketActions';
import { TicketPage } from './TicketPage';

/**
 * Serves both as the size of the control buttons and as the height taken off the card, so the two
 * can't drift apart.
 */
const CONTROLS_HEIGHT = 52;
/**
 * Room kept for the pager's dots below the card.
 */
const DOTS_HEIGHT = 32;

type Props = { reservation: Reservation; onClose: () => void };

export function TicketDetailsModal({ reservation, onClose }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { isSharing, shareTicket, isDownloading, downloadPDF } = useTicketActions(reservation, onClose);
  // The ticket itself is the prompt's switch: setting one asks for its PIN, and undefined puts the
  // prompt away.
  const [toRedeem, setToRedeem] = useState<Ticket>();
  const tickets = listOf(reservation.tickets);
  // What is left for a card between the safe areas, the controls and the dots. With a height of
  // 800 and insets of 50 and 30, that is 800 - 50 - 30 - 52 - 32 = 636.
  const maxHeight = Constants.height - top - bottom - CONTROLS_HEIGHT - DOTS_HEIGHT;

  // The card's height is capped, so a long ticket scrolls inside TicketPage while the buttons
  // below stay in view. Pages that aren't shown are hidden from screen readers. The download state
  // belongs to the whole booking, so its spinner shows on each ticket's page, whichever one was
  // tapped.
  const page = (ticket: Ticket, index: number, isShown: boolean) => (
    <View aria-hidden={!isShown} style={[styles.card, { maxHeight }]}>
      <TicketPage reservation={reservation} ticket={ticket} number={index + 1} count={tickets.length} />
      <View style={styles.buttons}>
        {canRedeem(ticket) && (
          <SingleLineButton
            title={t('bookings.redeemTitle')}
            onPress={() => setToRedeem(ticket)}
            style={styles.redeem}
          />
        )}
        <SingleLineButton
          title={t('bookings.downloadPDF')}
          loading={isDownloading}
          disabled={isDownloading}
          onPress={downloadPDF}
        />
      </View>
    </View>
  );

  return (
    <View style={[styles.overlay, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.controls}>
        <Touchable aria-label={t('a11y.close')} onPress={onClose} style={styles.control}>
          <Glyph name="x" size={26} color={Colors.light} />
        </Touchable>
        {tickets.length > 0 && (
          <Touchable
            aria-label={t('a11y.share')}
            aria-busy={isSharing}
            disabled={isSharing}
            onPress={shareTicket}
            style={styles.control}
          >
            {isSharing ? <ActivityIndicator color={Colors.light} /> : <Glyph name="share-2" color={Colors.light} />}
          </Touchable>
        )}
      </View>
      <Pager data={tickets} renderItem={page} dots="below" dotColor={Colors.stable} activeDotColor={Colors.assertive} />
      {tickets.length === 0 && (
        <View style={styles.card}>
          <Text style={styles.none}>{t('bookings.noTickets')}</Text>
        </View>
      )}
      <PinPrompt ticket={toRedeem} submitText={t('bookings.submit')} onClose={() => setToRedeem(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  controls: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 8 },
  control: { alignItems: 'center', justifyContent: 'center', width: CONTROLS_HEIGHT, height: CONTROLS_HEIGHT },
  card: { alignSelf: 'center', width: '90%', borderRadius: 16, overflow: 'hidden', backgroundColor: Colors.light },
  buttons: { gap: 8, padding: 16, paddingTop: 8 },
  redeem: { backgroundColor: Colors.positive },
  none: { padding: 28, fontSize: Fonts.m, color: Colors.royal, textAlign: 'center' },
});
