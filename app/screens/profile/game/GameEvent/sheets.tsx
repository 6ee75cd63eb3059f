/*
 * Fills three sheets of the older game: the coin history, the help and the popup of a tapped gift.
 * The first two sit in the common panel, while the popup brings its own frame.
 */
import { observer } from 'mobx-react-lite';

import { ClaimLine, Claimpopup, Colors, Images } from '@/components';
import { t } from '@/i18n';
import { UserStore } from '@/stores';
import type { Milestone } from '@/types/game';

import { InfoTabs } from '../shared/InfoTabs';
import { InfoCoins, InfoRewards, TaCard } from '../shared/tables';
import { Panel } from './Panel';

type Closable = { onClose: () => void };

/**
 * Reads the transactions during render, so a new list in the store redraws the sheet while it is
 * open.
 */
export const Transactions = observer(function Transactions({ onClose }: Closable) {
  return (
    <Panel title={t('game.transactions.history')} emblem={Images.ganeCoin} onClose={onClose}>
      <TaCard data={UserStore.gameTransactions} />
    </Panel>
  );
});

/**
 * Needs no observer of its own for the milestones, as the parent hands them down.
 */
export function Info({ gameMileStones, onClose }: Closable & { gameMileStones: Milestone[] }) {
  return (
    <Panel title={t('game.info.title')} emblem={Images.gameQuestionHeader} height={480} onClose={onClose}>
      <InfoTabs
        coins={<InfoCoins />}
        rewards={<InfoRewards gameMileStones={gameMileStones} />}
        tabStyle={{ minHeight: 34, backgroundColor: Colors.gameGreyButtons }}
        chosenColor={Colors.positive}
      />
    </Panel>
  );
}

/**
 * The entry is undefined until a gift has been tapped, so the fallbacks print nothing in place of
 * the word undefined. Coins of 0 still show as 0. Both handlers just close the popup; nothing is
 * redeemed here.
 */
export function MilestonePopUp({ entry, onClose }: Closable & { entry?: Milestone }) {
  return (
    <Claimpopup
      isMileStonePopup
      text={<ClaimLine before={`${entry?.coins ?? ''}`} coin />}
      text2={<ClaimLine bold={entry?.promo_code?.name ?? ''} />}
      image={Images.gameTreasure}
      buttonText="ok"
      popUpOpenLocation="coinsPopup"
      amount={5}
      onClose={onClose}
      onPressRedeem={onClose}
    />
  );
}
