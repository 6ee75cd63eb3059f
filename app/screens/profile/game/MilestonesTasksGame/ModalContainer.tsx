/*
 * Shows the sheets of the game with tasks in one overlay: a milestone's details, the help or the
 * coin history. The caller holds a single content value; null hides the overlay, and any other
 * value picks the body by its type. The frame takes no data from the stores, and the body reads
 * coins and transactions itself, so a change there redraws only the body.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Backdrop, Colors, Constants, Overlay, Text } from '@/components';
import { t } from '@/i18n';
import { targetsOf } from '@/rules/game/milestones';
import { UserStore } from '@/stores';
import type { Milestone } from '@/types/game';

import { InfoTabs } from '../shared/InfoTabs';
import { look } from '../shared/look';
import { Cross } from '../shared/parts';
import { InfoCoins, TaCard, type TableStyles } from '../shared/tables';
import { MilestoneInfo, Rewards } from './MilestoneInfo';

/**
 * Only the milestone's variant carries data, and the switch on type is what lets the code reach
 * info. The challenge is the number printed in the title, so the caller has to add it to the
 * record.
 */
export type ModalContent =
  { type: 'milestoneInfo'; info: Milestone & { challenge: number } } | { type: 'gameInfo' | 'history' };

/**
 * Overrides for the shared tables: no styling for the frame, and a border around each row instead.
 */
const plain: TableStyles = {
  frame: {},
  row: { marginBottom: 8, borderWidth: 1, borderColor: Colors.greyBoarder, borderRadius: 16 },
  amount: { ...look.playful, fontSize: 20 },
};
/**
 * The spread is shallow, so amount is replaced as a whole and has to take in look.playful again;
 * giving only the size would lose the font.
 */
const plainCoins: TableStyles = { ...plain, amount: { ...look.playful, fontSize: 25 } };

/**
 * Returns a fragment, so title and body become direct children of the card. A scroll view in the
 * body can then shrink against the card's height.
 */
function Titled({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <>
      <View style={styles.titleLine}>
        <Text role="heading" style={[look.playful, styles.title]}>
          {title}
        </Text>
      </View>
      {children}
    </>
  );
}

/**
 * A component of its own so that the stores are read only while there is content to show.
 */
const Content = observer(function Content({ content, onClose }: { content: ModalContent; onClose: () => void }) {
  // Each type of ModalContent has its case and there is no default, so a new type needs a branch
  // here or the sheet stays empty.
  switch (content.type) {
    case 'milestoneInfo':
      // The index is enough as a key, since the rows hold no state of their own here. The rewards
      // stand outside the scroll view and stay in sight however many targets there are.
      return (
        <Titled title={`${t('game.challenge')} #${content.info.challenge}`}>
          <ScrollView>
            {targetsOf(content.info, UserStore.gamePofile.coins).map((target, place) => (
              <MilestoneInfo key={place} {...target} />
            ))}
          </ScrollView>
          <Rewards info={content.info} />
        </Titled>
      );
    case 'gameInfo':
      // No rewards are passed to the tabs here, unlike in the older game's help. The tabs also get
      // onClose, so they can close the sheet from within.
      return (
        <Titled title={t('game.info.title')}>
          <View style={styles.tabs}>
            <InfoTabs
              coins={<InfoCoins customStyles={plainCoins} />}
              tabStyle={styles.tab}
              chosenColor={Colors.gameAssertive}
              onClose={onClose}
            />
          </View>
        </Titled>
      );
    case 'history':
      return (
        <Titled title={t('game.transactions.history')}>
          <TaCard data={UserStore.gameTransactions} customStyles={plain} />
        </Titled>
      );
  }
});

type Props = { modalContent: ModalContent | null; closeModalHandler: () => void };

/** The one sheet of the game with tasks. */
export function ModalContainer({ modalContent, closeModalHandler }: Props) {
  // The same handler serves the cross, the system's request to close and the content.
  return (
    <Overlay visible={modalContent !== null} onRequestClose={closeModalHandler}>
      <Backdrop />
      <View style={styles.middle}>
        <View style={styles.sheet}>
          <Cross onPress={closeModalHandler} />
          <View style={styles.card}>
            {modalContent && <Content content={modalContent} onClose={closeModalHandler} />}
          </View>
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The sheet takes at most 85 percent of the height, 680 of 800. Card and tabs can shrink, so tall
 * content gives way inside that limit instead of growing past it; the 370 of the tabs is a wish
 * and not a minimum.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  sheet: { width: '90%', maxHeight: '85%' },
  card: {
    flexShrink: 1,
    padding: 0.055 * Constants.width,
    borderRadius: 30,
    borderWidth: 3,
    borderColor: Colors.gameYellowBorder,
    backgroundColor: Colors.light,
  },
  titleLine: { paddingBottom: 8, borderBottomWidth: 1, borderColor: Colors.gameGrayBorder },
  title: {
    fontSize: 30,
    textAlign: 'center',
    textShadowColor: Colors.gameGreyBackground,
    textShadowOffset: { width: 0, height: 1.5 },
    textShadowRadius: 1,
  },
  tabs: { flexShrink: 1, height: 370, marginTop: 14 },
  tab: { minHeight: 40, borderWidth: 1, borderColor: Colors.greyBoarder },
});
