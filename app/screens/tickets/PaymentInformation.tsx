/*
 * Shows a reserved order for a last look before payment: its ticket lines, the total, and one row
 * for each holder. The visit found from the route's parameters supplies the reservation, the bill
 * and the purchase. A holder row opens the PersonalDetails screen, which reports back through
 * visit.updateDetails, and the footer button starts visit.completeBooking. The purchase's flags
 * then govern the button, the veil and the ways back.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  BackButton,
  BookingResult,
  Colors,
  Fonts,
  Footer,
  Header,
  Icon,
  OrderActivity,
  orderLook as look,
  OrderSection,
  Page,
  PostingVeil,
  Scroller,
  SingleLineButton,
  Text,
  TotalRow,
  Touchable,
  useHoldBack,
} from '@/components';
import { t } from '@/i18n';
import { holderFrom, holderLines, isNamed } from '@/rules/booking/holders';
import { amountOf } from '@/rules/money';
import { useNav, type ScreenProps } from '@/services/navigation';
import { TicketsVisit, UserStore } from '@/stores';
import type { RouteParams } from '@/types/routes';
import type { ReservationLine } from '@/types/ticket';

/**
 * Each entry is both the name of an icon and its key in the list.
 */
const SCHEMES = ['visa', 'mastercard', 'american_express'] as const;

/**
 * A line whose price comes to 0 shows the bare currency in place of a formatted price.
 */
const TicketRow = observer(function TicketRow({ line: { total_adults, name, price } }: { line: ReservationLine }) {
  return (
    <View style={look.row}>
      <Text style={look.label}>{`${total_adults}× ${name ?? ''}`}</Text>
      <Text style={look.value}>{amountOf(price) ? UserStore.priceText(price, 'fixed') : UserStore.currency}</Text>
    </View>
  );
});

/**
 * The slot is handed on unchanged as the parameters of PersonalDetails, so the line, the index and
 * onSubmit must stay together. The index counts from 0 and the title from 1: index 0 reads #1.
 */
function PersonRow(slot: RouteParams['PersonalDetails']) {
  const nav = useNav();
  const entry = slot.detail.personal_details?.[slot.index];
  // A null entry is turned into undefined before the call. The names taken from it are printed
  // only if isNamed accepts the entry; otherwise a prompt in the warning colour stands in their
  // place.
  const { firstname, lastname } = holderFrom(entry ?? undefined);
  return (
    <Touchable onPress={() => nav.open('PersonalDetails', slot)} style={[look.card, look.row]}>
      <View style={styles.person}>
        <Text style={[look.value, styles.bold]}>{`${slot.detail.name ?? ''} #${slot.index + 1}`}</Text>
        {isNamed(entry) ? (
          <Text style={look.value}>{`${firstname} ${lastname}`}</Text>
        ) : (
          <Text style={[look.value, styles.missing]}>{t('payment.child')}</Text>
        )}
      </View>
      <Icon icon="chevron_right_orange" />
    </Touchable>
  );
}

/** The summary of an order that must name each ticket's holder before it is paid. */
export default observer(function PaymentInformation({ route: { params } }: ScreenProps<'PaymentInformation'>) {
  const nav = useNav();
  const visit = TicketsVisit.of(params);
  const { order, purchase } = visit;
  const { reservation } = visit.state;
  // Without a reservation the list is empty, so the page still draws, with the total but no
  // tickets or holders.
  const lines = reservation ? holderLines(reservation) : [];

  // Shared by the header button, the result dialog and useHoldBack, so that every one of them
  // obeys the same rule. It does nothing while the purchase is busy. After payment it also ends
  // the visit, once navigation has been told to go back; an unpaid visit is kept.
  function back() {
    if (purchase.isBusy) return;
    nav.goBack();
    if (purchase.isPaid) visit.leave();
  }
  useHoldBack(purchase.isLocked, back);

  // Once the purchase is paid the button is disabled, so the same order can't be submitted again
  // from here.
  const footer = (
    <Footer>
      <SingleLineButton
        title="Complete booking"
        loading={purchase.isBusy}
        disabled={purchase.isPaid}
        onPress={visit.completeBooking}
      />
    </Footer>
  );
  // A holder's key joins the line's place and the index within the line: two holders on the first
  // line get "0 0" and "0 1". The index alone would repeat across lines. A line without
  // personal_details adds no rows.
  return (
    <Page header={<Header title={t('payment.title')} left={<BackButton onPress={back} />} />} footer={footer}>
      <PostingVeil purchase={purchase}>
        <Scroller contentContainerStyle={styles.content}>
          <OrderActivity order={order} leaveFor={purchase.leaveFor} />
          <OrderSection>
            {lines.map((line, place) => (
              <TicketRow key={place} line={line} />
            ))}
            <TotalRow total={visit.bill.total} />
          </OrderSection>
          <OrderSection title={t('payment.personal')}>
            {lines.flatMap((line, place) =>
              (line.personal_details ?? []).map((_, index) => (
                <PersonRow key={`${place} ${index}`} detail={line} index={index} onSubmit={visit.updateDetails} />
              )),
            )}
          </OrderSection>
          <OrderSection>
            <Text style={styles.ssl}>{t('payment.ssl')}</Text>
            <View style={[look.row, styles.schemes]}>
              {SCHEMES.map((scheme) => (
                <Icon key={scheme} icon={scheme} />
              ))}
            </View>
          </OrderSection>
        </Scroller>
      </PostingVeil>
      <BookingResult purchase={purchase} onlyClose onClose={back} />
    </Page>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  person: { flex: 1, gap: 2 },
  bold: { fontWeight: 'bold' },
  missing: { color: Colors.assertive },
  ssl: { fontSize: Fonts.s, color: Colors.royal, textAlign: 'center' },
  schemes: { justifyContent: 'center' },
});
