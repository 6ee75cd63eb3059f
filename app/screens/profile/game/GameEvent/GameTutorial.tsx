/*
 * Draws the older game's board under a guided tour, using demo entries made from the running
 * event's milestones and one gift that is always the same. No gift gets a press handler here, so
 * all of them are disabled.
 */
import { observer } from 'mobx-react-lite';

import { direction } from '@/platform/direction';
import { calculateProgress, demoMilestones, milestonesOf } from '@/rules/game/milestones';
import { GameStore, UserStore } from '@/stores';

import { milestonesSteps } from '../tutorial/steps';
import { Tutorial } from '../tutorial/Tutorial';
import { Board } from './Board';
import { Gift, MileStones } from './MileStones';

/**
 * Stands after the milestones and is the one gift here with tour anchors: step 1 on its prize,
 * step 2 on its coins.
 */
const DEMO_BOX = { id: 0, coins: 50, promo_code: { name: 'Discount 5%' } };

/** The tour, over a demo of the game whose controls open nothing. */
export const GameTutorial = observer(function GameTutorial() {
  const milestones = milestonesOf(GameStore.runningEvent);
  return (
    <Tutorial steps={milestonesSteps()}>
      <Board
        progress={calculateProgress(milestones, UserStore.gamePofile)}
        logoWord={direction.isRTL ? 'تافو' : undefined}
      >
        <MileStones entries={demoMilestones(milestones)} />
        <Gift entry={DEMO_BOX} prizeStep={1} coinsStep={2} />
      </Board>
    </Tutorial>
  );
});
