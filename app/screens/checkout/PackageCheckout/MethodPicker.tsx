/*
 * Shows the payment methods on offer as a row of tiles, with the chosen method's form beneath. The
 * choice lives in the store: a tile sets it, and `Body` picks the form to match. Each form ends in
 * the `pay` function from the caller, with whatever details the method needs, so the payment
 * itself isn't started by a change of tile.
 */
import { observer } from 'mobx-react-lite';
import { useState, type JSX } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors, Glyph, Icon } from '@/components';
import { t } from '@/i18n';
import { device } from '@/platform/device';
import { offeredMethods, takesStcPay } from '@/rules/payment/olderForms';
import { ConfigStore, NewPaymentsStore, UserStore } from '@/stores';

import { Control } from '../shared/Control';
import { EMPTY_CARD, NewCardForm } from '../shared/NewCardForm';
import { PayByApple } from '../shared/PayByApple';
import { look } from './look';
import { Panel } from './Panel';
import { PayNow } from './PayNow';
import { StcPayStep, TamaraStep } from './phoneSteps';
import { SavedCards } from './SavedCards';
import type { Pay } from './useMissingDetails';

/**
 * The picture beside each tile's radio mark, by method.
 */
const PICTURES = { creditCard: 'ceditCard', applePay: 'applePay', tamara: 'tamaraPay', stcPay: 'stcPay' } as const;

/**
 * The typed card lives in this component alone. Switching to the saved cards or to another method
 * unmounts it, and the form starts from `EMPTY_CARD` the next time.
 */
function CardForm({ pay }: { pay: Pay }) {
  const [card, setCard] = useState(EMPTY_CARD);
  return (
    <View style={look.form}>
      <NewCardForm expiryOnLeft card={card} onChange={setCard} />
      <PayNow onPress={() => pay({ card })} />
    </View>
  );
}

/**
 * The written return type has no undefined in it and the switch has no default, so under strict
 * checks the compiler objects when a new payment method gets no case.
 */
const Body = observer(function Body({ pay }: { pay: Pay }): JSX.Element | false {
  switch (NewPaymentsStore.method) {
    case 'creditCard':
      // Any choice but `saved` leads to the form for a new card.
      return NewPaymentsStore.cardChoice === 'saved' ? <SavedCards pay={pay} /> : <CardForm pay={pay} />;
    case 'applePay':
      // Wrapped so that `pay` is called without arguments, whatever the button passes to its
      // handler.
      return <PayByApple onPress={() => pay()} />;
    case 'tamara':
      return <TamaraStep pay={pay} />;
    case 'stcPay':
      // The tenant is checked here as well as in the row of tiles. If it doesn't take STC Pay, the
      // result is false and React draws nothing, even while the store still names that method.
      return takesStcPay(UserStore.account.tenant.id) && <StcPayStep pay={pay} />;
  }
});

/** How to pay what wallet and points leave. */
export const MethodPicker = observer(function MethodPicker({ pay }: { pay: Pay }) {
  const { method: chosen, cardChoice, acceptsTamara } = NewPaymentsStore;
  const { tenant, payment_informations: savedCards } = UserStore.account;
  // Worked out at each render from the device, the city and the two Tamara flags, so a change in
  // the observed stores updates the tiles.
  const methods = offeredMethods({
    os: device.os,
    cityId: tenant.id,
    cityName: UserStore.cityText,
    enableTamara: ConfigStore.enable_tamara,
    useTamara: acceptsTamara,
  });

  // The cross above the form leads back to the saved cards, so it needs at least one of them and a
  // current choice of `new`.
  return (
    <Panel>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={t('newTicketCheckout.PaymentMethods')}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={look.strip}
        contentContainerStyle={look.stripContent}
      >
        {methods.map((method) => (
          <Control
            key={method}
            role="radio"
            aria-label={t(`newPayment.${method}.title`)}
            aria-checked={method === chosen}
            onPress={() => NewPaymentsStore.setMethod(method)}
            style={[look.tile, styles.tile, method === chosen && look.chosenTile]}
          >
            <Icon icon={method === chosen ? 'radioChecked' : 'radioUnchecked'} />
            <Icon icon={PICTURES[method]} style={method === 'creditCard' ? styles.card : styles.logo} />
          </Control>
        ))}
      </ScrollView>
      {savedCards.length > 0 && cardChoice === 'new' && (
        <Control
          aria-label={t('reservation.saveCard.select')}
          onPress={() => NewPaymentsStore.setCardChoice('saved')}
          style={styles.backToCards}
        >
          <Glyph name="closecircleo" color={Colors.darkGey} />
        </Control>
      )}
      <Body pay={pay} />
    </Panel>
  );
});

/**
 * The cross overlaps the form so as to take little height. The panel's gap of 16 is cancelled by
 * the top margin, so it begins right under the tiles and ends 44 below them. With the bottom
 * margin of -32 and the next gap of 16 the form begins at 28, so they share 16. `zIndex` keeps the
 * cross on top in that strip.
 */
const styles = StyleSheet.create({
  tile: { gap: 4, paddingHorizontal: 7 },
  card: { width: 28, height: 28 },
  logo: { width: 44, height: 40 },
  backToCards: {
    zIndex: 1,
    width: 44,
    height: 44,
    marginTop: -16,
    marginBottom: -32,
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
