/*
 * Draws the badge trail and keeps the one piece of local state that decides which dialog lies over
 * it. The running event from GameStore supplies the id and the title, while coins and milestones
 * come from the profile that UserStore fetches for that id. milestonesOf turns the profile's event
 * into badges, and a press on a badge, the question mark or the footer's history stores a content
 * object that ModalContainer receives. Setting it back to null closes the dialog. The component is
 * an observer, so a store change redraws it without further wiring.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Colors, Page, Text, Touchable, useIsInFront } from '@/components';
import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { milestonesOf } from '@/rules/game/milestones';
import { eventName } from '@/rules/game/texts';
import { GameStore, UserStore } from '@/stores';
import { GameImages } from '@/theme/game';

import { GameHeader } from '../shared/GameHeader';
import { look } from '../shared/look';
import { Climb } from '../shared/parts';
import { tasksSteps } from '../tutorial/steps';
import { Anchor, Tutorial } from '../tutorial/Tutorial';
import { GameFooter } from './GameFooter';
import { Milestone } from './Milestone';
import { ModalContainer, type ModalContent } from './ModalContainer';

/** The badges have popped in by then. */
const TOUR_DELAY_MS = 3000;

/** The game with tasks: a ladder of badges up a trail. */
export default observer(function MilestonesTasksGame() {
  const isInFront = useIsInFront();
  const [content, openModal] = useState<ModalContent | null>(null);
  const event = GameStore.runningEvent;
  const eventId = event?.id;
  // Only the profile's copy of the event knows this player's progress.
  const { coins, game_event } = UserStore.gamePofile;

  // Fetches again each time the screen comes to the front, not just on mounting, so coins earned
  // elsewhere show up on return. Without a running event there is no id and nothing is requested.
  useEffect(() => {
    if (isInFront && eventId) void UserStore.getGameProfile(eventId);
  }, [eventId, isInFront]);

  // The index follows the order of milestonesOf, and challenge counts from 1: the badge at index 0
  // opens its details as challenge 1. The ladder's column-reverse then puts that badge at the
  // bottom, which is where Climb scrolls to.
  const badges = milestonesOf(game_event).map((milestone, index) => (
    <Milestone
      key={milestone.id}
      mileStone={milestone}
      index={index}
      coins={coins}
      onPress={() => openModal({ type: 'milestoneInfo', info: { ...milestone, challenge: index + 1 } })}
    />
  ));

  return (
    <Tutorial steps={tasksSteps()} canGoBack startTime={TOUR_DELAY_MS} isCovered={content !== null}>
      <Page header={null} style={styles.page}>
        <Image aria-hidden source={GameImages.background.src} resizeMode="cover" style={look.cover} />
        <GameHeader title={event?.name_ar ? eventName(event, direction.isRTL) : 'game event'} style={styles.header} />
        <View style={look.fill}>
          <Climb>
            <View style={styles.ladder}>{badges}</View>
          </Climb>
          <Anchor step={4} style={styles.point} />
          <Anchor step={1} style={styles.corner}>
            <Touchable
              aria-label={t('game.info.title')}
              onPress={() => openModal({ type: 'gameInfo' })}
              style={[styles.info, look.raised]}
            >
              <Text style={[look.playful, styles.mark]}>{direction.isRTL ? '؟' : '?'}</Text>
            </Touchable>
          </Anchor>
        </View>
        <GameFooter coins={coins} openHistory={() => openModal({ type: 'history' })} />
        <ModalContainer modalContent={content} closeModalHandler={() => openModal(null)} />
      </Page>
    </Tutorial>
  );
});

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  header: { minHeight: 90, borderBottomStartRadius: 10, borderBottomEndRadius: 10 },
  ladder: { flexDirection: 'column-reverse', gap: 8, paddingVertical: 12 },
  point: { position: 'absolute', top: 0, width: 1, height: 1 },
  corner: { position: 'absolute', top: 10, start: 10 },
  info: {
    width: 62,
    height: 62,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 31,
    borderWidth: 3,
    borderColor: Colors.gameOrange,
    backgroundColor: Colors.light,
  },
  mark: { fontSize: 44, lineHeight: 56 },
});
