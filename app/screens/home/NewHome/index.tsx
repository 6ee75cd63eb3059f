/*
 * Draws a home page whose rows run between Opening and CollectionsAndBlog, with floating buttons
 * and pop-ups as their siblings. The page and its wallet button observe the stores, so a change in
 * what they read redraws them. Rows is handed report, which sends an activity to analytics as
 * selected.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { HeaderButton, Page, useClearance } from '@/components';
import { selectionOf } from '@/rules/activity/cards';
import { Segment } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { ConfigStore, DataStore, MainHomeStore, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { CONTACT_BUTTON_ROOM, openWallet } from '../shared/feedParts';
import { Rows } from '../shared/main/Rows';
import { CollectionsAndBlog } from '../shared/main/sections';
import { TopBar } from '../shared/main/TopBar';
import { FloatingButtons } from './Floating';
import { Opening } from './Opening';
import { PopUps } from './PopUps';

const report = (activity: Activity) =>
  void Segment.track('activitySelected', { ...selectionOf(activity), source: 'home' });

const WalletButton = observer(function WalletButton() {
  const nav = useNav();
  // An empty account name hides the button. The return stays below useNav because hooks must run
  // on every render.
  if (!UserStore.account.name) return null;

  const { walletBalance: amount } = DataStore;
  return (
    <HeaderButton
      title={UserStore.priceText(amount, 'shortCodeFirst')}
      testID="searchButton"
      onPress={() => openWallet(nav, { amount })}
    />
  );
});

export default observer(function NewHome() {
  const clearance = useClearance();
  // The buttons stay at least 20 from the bottom, and the rows get only the shortfall as extra
  // room: a clearance of 0 gives bottom 20 and 20 more room, a clearance of 34 gives bottom 34 and
  // none.
  const bottom = Math.max(clearance, 20);
  const { loadsEnded } = ConfigStore;
  // Runs on mount and again whenever loadsEnded changes.
  useEffect(() => MainHomeStore.arrive(), [loadsEnded]);

  return (
    <Page header={<TopBar right={<WalletButton />} />}>
      <Rows
        opening={Opening}
        closing={CollectionsAndBlog}
        room={CONTACT_BUTTON_ROOM + bottom - clearance}
        report={report}
      />
      <FloatingButtons bottom={bottom} />
      <PopUps />
    </Page>
  );
});
