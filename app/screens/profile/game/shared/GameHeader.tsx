/*
 * Puts a title between the arrow and an equal empty space, above whatever children the game adds.
 * The title goes through ReplaceTextWithImage, which splits it at the logo word and sets the logo
 * in each gap, and the pieces wrap inside the anchor of step 0.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { BlankHeader, Colors, Glyph, Images, Touchable } from '@/components';
import { t } from '@/i18n';
import { device } from '@/platform/device';
import { useNav } from '@/services/navigation';

import { Anchor } from '../tutorial/Tutorial';
import { look } from './look';
import { ReplaceTextWithImage } from './ReplaceTextWithImage';

type Props = PropsWithChildren<{ title?: string | null; logoWord?: string; style?: StyleProp<ViewStyle> }>;

/** The tab bar is hidden during a game, so this arrow is the way out. Both tours begin at the title. */
export function GameHeader({ title, logoWord = 'TAVO', style, children }: Props) {
  const nav = useNav();
  // A title of "Play TAVO now" becomes "Play ", the logo and " now". The heading therefore carries
  // the full title as its label, because the drawn texts lack that word.
  return (
    <View style={[styles.header, style]}>
      <View style={styles.statusBar}>
        <BlankHeader />
      </View>
      <View style={styles.line}>
        <Touchable aria-label={t('a11y.back')} onPress={() => nav.open('Home')} style={styles.back}>
          <Glyph name="arrow-left" color={Colors.darkGey} mirror />
        </Touchable>
        <View accessible role="heading" aria-label={title ?? undefined} style={styles.middle}>
          <Anchor step={0} style={styles.title}>
            <ReplaceTextWithImage
              txt={title}
              imageSource={Images.logo}
              whatToReplace={logoWord}
              textStyle={[look.poster, look.centred, styles.name]}
            />
          </Anchor>
        </View>
      </View>
      {children}
    </View>
  );
}

/**
 * The end padding of 52 equals the start padding of 8 plus the arrow's 44, which keeps the title
 * in the middle of the screen.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: Colors.light },
  statusBar: { minHeight: device.hasNotch ? 50 : 40 },
  line: { flexDirection: 'row', alignItems: 'center', paddingStart: 8, paddingEnd: 52 },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1, alignItems: 'center' },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  name: { color: Colors.assertive },
});
