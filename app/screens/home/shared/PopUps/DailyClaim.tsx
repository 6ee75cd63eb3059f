/*
 * Shows the daily coins in a claim pop-up, whose button leads on to the game screen. Nothing is
 * sent to a server from here.
 */
import { ClaimLine, Claimpopup, Images } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';

/**
 * Feeds both the sentence and the amount, so the two can't differ.
 */
const DAILY_COINS = 5;

export function DailyClaim({ onClose }: { onClose: () => void }) {
  const { open } = useNav();

  function showProgress() {
    onClose();
    open('BetweenNavigator', { screen: 'Game' });
  }

  return (
    <Claimpopup
      text={<ClaimLine before={t('game.claim.dailyClaim1')} coin bold={`${DAILY_COINS} ${t('game.claim.tavoCoin')}`} />}
      amount={DAILY_COINS}
      image={Images.gameTreasure}
      popUpOpenLocation="coinsPopup"
      buttonText={t('game.claim.claimButton')}
      onClose={onClose}
      onPressRedeem={showProgress}
    />
  );
}
