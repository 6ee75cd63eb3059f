/*
 * Lays out a home page around the shared feed, with the parts that differ handed in as props. On
 * mount it enters the variant home and sets up loading through `useCityLoad`; the results arrive
 * through the stores, which the observer reads. Until the feed is there, or after it failed, a
 * status view takes the place of the whole scroller, and its retry runs both requests of `load`
 * again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, type ReactElement, type ReactNode } from 'react';

import { Page, Scroller, StatusView } from '@/components';
import { t } from '@/i18n';
import { variantBackdropOf } from '@/rules/home/season';
import { enterVariantHome, HomeStore, TavoHorizontalHomeStore } from '@/stores';
import type { AdBanner, Bucket } from '@/types/home';

import { BloggerSlider } from '../shared/blog/BloggerSlider';
import { BlogTitle } from '../shared/blog/teasers';
import { ParentCategorySlider } from '../shared/categories';
import { useCityLoad } from '../shared/feedParts';
import { SeasonalBackdrop } from '../shared/main/SeasonalBackdrop';
import { PopUps } from '../shared/PopUps';
import { Section } from '../shared/Section';
import { useHomeInFront } from '../shared/useHomeInFront';

/** The teasers and the list of all posts read the horizontal feed's posts. */
const load = () => Promise.all([HomeStore.getTavoHomeData(), TavoHorizontalHomeStore.getblogPosts()]);

type Props = {
  header: ReactElement;
  adverts: (headerAdverts: AdBanner[]) => ReactNode;
  /**
   * Rendered as a component, not called as `adverts` is. Pass a function defined once: a new one
   * at each render would remount every row and lose its state.
   */
  row: (props: { bucket: Bucket }) => ReactNode;
  teaser: ReactNode;
  takeOver?: ReactElement | null;
};

/** What `HomeA` and `HomeB` have in common: the feed of `HomeStore`. */
export const VariantHome = observer(function VariantHome({ header, adverts, row: Row, teaser, takeOver }: Props) {
  const { loadingHomeDate: loading, failed, adBanners, buckets, collections } = HomeStore;
  // The empty list runs this once per mount, and what `enterVariantHome` returns serves as the
  // clean-up.
  useEffect(() => enterVariantHome(), []);
  useHomeInFront();
  useCityLoad(load);

  // Buckets of a kind other than 'default' draw nothing, but still count in the index used as key.
  // The pop-ups stand outside the condition, so they stay mounted while the feed loads.
  return (
    <Page header={header}>
      {loading || failed ? (
        <StatusView load={{ loading, failed, reload: load }} />
      ) : (
        <Scroller>
          <SeasonalBackdrop choose={variantBackdropOf} />
          {adverts(adBanners.filter(({ kind }) => kind === 'header'))}
          <ParentCategorySlider />
          {buckets.map((bucket, index) => bucket.kind === 'default' && <Row key={index} bucket={bucket} />)}
          <Section title={t('home.collections')}>
            <BloggerSlider type="collection" data={collections} />
          </Section>
          <BlogTitle link={t('shared.seeAll')} />
          {teaser}
        </Scroller>
      )}
      <PopUps survey={HomeStore} loading={loading} takeOver={takeOver} />
    </Page>
  );
});
