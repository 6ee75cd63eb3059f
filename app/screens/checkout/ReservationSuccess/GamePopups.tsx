/*
 * Announces game winnings in one modal whose content follows `shown`. Closing the coins popup
 * moves on to the cashback if there is some, and closing the cashback ends at null, which hides
 * the modal.
 */
import { useState } from 'react';

import { ClaimLine, Claimpopup, Images, ModernModal } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';

type Props = { coins: number; cashback: number };

/** The coins won, then the game's cashback, which is never announced alone. */
export function GamePopups({ coins, cashback }: Props) {
  const nav = useNav();
  // Read once, at mount. Coins 10 and cashback 5 run through 'coins', 'cashback' and null, while
  // coins 0 and cashback 5 start at null and show nothing.
  const [shown, show] = useState<'coins' | 'cashback' | null>(coins > 0 ? 'coins' : null);
  const isCoins = shown === 'coins';
  const won = isCoins
    ? `${coins} ${t('game.claim.tavoCoin')}`
    : `${cashback} ${t('game.claim.dailyClaim2')} ${t('game.claim.dailyClaim3')}`;

  function openGame() {
    // Goes straight to null, so claiming the coins skips the cashback popup.
    show(null);
    nav.open('BetweenNavigator', { screen: 'Game' });
  }

  // One modal for both: iOS presents no modal while another is still leaving.
  return (
    <ModernModal
      modalVisible={shown !== null}
      ContentModal={
        shown && (
          <Claimpopup
            key={shown}
            text={<ClaimLine before={t('game.claim.dailyClaim1')} coin={isCoins} bold={won} />}
            image={isCoins ? Images.gameTreasure : Images.gameWallet}
            amount={coins}
            buttonText={t('game.claim.claimButton')}
            popUpOpenLocation="cashbackPopup"
            onClose={() => show(isCoins && cashback > 0 ? 'cashback' : null)}
            onPressRedeem={openGame}
          />
        )
      }
    />
  );
}
