import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect } from 'react';

import { useIsInFront } from '@/components';
import { PopUpsStore, type SurveyHolder } from '@/stores';
import type { TakeOverAd } from '@/types/feed';

import { PopUps } from './PopUps';

function TakeOverRoute({ advert }: { advert: TakeOverAd }) {
  useEffect(() => PopUpsStore.openTakeOver(advert), [advert]);
  return null;
}

type Props = { feed: SurveyHolder & { takeOverAd: TakeOverAd | null }; loading: boolean };

/** The pop-ups of the two feeds, whose take-over advert is a route. */
export const FeedPopUps = observer(function FeedPopUps({ feed, loading }: Props) {
  const isInFront = useIsInFront();
  // Before the effect above, which may open an advert that has waited for this return.
  useLayoutEffect(() => {
    if (isInFront) PopUpsStore.closeTakeOver(feed.takeOverAd);
  }, [isInFront, feed]);

  const advert = feed.takeOverAd;
  const takeOver = advert && PopUpsStore.isTakeOverDue(advert) && <TakeOverRoute advert={advert} />;
  return <PopUps survey={feed} loading={loading} takeOver={takeOver} />;
});
