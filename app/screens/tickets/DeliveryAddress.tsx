/*
 * A form for the delivery address that writes each keystroke straight into the cart of a ticket
 * visit. A change copies the whole address and replaces one entry, so the others keep their text.
 * Continuing hands over to the visit, whose purchase state in turn locks the fields, spins the
 * button and closes the screen.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import {
  BackButton,
  Header,
  Page,
  Scroller,
  SingleLineButton,
  TextInputBlock,
  useHoldBack,
  useIsInFront,
} from '@/components';
import { t } from '@/i18n';
import { ADDRESS_LABELS } from '@/rules/booking/checks';
import { useNav, type ScreenProps } from '@/services/navigation';
import { TicketsVisit } from '@/stores';

/**
 * Each inner list is one row on the screen, and its first entry is the row's key, so it must be
 * unique.
 */
const ROWS = [['villa_number', 'villa'], ['street', 'area'], ['city', 'country'], ['additional_instructions']] as const;

/** Where an order's goods go. The address is the cart's, so it outlasts the form. */
export default observer(function DeliveryAddress({ route: { params } }: ScreenProps<'DeliveryAddress'>) {
  const nav = useNav();
  const visit = TicketsVisit.of(params);
  const { cart } = visit.order;
  const { isBusy, isLocked, result } = visit.purchase;
  useHoldBack(isBusy);

  // Results show on the ticket screen.
  const isOver = useIsInFront() && !!result;
  // Leaves only while this screen is in front, because `goBack` might otherwise close a screen
  // above it.
  useEffect(() => {
    if (isOver) nav.goBack();
  }, [isOver, nav]);

  function goOn() {
    Keyboard.dismiss();
    void visit.continueWithAddress(nav.goBack);
  }

  // Reads `isBusy` at the press, not from the render, and does nothing while a purchase runs.
  const back = <BackButton onPress={() => visit.purchase.isBusy || nav.goBack()} />;
  return (
    <Page header={<Header title={t('tickets.delivery.title')} left={back} />}>
      <Scroller contentContainerStyle={styles.form}>
        {ROWS.map((row) => (
          <View key={row[0]} style={styles.row}>
            {row.map((entry) => (
              <TextInputBlock
                key={entry}
                label={t(ADDRESS_LABELS[entry])}
                editable={!isLocked}
                autoCapitalize="sentences"
                inputProps={{ value: cart.deliveryAddress[entry] }}
                onChangeText={(text) => cart.set({ deliveryAddress: { ...cart.deliveryAddress, [entry]: text } })}
                style={styles.field}
              />
            ))}
          </View>
        ))}
        <SingleLineButton title={t('shared.continue')} loading={isBusy} onPress={goOn} style={styles.button} />
      </Scroller>
    </Page>
  );
});

const styles = StyleSheet.create({
  form: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  field: { flex: 1 },
  button: { marginTop: 16 },
});
