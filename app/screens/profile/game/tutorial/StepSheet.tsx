/*
 * Draws the card of one tour step: picture, texts, progress dots and buttons. It holds no state:
 * the caller passes the place and the count, and a press hands back a new place through `onMove`
 * or ends the tour through `removeTutorial`. `StepSheet` splits its props into the card's content
 * and the moves, and passes the moves on whole to `FooterButtons`.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Icon, Spoken, Text, Touchable, type Picture } from '@/components';
import { t } from '@/i18n';

import { look } from '../shared/look';
import { Pill } from '../shared/parts';

/**
 * Each part may be missing, and the sheet then leaves out its element.
 */
export type StepCard = {
  img?: Picture;
  title?: string;
  description?: string;
  /** In bold, under the description. */
  claim?: string;
};

/**
 * `place` counts from 0, so the last step is `count - 1`.
 */
type Moves = {
  place: number;
  count: number;
  /** Offers "Previous", which takes the place of "Skip" in the row. */
  canGoBack?: boolean;
  /**
   * The buttons ask only for a neighbouring place within the list: "Previous" is absent at 0, and
   * the last step has no move forward.
   */
  onMove: (place: number) => void;
  removeTutorial: () => void;
};

/**
 * The row holds two buttons at most. With `canGoBack` they are "Previous" and "Next", and "Skip"
 * becomes a plain text below. Without it they are "Next" and "Skip". The last step offers no
 * "Skip", as its finish button calls the same `removeTutorial`.
 */
function FooterButtons({ place, count, canGoBack, onMove, removeTutorial }: Moves) {
  // With 5 steps this is true at place 4.
  const isLast = place === count - 1;
  const skip = t('game.tutorial.skipButton');
  return (
    <>
      <View style={styles.buttons}>
        {canGoBack && place > 0 && (
          <Pill
            title={t('game.tutorial.prevButton')}
            color="gray"
            onPress={() => onMove(place - 1)}
            style={styles.button}
          />
        )}
        <Pill
          title={t(isLast ? 'game.tutorial.finishButton' : 'game.tutorial.nextButton')}
          color={canGoBack ? Colors.assertive : Colors.positive}
          onPress={isLast ? removeTutorial : () => onMove(place + 1)}
          style={styles.button}
        />
        {!isLast && !canGoBack && <Pill title={skip} onPress={removeTutorial} style={styles.button} />}
      </View>
      {!isLast && canGoBack && (
        <Touchable hitSlop={8} onPress={removeTutorial} style={styles.skip}>
          <Text style={look.text}>{skip}</Text>
        </Touchable>
      )}
    </>
  );
}

/**
 * The dots fill up to and including the current place: at place 2 of 5, three are orange and two
 * grey. They are hidden from screen readers. `Spoken` gets the texts that are present, one to a
 * line, so a missing title leaves no blank line.
 */
export function StepSheet({ img, title, description, claim, ...moves }: StepCard & Moves) {
  return (
    <View style={[styles.card, look.raised]}>
      {img && <Icon icon={img} />}
      <View role="status" style={styles.texts}>
        {!!title && <Text style={[styles.text, look.bold, styles.title]}>{title}</Text>}
        {!!description && <Text style={styles.text}>{description}</Text>}
        {!!claim && <Text style={[styles.text, look.bold]}>{claim}</Text>}
        <Spoken text={[title, description, claim].filter(Boolean).join('\n')} />
      </View>
      <View aria-hidden style={look.row}>
        {Array.from({ length: moves.count }, (_, place) => (
          <View key={place} style={[styles.dot, place <= moves.place && styles.passed]} />
        ))}
      </View>
      <FooterButtons {...moves} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '90%',
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: 30,
    borderWidth: 3,
    borderColor: Colors.gameYellowBorder,
    backgroundColor: Colors.light,
  },
  texts: { gap: 6 },
  text: { fontSize: 14, lineHeight: 21, color: Colors.dark, textAlign: 'center' },
  title: { fontSize: 16, color: Colors.gameMainBorder },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.greyBoarder },
  passed: { backgroundColor: Colors.gameOrange },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', gap: 12 },
  button: { minWidth: '42%' },
  skip: { paddingHorizontal: 20, paddingVertical: 4 },
});
