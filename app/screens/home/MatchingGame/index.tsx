/*
 * Lays out the matching game as two columns of cards and passes taps on to `useCardGame`, which
 * owns the board and the phase. The columns differ only in the entries of a table, so one piece of
 * markup draws both. The phase decides whether taps count, which cards shrink away and when the
 * reward is shown.
 */
import { useState } from 'react';
import { Image, StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { Colors, FontFamily, Page, Text, Touchable, useClearance } from '@/components';
import { t } from '@/i18n';
import { CARDS_IN_COLUMN } from '@/rules/game/cards';
import { DinCards, GameImages, NumsCards } from '@/theme/game';

import { CARD_MARGIN, ListRow } from './ListRow';
import { Reward } from './Reward';
import { useCardGame } from './useCardGame';

/**
 * The upper limit; `fit` makes the cards smaller where there is less room.
 */
const CARD_SIZE = 150;

/**
 * `cards` and `choice` are keys of the board, and `move` is the action sent for a tap. `as const`
 * keeps them as literals, so the compiler can check them against the board and `choose`.
 */
const columns = [
  { deck: DinCards, cards: 'dinCards', choice: 'selectedDin', move: 'select-din', label: 'game.cards.picture' },
  { deck: NumsCards, cards: 'numsCards', choice: 'selectedNum', move: 'select-num', label: 'game.cards.number' },
] as const;

/** A counting game: each picture belongs to the number of things on it. */
export default function Game() {
  const { board, phase, choose, replace, closeResult, reset } = useCardGame();
  // Locks the cards and the reset in every phase but "playing", so the board can't change while a
  // matched pair is being replaced.
  const isLocked = phase !== 'playing';
  const clearance = useClearance();
  // A small phone gets smaller cards, so that a child never has to scroll for the pair.
  const [size, setSize] = useState(0);
  // The tighter of height and width decides. If the width does, 300 gives 300 / 2 - 20 = 130,
  // while 360 gives 160, which is cut to 150. Without any room the earlier size is kept.
  const fit = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const room = Math.min(layout.height / CARDS_IN_COLUMN, layout.width / columns.length) - 2 * CARD_MARGIN;
    if (room > 0) setSize(Math.min(CARD_SIZE, room));
  };

  // An id with no card in its deck is left out by the `flatMap`. Both chosen cards shrink, but
  // only the picture column passes `replace`, so a pair is replaced once and not twice.
  return (
    <Page>
      <Image aria-hidden source={GameImages.background.src} resizeMode="cover" style={styles.background} />
      <Touchable disabled={isLocked} hitSlop={6} onPress={reset} style={styles.reset}>
        <Text style={styles.resetTitle}>Reset</Text>
      </Touchable>
      <View onLayout={fit} style={[styles.board, { marginBottom: clearance }]}>
        {columns.map(({ deck, cards, choice, move, label }) => (
          <View key={cards} style={{ width: size }}>
            {board[cards]
              .flatMap((id) => deck.find((card) => card.id === id) ?? [])
              .map(({ id, image }) => (
                <ListRow
                  key={id}
                  image={image}
                  label={t(label, { number: id })}
                  size={size}
                  isChosen={id === board[choice]}
                  disabled={isLocked}
                  remove={phase === 'removing' && id === board[choice]}
                  onRemoved={cards === 'dinCards' ? replace : undefined}
                  onPress={() => choose(move, id)}
                />
              ))}
          </View>
        ))}
      </View>
      {phase === 'result' && board.selectedDin !== 0 && <Reward id={board.selectedDin} onDone={closeResult} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', width: '100%', height: '100%' },
  reset: {
    alignSelf: 'center',
    marginTop: 10,
    paddingVertical: 8,
    paddingHorizontal: 28,
    borderRadius: 20,
    backgroundColor: Colors.titleText10,
  },
  resetTitle: { fontFamily: FontFamily.galindo, fontSize: 16, color: Colors.assertiveLight2 },
  board: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
