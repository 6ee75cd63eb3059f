/*
 * Feeds the given adverts to a looping pager that draws each as a tappable picture.
 */
import { StyleSheet } from 'react-native';

import { Constants, Pager } from '@/components';
import type { AdBanner } from '@/types/home';

import { AdvertPicture } from './AdvertPicture';

/** Header adverts that turn by themselves, with their neighbours peeking in. */
export function HomeImageSlider({ ads }: { ads: readonly AdBanner[] }) {
  // On a screen 400 wide a page gets 0.6 × 400 = 240, which leaves 160 for the neighbours.
  return (
    <Pager
      data={ads}
      renderItem={(ad) => <AdvertPicture ad={ad} style={styles.advert} />}
      itemWidth={0.6 * Constants.width}
      firstPage={1}
      loop
      autoTurn={5}
      style={styles.slider}
    />
  );
}

const styles = StyleSheet.create({
  slider: { marginVertical: 0.02 * Constants.height },
  advert: { height: 250, marginHorizontal: 15, borderRadius: 10 },
});
