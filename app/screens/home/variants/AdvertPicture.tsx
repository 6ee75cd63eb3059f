/*
 * Draws one advert as a picture that opens the advert when tapped; size and corners come from the
 * caller's style.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Constants, openAdvert, RemoteImage, Touchable } from '@/components';
import { t } from '@/i18n';
import { variantAdvertPicture } from '@/rules/home/olderHomes';
import type { AdBanner } from '@/types/home';

export function AdvertPicture({ ad, style }: { ad: AdBanner; style: StyleProp<ViewStyle> }) {
  return (
    <Touchable aria-label={ad.title || t('a11y.advert')} onPress={() => openAdvert(ad)} style={[styles.clip, style]}>
      <RemoteImage uri={variantAdvertPicture(ad, Constants.width)} style={StyleSheet.absoluteFill} />
    </Touchable>
  );
}

/**
 * The picture fills its parent absolutely, so without the clipping it would cover the caller's
 * rounded corners.
 */
const styles = StyleSheet.create({ clip: { overflow: 'hidden' } });
