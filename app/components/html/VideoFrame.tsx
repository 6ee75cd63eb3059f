import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { WebView } from '@/platform/webView';
import { Colors } from '@/theme';

type Props = { url: string; label?: string; style?: StyleProp<ViewStyle> };

/** An embedded player as wide as its parent. Anything but a web address leaves it empty. */
export function VideoFrame({ url, label, style }: Props) {
  return <WebView url={url} label={label || t('a11y.video')} style={[styles.frame, style]} />;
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
