/*
 * Draws the band at the head of the settings screen, with its title in Arabic and English. The
 * layers depend on the order of the children: the picture lies lowest, the veil tints it, and
 * logo, words and cross come on top. The cross appears only if a close function is given.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, Fonts, Icon, Images, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { StatusBar } from '@/platform/statusBar';

export function Welcome({ close }: { close?: () => void }) {
  // The inset is added to the padding and to the cross, so both clear the status bar while the
  // band's colour runs up behind it.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingTop: top + 56 }]}>
      <StatusBar content="light" />
      <Image aria-hidden source={Images.sand.src} style={styles.ground} />
      <View style={styles.veil} />
      <Icon icon={Images.logoLight} style={styles.logo} />
      <Text style={styles.title}>الإعدادات الخاصة بك</Text>
      <Text role="heading" style={styles.title}>
        Tell us your preferred settings
      </Text>
      {close && (
        <Touchable aria-label={t('a11y.close')} onPress={close} style={[styles.close, { top: top + 4 }]}>
          <Icon icon="closeLight" />
        </Touchable>
      )}
    </View>
  );
}

/**
 * With its height undefined, the picture takes it from the aspect ratio: 375 wide makes 812 high.
 * It hangs from the bottom, and the band's hidden overflow cuts off what rises above.
 */
const styles = StyleSheet.create({
  band: { alignItems: 'center', gap: 4, paddingBottom: 44, overflow: 'hidden' },
  // The picture's foot: behind the words lies plain sand.
  ground: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: undefined,
    aspectRatio: 375 / 812,
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Colors.positive, opacity: 0.9 },
  logo: { width: Images.logoLight.w * 0.7, height: Images.logoLight.h * 0.7, marginBottom: 20 },
  title: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.light, textAlign: 'center' },
  close: { position: 'absolute', end: 4, padding: 16 },
});
