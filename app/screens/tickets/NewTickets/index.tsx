import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ActivityResult,
  AwesomeAlert,
  Colors,
  DeliveryAddressModal,
  Footer,
  Icon,
  Images,
  NewHeader,
  SingleLineButton,
  StatusView,
  Text,
  TicketOptionNew,
  WhatsappIcon,
} from '@/components';
import { useUpdateGate } from '@/components/useUpdateGate';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { GameStore, UserStore } from '@/stores';
import type { CartOption } from '@/stores/tickets';
import type { Activity } from '@/types/activity';
import type { OptionId } from '@/types/ticket';

import { PersonalDetails, Terms } from './Buyer';
import { DayAndTime } from './DayAndTime';
import { look } from './look';
import { Order } from './Order';
import { Summary } from './Summary';

/** The option that `timeOption` names starts with one ticket. */
export type Params = { activity: Activity; timeOption?: OptionId };

const CITIES_WITH_CHAT: (number | null)[] = [1, 2, 3, 6, 7, 9, 12, 13];

const Option = observer(function Option({ order, option }: { order: Order; option: CartOption }) {
  const { cart } = order;
  return (
    <TicketOptionNew
      option={option}
      activity={{ book_now: cart.type }}
      ticketsStore={cart}
      disabled={!option.visible}
      onChangeText={(count, field) => order.setCount(option, field, count)}
      onTimeSlotPress={(slot) => cart.selectSupplierSlot(option, slot)}
    />
  );
});

const Options = observer(function Options({ order }: { order: Order }) {
  const { cart, state } = order;
  if (state.options !== 'loaded') {
    return <StatusView loading={state.options === 'loading'} failed onRetry={order.load} />;
  }
  return (
    <>
      {cart.needsDate && <DayAndTime order={order} />}
      {cart.visibleOptions.length > 0 && (
        <View style={look.section}>
          <Text role="heading" style={look.title}>
            {t('tickets.your_order')}
          </Text>
          {cart.visibleOptions.map((option, index) => (
            <Option key={index} order={order} option={option} />
          ))}
        </View>
      )}
      <Summary order={order} />
    </>
  );
});

const OrderPage = observer(function OrderPage({ activity, timeOption }: Params) {
  const nav = useNav();
  const { isFocused } = useNavigation();
  const [order] = useState(() => new Order(activity, timeOption, nav, isFocused));
  useEffect(() => {
    void order.load();
    void UserStore.getUserPromoCodes(GameStore.runningEvent?.id);
    return () => order.close();
  }, [order]);
  useUpdateGate(activity.book_now);

  const { cart, state } = order;
  const { tenant } = UserStore.account;
  const hideMessage = () => state.set({ message: null });
  return (
    <View style={styles.screen}>
      <NewHeader status="summary" />
      <View style={[styles.screen, state.isLeaving && styles.frozen]}>
        <KeyboardAwareScrollView contentContainerStyle={styles.content}>
          <View style={[look.row, styles.heading]}>
            <Text role="heading" style={look.title}>
              {t('tickets.details')}
            </Text>
            <Icon icon={Images.logo} style={styles.logo} />
          </View>
          <ActivityResult
            activity={{ ...order.activity, book_now: null, categories: [], ages: [] }}
            mode="packages"
            last
          />
          <Options order={order} />
          <PersonalDetails order={order} />
        </KeyboardAwareScrollView>
        <Footer>
          <Terms order={order} />
          <View style={look.row}>
            <SingleLineButton
              title={t('activity.buy')}
              loading={state.isLeaving}
              onPress={order.buy}
              style={styles.buy}
            />
            {CITIES_WITH_CHAT.includes(tenant.id) && <WhatsappIcon tenant={tenant} style={styles.chat} />}
          </View>
        </Footer>
      </View>
      <DeliveryAddressModal
        visible={state.asksForAddress}
        address={cart.deliveryAddress}
        onChange={(deliveryAddress) => cart.set({ deliveryAddress })}
        closeModal={() => state.set({ asksForAddress: false })}
        onPressContinue={order.goToPayment}
      />
      <AwesomeAlert
        show={state.message !== null}
        message={state.message ?? undefined}
        showConfirmButton
        confirmText={t('shared.ok').toUpperCase()}
        closeOnHardwareBackPress={false}
        onConfirmPressed={hideMessage}
        onDismiss={hideMessage}
      />
    </View>
  );
});

export default function NewTickets({ route: { params } }: ScreenProps<Params>) {
  // Opening the route again, for another activity, returns to this screen with new parameters.
  return <OrderPage key={`${params.activity.id} ${params.timeOption}`} {...params} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.light },
  frozen: { pointerEvents: 'none' },
  content: { paddingBottom: 8 },
  heading: { justifyContent: 'space-between', paddingHorizontal: 16, paddingTop: 16 },
  logo: { width: 58, height: 24 },
  buy: { flex: 1 },
  // Floating over the list, it would hide the steppers and the total.
  chat: { position: 'relative', bottom: 0, end: 0, width: 52, height: 46, transform: [{ scale: 0.82 }] },
});
