/*
 * Shows adverts as a looping carousel. `AdvertSwiper` knows only slides with a source and a press
 * handler, so adverts of different shapes can share it: the caller maps its own kind to slides and
 * decides what a tap does. `TavoAdsBanner` does this for the feed's adverts, with tracking before
 * the link is followed.
 */
import { StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { navigationHandler } from '@/services/adLinks';
import { Segment } from '@/services/analytics';
import { imageKitSource } from '@/services/pictures';
import { Colors, Constants } from '@/theme';
import type { FeedAd } from '@/types/feed';

import { Pager } from '../kit/Pager';
import { RemoteImage } from '../kit/RemoteImage';
import { Touchable } from '../kit/Touchable';
import { Video } from '../kit/Video';

const TURNS_AFTER_SECONDS = 6;

type Slide = { name?: string | null; source?: string | null; onPress: () => void };

/** Pictures and short videos (".mp4") as wide as the window, which turn by themselves. */
export function AdvertSwiper({ slides, isLarge }: { slides: Slide[]; isLarge?: boolean }) {
  // Keeps a shape of 1350 by 540, or by 640 when large, at any window width. A window of 405 gives
  // a factor of 0.3, hence a height of 162 or 192.
  const height = (Constants.width / 1350) * (isLarge ? 640 : 540);
  // Only the slide that is shown plays its video. The ending is looked for anywhere in the
  // address, so a query after ".mp4" does no harm, and a slide without a source takes the picture
  // branch.
  const draw = ({ name, source, onPress }: Slide, _: number, isShown: boolean) => (
    <Touchable aria-label={name || t('a11y.advert')} onPress={onPress} style={{ height }} pressedStyle={styles.pressed}>
      {source?.includes('.mp4') ? (
        <Video url={source} muted loop paused={!isShown} style={styles.fill} />
      ) : (
        <RemoteImage
          uri={imageKitSource(source, 'adBanner', Constants.width)}
          contentFit="contain"
          // A browser would fetch it only as it slides in, and show a blank meanwhile.
          loading="eager"
          style={styles.fill}
        />
      )}
    </Touchable>
  );
  return (
    <Pager
      data={slides}
      renderItem={draw}
      loop
      autoTurn={TURNS_AFTER_SECONDS}
      dots="over"
      activeDotColor={Colors.assertive}
    />
  );
}

function follow(ad: FeedAd) {
  void Segment.track('SliderClicked', { id: ad.ad_id, link: ad.link });
  navigationHandler(ad);
}

/** The adverts at the head of the two feeds. */
export function TavoAdsBanner({ adsArray, isLarge }: { adsArray: readonly FeedAd[]; isLarge?: boolean }) {
  // No name is passed on, so a screen reader hears the general word for an advert on each of these
  // slides.
  const slides = adsArray.map((ad) => ({ source: ad.image_url, onPress: () => follow(ad) }));
  return <AdvertSwiper slides={slides} isLarge={isLarge} />;
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' }, pressed: { opacity: 0.9 } });
