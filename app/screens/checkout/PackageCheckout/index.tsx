import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton, Colors, DeliveryAddressModal, Fonts, Icon, Images, Loader, NewHeader, Text } from '@/components';
import { useUpdateGate } from '@/components/useUpdateGate';
import { t, tFrom } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { twoDecimals } from '@/rules/money';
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
  const { pay, addressForm, kidsForm } = useMissingDetails(params);
  const { bottom } = useSafeAreaInsets();
  const { order, isPosting, remainingPrice, totalPrice } = NewPaymentsStore;
  const tickets = `${order?.body.persons ?? 0} ${t('newTicketCheckout.Tickets')}`;
  const total = `${twoDecimals(totalPrice)} ${tFrom('currency', UserStore.currency)}`;

  return (
    <View style={styles.screen}>
      <NewHeader status="checkout" left={<BackButton light onPress={NewPaymentsStore.leave} />} />
      <View style={styles.body}>
        {/* Covered, not taken down: after a refusal nobody should have to type a card again. */}
        <KeyboardAwareScrollView aria-hidden={isPosting} contentContainerStyle={{ paddingBottom: bottom + 24 }}>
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
        </KeyboardAwareScrollView>
        {isPosting && (
          <View style={styles.cover}>
            <Loader />
          </View>
        )}
      </View>
      <DeliveryAddressModal {...addressForm} />
      {kidsForm && <KidsInfoModal {...kidsForm} />}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.light },
  body: { flex: 1 },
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
