/*
 * Praises the player over the whole game and shows the result picture that belongs to the matched
 * card. It holds no state: it is visible for as long as the game mounts it, and the button only
 * calls `onDone`, after which the game goes on to its next phase.
 */
import { StyleSheet, View } from 'react-native';

import { Backdrop, Colors, FontFamily, Icon, leftToRight, Overlay, Text, Touchable } from '@/components';
import type { CardId } from '@/rules/game/cards';
import { ResultImages } from '@/theme/game';

/**
 * `id` must be that of a real card, as it indexes `ResultImages`. The game therefore mounts this
 * only with a choice other than 0.
 */
export function Reward({ id, onDone }: { id: CardId; onDone: () => void }) {
  return (
    <Overlay visible>
      <View style={styles.screen}>
        <Backdrop />
        <View style={styles.panel}>
          <Text style={styles.praise}>{leftToRight('Awesome you are Amazing!! 👏🏻 🎉')}</Text>
          <Icon icon={ResultImages[id]} size={200} style={styles.picture} />
          <Touchable onPress={onDone} style={styles.button}>
            <Text style={styles.done}>Done</Text>
          </Touchable>
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The praise is fixed English text, so its writing direction is set and doesn't follow the app's
 * language.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  panel: {
    maxWidth: 335,
    alignItems: 'center',
    padding: 20,
    borderRadius: 24,
    borderWidth: 4,
    borderColor: Colors.gameOrange,
    backgroundColor: Colors.light,
  },
  praise: {
    fontFamily: FontFamily.galindo,
    fontSize: 24,
    textAlign: 'center',
    writingDirection: 'ltr',
    color: Colors.gameGreenText,
  },
  picture: { marginVertical: 14 },
  button: { paddingVertical: 12, paddingHorizontal: 56, borderRadius: 28, backgroundColor: Colors.assertive },
  done: { fontFamily: FontFamily.galindo, fontSize: 22, color: Colors.light },
});
