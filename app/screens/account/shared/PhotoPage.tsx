/*
 * Stacks a full-size picture, a gradient and scrolling content, in that order, so that the texts
 * lie on top. The picture and gradient sit outside the scroller and stay still while the content
 * moves. The caller supplies the title, what follows it, and a footer that does not scroll.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren, ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, Fonts, Icon, Images, Page, Scroller, Text, type Picture } from '@/components';

import { LightStatusBar } from './LightStatusBar';

type Props = PropsWithChildren<{
  picture: Picture;
  /** From the top to the bottom; it keeps the light texts readable. */
  shade: readonly [string, string];
  title: string;
  footer?: ReactNode;
}>;

/** The light logo and a title on a picture that fills the screen. */
export function PhotoPage({ picture, shade, title, footer, children }: Props) {
  // There is no header to keep clear of the status bar, so the content adds the inset itself: an
  // inset of 47 puts the logo 111 from the top.
  const { top } = useSafeAreaInsets();
  return (
    <Page header={null} footer={footer}>
      <LightStatusBar />
      <Image aria-hidden source={picture.src} resizeMode="cover" style={styles.fill} />
      <LinearGradient colors={shade} locations={[0.2, 1]} style={styles.fill} />
      <Scroller bounces={false} contentContainerStyle={[styles.content, { paddingTop: top + 64 }]}>
        <Icon icon={Images.logoLight} style={styles.logo} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {children}
      </Scroller>
    </Page>
  );
}

/**
 * The content fills at least the scroller's height and the title takes what is left over, which
 * pushes the children to the bottom. When space runs out, the page scrolls instead.
 */
const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, width: '100%', height: '100%' },
  content: { flexGrow: 1, gap: 10, paddingHorizontal: 24, paddingBottom: 8 },
  logo: { alignSelf: 'center' },
  title: {
    flexGrow: 1,
    marginVertical: 16,
    fontSize: Fonts.xl,
    fontWeight: 'bold',
    color: Colors.light,
    textAlign: 'center',
  },
});
