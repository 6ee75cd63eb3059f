import { observer } from 'mobx-react-lite';

import { AdsBanner, ClaimLine, Claimpopup, Images, ModernModal, useIsInFront } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { DataStore, MainHomeStore, UserStore } from '@/stores';

const DAILY_COINS = 5;

const closeClaim = () => DataStore.set({ app_oppend_action: false });

function DailyClaim() {
  const { open } = useNav();

  function showProgress() {
    closeClaim();
    open('BetweenNavigator', { screen: 'Game' });
  }

  const claim = (
    <Claimpopup
      text={<ClaimLine before={t('game.claim.dailyClaim1')} coin bold={`${DAILY_COINS} ${t('game.claim.tavoCoin')}`} />}
      amount={DAILY_COINS}
      image={Images.gameTreasure}
      popUpOpenLocation="coinsPopup"
      buttonText={t('game.claim.claimButton')}
      onClose={closeClaim}
      onPressRedeem={showProgress}
    />
  );
  return <ModernModal modalVisible ContentModal={claim} onClose={closeClaim} onRequestClose={closeClaim} />;
}

/** One at a time, since iOS shows no second modal, and none over another screen: the rest wait their turn. */
export const PopUps = observer(function PopUps() {
  const isInFront = useIsInFront();
  const { takeOver } = MainHomeStore;
  if (!isInFront) return null;
  if (DataStore.app_oppend_action && (UserStore.isLoggedIn || UserStore.account.is_guest)) return <DailyClaim />;
  if (!takeOver) return null;
  return (
    <AdsBanner
      key={MainHomeStore.closedTakeOvers.length}
      type="over"
      ad={takeOver}
      onClose={() => MainHomeStore.closeTakeOver(takeOver)}
    />
  );
});
