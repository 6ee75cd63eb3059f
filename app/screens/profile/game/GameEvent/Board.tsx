/*
 * Lays out the game page: header, climbing field with progress bar and gifts, and a footer with
 * purse and timer. The event comes from GameStore, while progress, the gifts and the reaction to
 * presses come from the caller. Presses are passed on through onOpen with a key, and the board
 * itself opens nothing. The Anchor elements mark the places for the tutorial by step number.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Colors, Constants, Glyph, Icon, Images, Page, Text, useClearance } from '@/components';
import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { milestonesOf, SLOT_HEIGHT } from '@/rules/game/milestones';
import { eventDescription, eventName } from '@/rules/game/texts';
import { Segment } from '@/services/analytics';
import { GameStore, UserStore } from '@/stores';

import { GameHeader } from '../shared/GameHeader';
import { look } from '../shared/look';
import { Climb } from '../shared/parts';
import { Anchor } from '../tutorial/Tutorial';
import { InfoButton, Purse, RankingButton } from './controls';
import { GameTimer } from './GameTimer';
import { ProgressBar } from './ProgressBar';

/**
 * Height of the footer without the clearance below it. The info button is positioned from the same
 * number, so both move together.
 */
const FOOTER_HEIGHT = 64;

/**
 * onOpen may be left out; presses on ranking and info are then still tracked, but nothing opens.
 */
type Props = PropsWithChildren<{
  progress: number;
  logoWord?: string;
  onOpen?: (key: 'leaderboard' | 'info' | 'ta') => void;
}>;

/** The page of the older game and of its demo. The children are the gifts. */
export const Board = observer(function Board({ progress, logoWord, onOpen, children }: Props) {
  // There may be no running event, which is why the timer reads its end date with a question mark.
  const event = GameStore.runningEvent;
  const description = eventDescription(event, direction.isRTL);
  const clearance = useClearance();

  function openRanking() {
    void Segment.track('openGameRanking');
    onOpen?.('leaderboard');
  }

  function openInfo() {
    void Segment.track('openGameInfo');
    onOpen?.('info');
  }

  // An event without a description gets no empty text line in the header.
  const header = (
    <GameHeader title={eventName(event, direction.isRTL)} logoWord={logoWord} style={styles.header}>
      {!!description && <Text style={[look.text, look.bold, look.centred, styles.description]}>{description}</Text>}
    </GameHeader>
  );

  // The bar's height is the number of milestones times the slot height, so it grows by one slot
  // per milestone. The gifts wait until the game profile has loaded, while the bar is drawn at
  // once. The info button comes after the footer in order to lie above it: with a clearance of 34,
  // the footer is 98 high and the button starts at 85, so it overlaps the footer's top edge by 13.
  return (
    <Page header={header}>
      <View style={styles.field}>
        <Image aria-hidden source={Images.gameBackground.src} resizeMode="cover" style={styles.background} />
        <Climb>
          <Icon icon={Images.gameTreasure} style={styles.treasure} />
          <ProgressBar progress={progress} progressbarHeight={milestonesOf(event).length * SLOT_HEIGHT} />
          {!UserStore.loadingGamePofile && <View style={styles.column}>{children}</View>}
        </Climb>
        <View style={styles.corner}>
          <Anchor step={5}>
            <RankingButton onPress={openRanking} />
          </Anchor>
          <Anchor step={6} style={styles.point} />
        </View>
      </View>

      <View style={[styles.footer, { height: FOOTER_HEIGHT + clearance, paddingBottom: clearance }]}>
        <Anchor step={3}>
          <Purse onPress={() => onOpen?.('ta')} />
        </Anchor>
        <View>
          <View style={look.row}>
            <Glyph name="time-slot" size={14} color={Colors.assertive} />
            <Text style={styles.timeLeft}>{`${t('game.timeLeft')}: `}</Text>
          </View>
          <GameTimer date={event?.end_date} />
        </View>
      </View>
      <Anchor step={4} style={[styles.info, { bottom: FOOTER_HEIGHT + clearance - 13 }]}>
        <InfoButton onPress={openInfo} />
      </Anchor>
    </Page>
  );
});

/**
 * The background's offsets are half of its extra size, 2% of 4% and 3% of 6%, which keeps it
 * centred. The treasure scales with the screen: at a width of 400 it is 136 by 108. The point
 * style gives the childless anchor of step 6 a size of its own. The footer's larger end padding
 * leaves room for the info button.
 */
const styles = StyleSheet.create({
  header: { minHeight: 133, paddingBottom: 6, borderBottomWidth: 2, borderColor: Colors.gameMainBorder },
  description: { alignSelf: 'center', width: '70%', color: Colors.gameMainBorder },
  field: { flex: 1, overflow: 'hidden' },
  // Larger than the field, which cuts off the picture's round corners.
  background: { position: 'absolute', top: '-2%', start: '-3%', width: '106%', height: '104%' },
  treasure: {
    position: 'absolute',
    bottom: 18,
    end: '5%',
    width: 0.34 * Constants.width,
    height: 0.27 * Constants.width,
  },
  column: { position: 'absolute', bottom: 64, width: '100%', alignItems: 'center' },
  corner: { position: 'absolute', top: 27, end: '2%', alignItems: 'center' },
  point: { width: 1, height: 1 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingStart: 16,
    paddingEnd: 56,
    borderTopWidth: 2,
    borderColor: Colors.gameSand,
  },
  timeLeft: { fontSize: 13, color: Colors.assertive },
  info: { position: 'absolute', end: 20 },
});
