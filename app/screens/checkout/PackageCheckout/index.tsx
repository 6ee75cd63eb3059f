/*
 * Lays out the checkout: ticket count and total, the split of the price, and one way to finish.
 * `useMissingDetails` supplies `pay` together with the props of the address and child forms, and
 * `pay` goes to whichever control ends the purchase. That is the method picker while something
 * remains to be paid, and a plain pay button once the remainder is 0. The store's `isPosting`
 * decides whether the loader lies over the content.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  BackButton,
  Colors,
  DeliveryAddressModal,
  Fonts,
  Icon,
  Images,
  Loader,
  NewHeader,
  Page,
  Scroller,
  Text,
  useUpdateGate,
} from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { NewPaymentsStore, UserStore } from '@/stores';

import { useCheckout } from '../shared/useCheckout';
import { KidsInfoModal } from './KidsInfoModal';
import { GUTTER } from './look';
import { MethodPicker } from './MethodPicker';
import { PayNow } from './PayNow';
import { PriceParts } from './PriceParts';
import { useMissingDetails } from './useMissingDetails';

/** The older checkout: for guests, for packages, and for everybody on the classic screens. */
export default observer(function PackageCheckout({ route: { params } }: ScreenProps<'PackageCheckout'>) {
  useCheckout('older');
  useUpdateGate(params.book_now);
  // `kidsForm` is null while the address form is open, so the two modals take turns: the address
  // first, then the participants.
  const { pay, addressForm, kidsForm } = useMissingDetails(params);
  // When `remainingPrice` drops to 0 the method picker is unmounted, and what was typed into its
  // forms' local state goes with it. State that must survive a change of the split belongs in the
  // store.
  const { order, isPosting, remainingPrice, totalPrice } = NewPaymentsStore;
  // Without an order the count falls back to 0, so the title can still be built.
  const tickets = t('newTicketCheckout.ticketCount', { count: order?.body.persons ?? 0 });
  const total = UserStore.priceText(totalPrice, 'fixedNamed');

  return (
    <Page header={<NewHeader status="checkout" left={<BackButton light onPress={NewPaymentsStore.leave} />} />}>
      {/* Covered, not taken down: after a refusal nobody should have to type a card again. */}
      <Scroller aria-hidden={isPosting} contentContainerStyle={styles.content}>
        <View style={styles.titleLine}>
          <Text role="heading" style={styles.title}>
            {`${tickets} - ${t('newTicketCheckout.Total')} : ${total}`}
          </Text>
          <Icon icon={Images.logo} style={styles.logo} />
        </View>
        <Text role="heading" style={styles.heading}>
          {t('newTicketCheckout.PaymentMethods')}
        </Text>
        <PriceParts />
        {remainingPrice > 0 ? <MethodPicker pay={pay} /> : <PayNow onPress={pay} style={styles.payNow} />}
      </Scroller>
      {isPosting && (
        <View style={styles.cover}>
          <Loader />
        </View>
      )}
      <DeliveryAddressModal {...addressForm} />
      {kidsForm && <KidsInfoModal {...kidsForm} />}
    </Page>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.light },
  titleLine: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: GUTTER,
    backgroundColor: Colors.stablepositivelight,
  },
  title: { flex: 1, fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
  logo: { width: 58, height: 24 },
  heading: { margin: GUTTER, marginBottom: 4, fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
  payNow: { margin: GUTTER },
});
