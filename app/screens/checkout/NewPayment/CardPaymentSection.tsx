/*
 * Lets the buyer type a new card or pick a saved one. The choice between the two lives in the
 * payments store, while the typed card belongs to the parent and only passes through to the form.
 * Switching to the saved cards and back therefore doesn't lose what was typed.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Text } from '@/components';
import { t } from '@/i18n';
import { NewPaymentsStore } from '@/stores';
import type { CardFields } from '@/types/payment';

import { Control } from '../shared/Control';
import { NewCardForm } from '../shared/NewCardForm';
import { SavedCardRow } from '../shared/SavedCardRow';

/**
 * Each pair is the value for the store and the translation key of its tile, in the order shown.
 * `as const` keeps both as literal types.
 */
const CHOICES = [
  ['new', 'newPayment.creditCard.title'],
  ['saved', 'reservation.saveCard.select'],
] as const;

type Props = { card: CardFields; onChange: (card: CardFields) => void };

/** A new card or, where the account has any, a saved one. */
export const CardPaymentSection = observer(function CardPaymentSection(props: Props) {
  const { cardChoice, account } = NewPaymentsStore;
  const savedCards = account.payment_informations;
  // The tiles depend on there being saved cards, but the part below them on `cardChoice` alone.
  return (
    <>
      {savedCards.length > 0 && (
        <View role="radiogroup" style={styles.choices}>
          {CHOICES.map(([choice, label]) => (
            <Control
              key={choice}
              role="radio"
              aria-checked={choice === cardChoice}
              onPress={() => NewPaymentsStore.setCardChoice(choice)}
              style={[styles.tile, choice === cardChoice && styles.chosen]}
            >
              <Text style={styles.label}>{t(label)}</Text>
            </Control>
          ))}
        </View>
      )}
      {cardChoice === 'new' ? (
        <NewCardForm {...props} />
      ) : (
        <View role="radiogroup" style={styles.cards}>
          {savedCards.map((card) => (
            <SavedCardRow key={card.id} card={card} />
          ))}
        </View>
      )}
    </>
  );
});

/**
 * Both tiles have a border of 2 and only its colour changes, so choosing one moves nothing.
 */
const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    justifyContent: 'center',
    height: 45,
    paddingHorizontal: 4,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: Colors.greyBoarder,
  },
  chosen: { borderColor: Colors.assertive },
  label: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.royal, textAlign: 'center' },
  cards: { gap: 8 },
});
