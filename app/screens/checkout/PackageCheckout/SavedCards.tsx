/*
 * Lists the account's saved cards above a pay button, with a link that switches the store's card
 * choice to 'new'. The selected card and its cvv are held by the payments store, so `submit` reads
 * them there at the press and calls `pay` without arguments.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, Text } from '@/components';
import { t } from '@/i18n';
import { tell } from '@/services/tell';
import { NewPaymentsStore, UserStore } from '@/stores';

import { Control } from '../shared/Control';
import { SavedCardRow } from '../shared/SavedCardRow';
import { look } from './look';
import { PayNow } from './PayNow';
import type { Pay } from './useMissingDetails';

export const SavedCards = observer(function SavedCards({ pay }: { pay: Pay }) {
  // The card is checked before the cvv, so a press with neither gives one message, the one asking
  // for a card. `pay` is reached only when both are set.
  function submit() {
    if (!NewPaymentsStore.selectedCard) tell('', t('reservation.saveCard.select'));
    else if (!NewPaymentsStore.cvv) tell('', t('reservation.saveCard.cvv_required'));
    else pay();
  }

  return (
    <View style={look.form}>
      <View style={styles.titleLine}>
        <Text style={[look.heading, look.half]}>{t('reservation.saveCard.select')}</Text>
        <Control onPress={() => NewPaymentsStore.setCardChoice('new')} style={styles.link}>
          <Glyph name="plus" size={16} color={Colors.positivedarker} />
          <Text style={styles.add}>{t('reservation.saveCard.add')}</Text>
        </Control>
      </View>
      {UserStore.account.payment_informations.map((card) => (
        <SavedCardRow key={card.id} card={card} />
      ))}
      <PayNow onPress={submit} />
    </View>
  );
});

const styles = StyleSheet.create({
  titleLine: { flexDirection: 'row', alignItems: 'center', marginVertical: -8 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  add: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.positivedarker },
});
