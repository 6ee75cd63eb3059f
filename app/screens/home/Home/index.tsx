/*
 * Puts a home page together from shared parts: a top bar with search, and `Rows`, which is given
 * what opens and closes it and how to report a pressed activity. The parts read the stores
 * themselves, so hardly anything is passed down. The current city decides whether the chat button
 * shows and is one of the conditions for the balance in the greeting.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { HeaderButton, Page, useClearance, WhatsappIcon } from '@/components';
import { t } from '@/i18n';
import { viewedOf } from '@/rules/activity/contentView';
import { isCityIn } from '@/rules/cityGroups';
import { Segment, trackContentView } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { ConfigStore, enterOlderHome, ExpStore, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { CONTACT_BUTTON_ROOM } from '../shared/feedParts';
import { Rows } from '../shared/main/Rows';
import { CollectionsAndBlog, Packages } from '../shared/main/sections';
import { TopBar } from '../shared/main/TopBar';
import { takeOverAdvert, Welcome } from '../shared/main/Welcome';
import { useHomeInFront } from '../shared/useHomeInFront';
import { CategoryGrid, Shortcuts } from './searches';

/**
 * `deal` and `source` follow the spread, so they replace fields of the same name from `viewedOf`.
 */
function report(activity: Activity) {
  const viewed = { ...viewedOf(activity), deal: activity.has_deal, source: 'home' };
  void Segment.track('activitySelected', viewed);
  trackContentView(viewed, { content: 'listed' });
}

const Opening = observer(function Opening() {
  const { open } = useNav();
  const { tenant, wallet } = UserStore.account;
  const { wallet_balance: amount } = ConfigStore;
  // All four must hold. In a listed city with the right variant and a wallet, an amount of 0 still
  // leaves the greeting without a subtitle.
  const showsBalance =
    ExpStore.getExperimentVersion('wallet')?.variant === 'show_balance' &&
    isCityIn('walletInGreeting', tenant.id) &&
    !!wallet &&
    amount > 0;
  const balance = UserStore.priceText(amount, 'shortCodeFirst');

  // Reports the plain number with its currency, not the formatted `balance`.
  function openProfile() {
    void Segment.track('walletSelected', { source: 'home', amount, currency: UserStore.currency });
    open('Profile');
  }

  return (
    <>
      <Welcome subtitle={showsBalance ? t('home.wallet', { balance }) : undefined} onSubtitleClick={openProfile} />
      <Shortcuts />
      <Packages />
    </>
  );
});

/**
 * Handed to `Rows` as a component. Defined inside `Home` it would be a new one at each draw, and
 * React would mount its sections afresh.
 */
function Closing() {
  return (
    <>
      <CollectionsAndBlog />
      <CategoryGrid />
    </>
  );
}

/** The home before `NewHome`, which no route shows. It loads nothing: it draws what `DataStore` holds. */
export default observer(function Home() {
  const { open } = useNav();
  const isInFront = useHomeInFront();
  // Keeps the chat button at least 20 from the bottom: a clearance of 0 gives 20, one of 34 gives
  // 34.
  const bottom = Math.max(useClearance(), 20);
  const { tenant } = UserStore.account;
  // Runs once for each mount. The arrow passes on what `enterOlderHome` returns, so a function
  // returned there would run when the page unmounts.
  useEffect(() => enterOlderHome(), []);

  const search = (
    <HeaderButton
      title={t('shared.search')}
      icon="search"
      testID="searchButton"
      onPress={() => open('Search', { city: UserStore.cityText })}
    />
  );
  // `takeOverAdvert` is called as a plain function, and only while the home is in front, so
  // another screen isn't covered by it.
  return (
    <Page header={<TopBar right={search} />}>
      <Rows opening={Opening} closing={Closing} room={CONTACT_BUTTON_ROOM} report={report} />
      {isCityIn('chatOnOlderHome', tenant.id) && <WhatsappIcon tenant={tenant} style={{ bottom }} />}
      {isInFront && takeOverAdvert()}
    </Page>
  );
});
