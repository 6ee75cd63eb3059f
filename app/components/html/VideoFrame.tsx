import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { Colors } from '@/theme';
import { settings } from '@/theme/settings';

import { useIsInFront } from '../kit/useIsInFront';
import { WebPage } from './WebPage';

type Props = { url: string; label?: string; style?: StyleProp<ViewStyle> };

/**
 * An embedded player as wide as its parent. Anything but a web address leaves it empty.
 * It can't be paused from outside, so it exists only while its screen is in front.
 */
export function VideoFrame({ url, label, style }: Props) {
  const isInFront = useIsInFront();
  if (!isInFront) return <View style={[styles.frame, style]} />;
  return (
    <WebPage url={url} label={label || t('a11y.video')} playerSite={settings.siteUrl} style={[styles.frame, style]} />
  );
}

const styles = StyleSheet.create({
  frame: {
    flexGrow: 0,
    width: '100%',
    aspectRatio: 16 / 9,
    backgroundColor: Colors.black,
    // Android crashes on a fully opaque web view in a moving card.
    opacity: 0.99,
  },
});
