/*
 * Draws the top block of the member menu, with the photo intro, the wallet button and the rank
 * button. The intro needs a positive level maximum and the wallet button the store's consent,
 * while the rank button is always there.
 */
import { observer } from 'mobx-react-lite';

import { askForPhoto, ButtonCta, ImgIntro } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { photoOf } from '@/rules/account/profile';
import { Segment } from '@/services/analytics';
import { ConfigStore, UserStore } from '@/stores';

import { StarryBlock } from './rows';

/** A member's photo, wallet and rank. */
export const Standing = observer(function Standing() {
  const nav = useNav();
  // nextLevel is absent when no further level exists; the rank button then changes both its label
  // and its title to the present level.
  const { account, currency, nextLevel } = UserStore;
  // Read once, so the button and the tracking event state the same balance.
  const amount = ConfigStore.wallet_balance;

  function openWallet() {
    Segment.track('walletSelected', { source: 'profile', amount, currency });
    nav.open('Wallet');
  }

  // The fallback for the level's name keeps the word "undefined" out of the subtitle. setPhoto is
  // passed as a bare function, so it must work without being called on the store.
  return (
    <StarryBlock>
      {Number(account.points_level.max) > 0 && (
        <ImgIntro
          large
          percentage={UserStore.tillNextLevel}
          title={account.name}
          subtitle={`${account.points_level.name ?? ''}!`}
          photo={{ uri: photoOf(account) }}
          onPress={() => askForPhoto(t('profile.change_photo'), UserStore.setPhoto)}
        />
      )}
      {UserStore.showsWallet && (
        <ButtonCta
          color="positive"
          icon="money_case"
          iconWidth={20}
          label={t('wallet.balance')}
          title={UserStore.priceText(amount, 'shortCodeFirst')}
          action={t('wallet.wallet')}
          onPress={openWallet}
        />
      )}
      <ButtonCta
        color="assertive"
        icon="badge"
        iconWidth={27}
        label={t(nextLevel ? 'profile.next_rank' : 'profile.current_rank')}
        title={(nextLevel ?? account.points_level).name}
        action={t('profile.progress')}
        onPress={() => nav.open('Points')}
      />
    </StarryBlock>
  );
});
