/*
 * Puts the newer checkout together: tabs for the method, the total, a panel that splits the price,
 * and the pay button. A tab sets the method in the payments store, and that method then selects
 * the colours and the form. The child components read the store themselves, so little is passed
 * down to them.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type ScrollViewInstance } from 'react-native';

import { BackButton, Constants, Fonts, NewHeader, Page, Scroller, Text } from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { device } from '@/platform/device';
import { isCityIn } from '@/rules/cityGroups';
import { newerMethods } from '@/rules/payment/methods';
import { ConfigStore, NewPaymentsStore, UserStore } from '@/stores';
import type { PaymentMethod } from '@/types/payment';

import { EMPTY_CARD } from '../shared/NewCardForm';
import { useCheckout } from '../shared/useCheckout';
import { CardPaymentSection } from './CardPaymentSection';
import { PayButton } from './PayButton';
import { PaymentAccordion } from './PaymentAccordion';
import { PaymentMethodTab } from './PaymentMethodTab';
import { StcPayForm, TamaraPhoneForm } from './phoneForms';
import { views } from './views';

/**
 * A wallet balance of 0 gives no wallet row, and loyalty depends on the city alone. `useTamara` is
 * a plain flag, not a hook.
 */
function currentOffers() {
  const isSaudi = isCityIn('saudiPayments', NewPaymentsStore.account.tenant.id);
  const { acceptsTamara: useTamara } = NewPaymentsStore;
  return {
    methods: newerMethods({ os: device.os, isSaudi, enableTamara: ConfigStore.enable_tamara, useTamara }),
    offersWallet: NewPaymentsStore.walletBalance > 0,
    offersLoyalty: isSaudi,
  };
}

/** The newer checkout. The order is in the store already; what is typed stays here until the pay button is pressed. */
export default observer(function NewPaymentScreen(_: ScreenProps<'NewPayment'>) {
  useCheckout('newer');
  // Taken once, so that no row appears under a finger.
  const [{ methods, ...rows }] = useState(currentOffers);
  // Kept above the forms, because a switch of method unmounts the form but should not lose the
  // card.
  const [card, setCard] = useState(EMPTY_CARD);
  // One number serves both the Tamara and the stcPay form.
  const [phone, setPhone] = useState('');
  const scroller = useRef<ScrollViewInstance>(null);
  const { method, totalPrice } = NewPaymentsStore;
  const { mainColor: borderColor, secondaryColor: color } = views[method];
  // Only the chosen entry is mounted. The `Record` type demands an entry for each method, so one
  // without a form needs an explicit null.
  const forms: Record<PaymentMethod, ReactNode> = {
    creditCard: <CardPaymentSection card={card} onChange={setCard} />,
    applePay: null,
    tamara: <TamaraPhoneForm phone={phone} setPhone={setPhone} />,
    stcPay: <StcPayForm phone={phone} setPhone={setPhone} />,
  };

  // `method` still holds the value from before the press, and the store is asked afterwards
  // whether it really changed. Going from stcPay to tamara clears the number; pressing stcPay
  // again, or going from tamara to stcPay, keeps it.
  function onPressPaymentType(chosen: PaymentMethod) {
    NewPaymentsStore.setMethod(chosen);
    if (method === 'stcPay' && NewPaymentsStore.method !== method) setPhone('');
  }

  // Scrolling waits for the payment attempt to end, since a message can only appear then. The
  // screen may be gone by that time, hence the `?.`.
  async function handlePaymentsSubmit() {
    Keyboard.dismiss();
    await NewPaymentsStore.pay({ card, phone });
    // What the form has to say may lie below the fold.
    scroller.current?.scrollToEnd();
  }

  // `leave` is handed over without its object, so it must work without being called on the store.
  return (
    <Page
      header={<NewHeader status="payment" left={<BackButton light onPress={NewPaymentsStore.leave} />} />}
      footer={<PayButton onPress={handlePaymentsSubmit} />}
    >
      <Scroller ref={scroller} extraScrollHeight={80} contentContainerStyle={styles.content}>
        <View role="tablist" style={styles.tabs}>
          {methods.map((id) => (
            <PaymentMethodTab key={id} method={id} isActive={id === method} onPress={() => onPressPaymentType(id)} />
          ))}
        </View>
        <Text role="heading" style={[styles.total, { borderColor, color }]}>
          {`${t('newPayment.totalPrice')}: ${UserStore.priceText(totalPrice, 'grouped')}`}
        </Text>
        <View style={[styles.panel, { borderColor }]}>
          <PaymentAccordion {...rows}>{forms[method]}</PaymentAccordion>
        </View>
      </Scroller>
    </Page>
  );
});

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  tabs: { flexDirection: 'row', justifyContent: 'center', gap: 0.035 * Constants.width },
  total: {
    alignSelf: 'center',
    paddingHorizontal: 24,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 20,
    fontSize: Fonts.xl,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  panel: { padding: 12, borderWidth: 1, borderRadius: 16 },
});
