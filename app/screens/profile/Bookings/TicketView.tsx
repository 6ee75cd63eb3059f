/*
 * Shows the tickets of one reservation in a pager, each page with a scrolling part and a footer of
 * buttons. The redeem and share buttons only record a wish in state, and one PIN prompt and one
 * alert beside the pager act on it for all pages. Downloading and sharing come from a single
 * useTicketActions call for the whole reservation, so each page shows the same progress.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AwesomeAlert, Colors, Constants, Fonts, Pager, SingleLineButton, StatusView, Text } from '@/components';
import { t } from '@/i18n';
import { brightness } from '@/platform/brightness';
import { Refresh } from '@/platform/refresh';
import { canRedeem, ticketDetails } from '@/rules/booking/kept';
import { listOf } from '@/rules/records';
import type { Reservation, Ticket } from '@/types/reservation';

import { PinPrompt } from '../shared/PinPrompt';
import { TicketCode, TicketDetail } from '../shared/ticketParts';
import { useTicketActions } from '../shared/useTicketActions';

/** On a small phone the buttons and the dots must stay in view under the sheet's title. */
const PAGE_HEIGHT = Math.min(480, Constants.height - 130);
const CODE_SIZE = 220;
/**
 * Details with these titles take half the width, so two in a row stand side by side; others get a
 * full line. They are compared with the raw title from ticketDetails, before it is translated.
 */
const IN_PAIRS = ['ticket', 'type', 'slot'];

type Props = { reservation: Reservation; refreshing: boolean; refresh: () => unknown; close: () => void };

/** The tickets of a purchase, one to a page. The screen is at full brightness for as long as they are shown. */
export function TicketView({ reservation, refreshing, refresh, close }: Props) {
  // The arrow hands whatever forceFull returns to React as the cleanup, so keep it an expression
  // without braces. The empty list ties it to mounting and unmounting, not to each reload.
  useEffect(() => brightness.forceFull(), []);
  const { isSharing, shareTicket, isDownloading, downloadPDF } = useTicketActions(reservation, close);
  // The ticket whose button was pressed, or undefined while no PIN is being asked for.
  const [toRedeem, setToRedeem] = useState<Ticket>();
  const [asksToShare, setAsksToShare] = useState(false);
  const hideAlert = () => setAsksToShare(false);
  const tickets = listOf(reservation.tickets);
  // This return has to stay below the hooks: a reload can empty or fill the list, and the number
  // of hooks must not change between renders.
  if (tickets.length === 0) return <StatusView message={t('bookings.noTickets')} />;

  // Handed to the pager as a plain function. A component defined here would be a new type on each
  // render, and React would remount its pages and lose their scroll position. The footer lies
  // outside the ScrollView, so its buttons stay put while the code and details scroll.
  const page = (ticket: Ticket, _: number, isShown: boolean) => (
    <View aria-hidden={!isShown} style={styles.page}>
      <ScrollView
        nestedScrollEnabled
        contentContainerStyle={styles.content}
        refreshControl={
          <Refresh refreshing={refreshing} onRefresh={refresh} label={t('a11y.refresh')} color={Colors.positive} />
        }
      >
        <TicketCode ticket={ticket} size={CODE_SIZE} />
        <View style={styles.details}>
          {ticketDetails(reservation, ticket).map(({ title, value }, index) => (
            <TicketDetail
              key={index}
              title={t(`modals.titles.${title}`)}
              description={value}
              lines={1}
              style={[styles.detail, IN_PAIRS.includes(title) && styles.half]}
            />
          ))}
        </View>
        <Text style={styles.terms}>{t('bookings.tc')}</Text>
      </ScrollView>
      <View style={styles.footer}>
        {canRedeem(ticket) && (
          <View style={styles.row}>
            <Text style={styles.hint}>{t('bookings.show_code')}</Text>
            <SingleLineButton
              title={t('bookings.redeemTitle')}
              onPress={() => setToRedeem(ticket)}
              style={styles.narrow}
            />
          </View>
        )}
        <View style={styles.row}>
          <SingleLineButton
            title={t('bookings.downloadPDF')}
            loading={isDownloading}
            onPress={downloadPDF}
            style={styles.download}
          />
          <SingleLineButton title="share" onPress={() => setAsksToShare(true)} style={styles.narrow} />
        </View>
      </View>
    </View>
  );

  // Confirming does not hide the share alert at once: hideAlert is passed to shareTicket as a
  // callback, and the alert shows progress for as long as isSharing is true.
  return (
    <>
      <Pager data={tickets} renderItem={page} dots="below" dotColor={Colors.stable} activeDotColor={Colors.assertive} />
      <PinPrompt
        ticket={toRedeem}
        submitText={t('bookings.redeemTitle')}
        cancelText="Cancel"
        onClose={() => setToRedeem(undefined)}
      />
      <AwesomeAlert
        show={asksToShare}
        title="Share"
        titleStyle={styles.shareTitle}
        message="Do you want to share the reservation?"
        showProgress={isSharing}
        showConfirmButton
        confirmText="ok"
        confirmButtonColor={Colors.positive}
        closeOnHardwareBackPress={false}
        onConfirmPressed={() => shareTicket(hideAlert)}
        onDismiss={hideAlert}
      />
    </>
  );
}

/**
 * A page is 480 high unless the screen is short: with a Constants.height of 568 it is min(480, 568
 * - 130) = 438, and from 610 upwards it stays at 480.
 */
const styles = StyleSheet.create({
  page: { height: PAGE_HEIGHT },
  content: { gap: 12, paddingVertical: 12 },
  details: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10, paddingHorizontal: 8 },
  detail: { width: '100%', gap: 2, paddingHorizontal: 7 },
  half: { width: '50%' },
  terms: { marginHorizontal: 15, fontSize: Fonts.xs, color: Colors.royal },
  footer: {
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  hint: { flex: 1, fontSize: Fonts.m, color: Colors.dark },
  narrow: { minWidth: '33%' },
  download: { flex: 1, backgroundColor: Colors.positive },
  shareTitle: { color: Colors.assertive },
});
