/*
 * Runs the older game's screen: it loads ranking and profile for the running event, then shows
 * either the tour or the live board. On the live board one state value names the open sheet, so a
 * single modal serves them all and two can't be open together. Board, gifts and sheets change that
 * value through callbacks.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { ModernModal, useIsInFront } from '@/components';
import { mergeMilestones, milestonesOf, progressOf } from '@/rules/game/milestones';
import { useNav } from '@/services/navigation';
import { DataStore, GameStore, UserStore } from '@/stores';
import type { Milestone } from '@/types/game';

import { Board } from './Board';
import { Challenges } from './Challenges';
import { GameTutorial } from './GameTutorial';
import { JoinAlert } from './JoinAlert';
import { MileStones } from './MileStones';
import { Leaderboard, RewardsList } from './ranking';
import { Info, MilestonePopUp, Transactions } from './sheets';

type SheetKey = 'challenges' | 'leaderboard' | 'rewards' | 'info' | 'ta' | 'PopUp';

const Game = observer(function Game({ isMember }: { isMember: boolean }) {
  const nav = useNav();
  const isInFront = useIsInFront();
  const [sheet, openSheet] = useState<SheetKey | null>(null);
  // Set together with the PopUp key and left alone on closing; the next tap replaces it.
  const [tapped, setTapped] = useState<Milestone>();
  const { gamePofile, isLoggedIn, account } = UserStore;
  const milestones = milestonesOf(GameStore.runningEvent);
  const close = () => openSheet(null);

  function milestonePressed(entry: Milestone) {
    // A visitor without any account gets no popup, while a guest does.
    if (!isLoggedIn && !account.is_guest) return;
    setTapped(entry);
    openSheet('PopUp');
  }

  // Closes the sheet before leaving, so that it isn't still open when the player comes back.
  function signUp() {
    close();
    nav.open('Register');
  }

  // The elements are built on each render, but only the one chosen by the key is handed to the
  // modal and mounted.
  const sheets = {
    challenges: <Challenges onClose={close} />,
    leaderboard: <Leaderboard onClose={close} onPressSignUp={signUp} onPressRewards={() => openSheet('rewards')} />,
    rewards: <RewardsList onClose={close} onPressSignUp={signUp} />,
    info: <Info gameMileStones={milestones} onClose={close} />,
    ta: <Transactions onClose={close} />,
    PopUp: <MilestonePopUp entry={tapped} onClose={close} />,
  };

  // The alert is drawn only for non-members, and among those anyone logged in must be a guest.
  // That is why isLoggedIn can serve as isGuest.
  return (
    <>
      <Board progress={progressOf(milestones, gamePofile)} onOpen={openSheet}>
        <MileStones
          entries={mergeMilestones(milestones, gamePofile.game_event_milestone_users)}
          milestonePressed={milestonePressed}
        />
      </Board>
      <ModernModal
        modalVisible={sheet !== null}
        ContentModal={sheet && sheets[sheet]}
        onClose={close}
        onRequestClose={close}
      />
      {isInFront && !isMember && <JoinAlert isGuest={isLoggedIn} isCovered={sheet !== null} />}
    </>
  );
});

/** The older game: a bar that fills with coins, past a gift for each milestone. */
export default observer(function GameEvent() {
  const isInFront = useIsInFront();
  const eventId = GameStore.runningEvent?.id;
  const { isLoggedIn, account } = UserStore;
  const isMember = isLoggedIn && !account.is_guest;

  // Runs again whenever the screen returns to the front, which refreshes both requests. A
  // visitor's profile is cleared first, so no earlier player's coins stay on the board; a guest's
  // is neither cleared nor loaded.
  useEffect(() => {
    if (!isInFront || !eventId) return;
    if (!isLoggedIn) UserStore.clearGameProfile();
    if (!isMember) return;
    void DataStore.getGameRanking(eventId);
    void UserStore.getGameProfile(eventId);
  }, [eventId, isInFront, isLoggedIn, isMember]);

  // Only a strict true starts the tour; a missing flag leads to the game.
  return account.gameTutorial === true ? <GameTutorial /> : <Game isMember={isMember} />;
});
