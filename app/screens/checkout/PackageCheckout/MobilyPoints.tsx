/*
 * Offers the Mobily amounts that fit the order, and sends the chosen one to the store for
 * authentication. The list is filtered at each render from the store's options and total price. A
 * tap on an amount only marks it; nothing is sent before continue is pressed.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { affordableOptions } from '@/rules/payment/olderForms';
import { NewPaymentsStore, UserStore } from '@/stores';
import type { MobilyOption } from '@/types/payment';

import { FieldError } from '../shared/Field';
import { Choice } from './Choice';
import { look } from './look';

/** The amounts that Mobily offers for the phone's points, as far as the order costs that much. */
export const MobilyPoints = observer(function MobilyPoints({ onClose }: { onClose: () => void }) {
  // Holds the option itself, and the list marks it by identity.
  const [chosen, setChosen] = useState<MobilyOption>();
  const options = affordableOptions(NewPaymentsStore.mobilyOptions, NewPaymentsStore.totalPrice);

  // Covers both an empty list from the store and one in which no amount fits the order. Closing is
  // then the one way on from here.
  if (options.length === 0) {
    return (
      <View style={look.form}>
        <FieldError text="You dont have enough points" />
        <Choice role="button" title={t('shared.close')} onPress={onClose} />
      </View>
    );
  }
  // Continue is disabled until an amount is chosen; the test in its handler also assures the
  // compiler that there is one to send.
  return (
    <View style={look.form}>
      <ScrollView horizontal role="radiogroup" style={look.strip} contentContainerStyle={look.stripContent}>
        {options.map((option) => (
          <Choice
            key={option.redeem_code}
            title={`${option.redeem_points ?? ''} Points - ${UserStore.priceText(option.redeem_amount, 'asSent')}`}
            chosen={option === chosen}
            onPress={() => setChosen(option)}
          />
        ))}
      </ScrollView>
      <SingleLineButton
        title={t('shared.continue')}
        disabled={!chosen}
        onPress={() => chosen && NewPaymentsStore.authenticateMobily(chosen)}
        style={chosen ? look.positive : look.off}
      />
    </View>
  );
});
