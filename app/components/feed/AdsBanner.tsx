/*
 * Draws one advert, or a carousel of them, in the form that `type` names. The full-screen form
 * keeps its own visibility, while the tiles and the carousel hold no state. A tap in any form ends
 * in `followAdvert`, which tracks it and opens the target, so a change there reaches all of them.
 */
import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n';
import { Colors, Constants } from '@/theme';
import type { AdBanner } from '@/types/home';

import { Icon } from '../kit/Icon';
import { RemoteImage } from '../kit/RemoteImage';
import { Touchable } from '../kit/Touchable';
import { Overlay } from '../modals/Overlay';
import { AdvertSwiper } from './AdvertSwiper';
import { followAdvert } from './followAdvert';

const nameOf = (ad: AdBanner) => ad.title || t('a11y.advert');

type TakeOverProps = { ad: AdBanner; overVisible?: boolean; onClose?: () => void };

function TakeOver({ ad, overVisible = true, onClose }: TakeOverProps) {
  // `overVisible` only sets the start. A later change of the prop neither opens nor closes the
  // advert, and once closed it stays so until it is mounted anew.
  const [visible, setVisible] = useState(overVisible);
  const { top } = useSafeAreaInsets();

  function close() {
    // Hides the advert by its own state first, so it goes away also for a caller that gives no
    // `onClose`.
    setVisible(false);
    onClose?.();
  }

  function follow() {
    // Closes before it follows, so that `onClose` has run by the time the target, or a question
    // about the log-in, comes up.
    close();
    followAdvert(ad);
  }

  // The close button comes after the picture and so lies over it and takes its own presses. It
  // keeps 8 below the inset but never sits higher than 40: an inset of 20 gives 40, one of 59
  // gives 67.
  return (
    <Overlay visible={visible} onRequestClose={close}>
      <Touchable aria-label={nameOf(ad)} onPress={follow} style={styles.takeOver} pressedStyle={null}>
        <RemoteImage uri={ad.image} style={styles.fill} />
      </Touchable>
      <Touchable
        aria-label={t('a11y.close')}
        hitSlop={12}
        onPress={close}
        style={[styles.close, { top: Math.max(40, top + 8) }]}
      >
        <Icon icon="closeLight" size={15} />
      </Touchable>
    </Overlay>
  );
}

/**
 * The picture is laid out absolutely and gives the tile no height, so `style` has to bring one, as
 * `card` and `referral` do.
 */
function Tile({ ad, style }: { ad: AdBanner; style: StyleProp<ViewStyle> }) {
  return (
    <Touchable aria-label={nameOf(ad)} onPress={() => followAdvert(ad)} style={[styles.tile, style]}>
      <RemoteImage uri={ad.image} style={styles.tilePicture} />
    </Touchable>
  );
}

type SwiperProps = { adsArray?: readonly AdBanner[] | null; isLarge?: boolean };

function Swiper({ adsArray, isLarge }: SwiperProps) {
  // Null and a missing list both become an empty carousel. A null title passes through, as
  // `AdvertSwiper` has its own fallback for the label.
  const slides = (adsArray ?? []).map((ad) => ({ name: ad.title, source: ad.image, onPress: () => followAdvert(ad) }));
  return <AdvertSwiper slides={slides} isLarge={isLarge} />;
}

type Props =
  | ({ type: 'over' } & TakeOverProps)
  | { type: 'card' | 'referral'; ad: AdBanner }
  | ({ type?: undefined } & SwiperProps);

/** The adverts of the main home: over the whole screen, as a card of a row, as a strip, or in a carousel. */
export function AdsBanner(props: Props) {
  // The switch is on `props.type` so that TypeScript narrows `props` as a whole and each spread
  // fits its component.
  switch (props.type) {
    case 'over':
      return <TakeOver {...props} />;
    case 'card':
    case 'referral':
      // The type doubles as the name of the style, so a new kind of tile needs a style of the same
      // name.
      return <Tile ad={props.ad} style={styles[props.type]} />;
    default:
      return <Swiper {...props} />;
  }
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  takeOver: { flex: 1, backgroundColor: Colors.modalBg },
  close: {
    position: 'absolute',
    end: 30,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 15,
    borderColor: Colors.light,
    backgroundColor: Colors.black,
  },
  tile: { borderRadius: 8, backgroundColor: Colors.light, boxShadow: `0 1px 6px ${Colors.shadow}` },
  tilePicture: { ...StyleSheet.absoluteFill, borderRadius: 8, overflow: 'hidden' },
  card: { flexGrow: 1, width: 0.55 * Constants.width, minHeight: 160, margin: 5 },
  referral: { height: 96, marginHorizontal: 15, marginVertical: 10 },
});
