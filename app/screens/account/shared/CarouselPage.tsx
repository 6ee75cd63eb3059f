/*
 * Lays out one introduction page as a stack inside a rounded card: the picture, a pale veil, a
 * gradient, then the wordmark, texts and button. The three lower layers are absolutely positioned,
 * so the order in which they are written is the order in which they cover each other. The page
 * holds no state; its texts and the route that the button opens come from the caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';

import { Colors, Fonts, Intro, Page, Scroller, SingleLineButton, Text, Wordmark, type Picture } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';

import { LightStatusBar } from './LightStatusBar';

/**
 * `texts` becomes part of the translation keys: 'c1' reads `signup.c1.title` and `signup.c1.desc`,
 * so a new value needs both texts.
 */
type Props = { picture: Picture; texts: 'c1' | 'c2' | 'c3' | 'd1'; note?: string; next: 'Ctwo' | 'Cthree' | 'First' };

/**
 * With the stops at 0.4 and 0.7, the top 40% of the card gets 90% white, which fades to nothing at
 * 70%; below that only the veil lies on the picture.
 */
const BEHIND_TEXTS = ['rgba(255, 255, 255, 0.9)', 'rgba(255, 255, 255, 0)'] as const;

/** A page of the introduction to signing up. */
export function CarouselPage({ picture, texts, note, next }: Props) {
  const nav = useNav();
  return (
    <Page header={null} style={styles.backdrop}>
      <LightStatusBar />
      <Scroller bounces={false} contentContainerStyle={styles.centring}>
        <View style={styles.card}>
          <Image aria-hidden source={picture.src} resizeMode="cover" style={styles.fill} />
          <View style={[styles.fill, styles.veil]} />
          <LinearGradient colors={BEHIND_TEXTS} locations={[0.4, 0.7]} style={styles.fill} />
          <View style={styles.content}>
            <View>
              <Wordmark />
              <Intro title={t(`signup.${texts}.title`)} subtitle={t(`signup.${texts}.desc`)} color="dark" />
              {!!note && <Text style={styles.note}>{note}</Text>}
            </View>
            <SingleLineButton title={t('shared.next')} onPress={() => nav.open(next)} />
          </View>
        </View>
      </Scroller>
    </Page>
  );
}

/**
 * The absolute layers add no height, so `content` gives the card its size, at least 460. The
 * card's `overflow` clips those layers to its round corners.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.modalBg },
  centring: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  card: { borderRadius: 14, overflow: 'hidden' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  veil: { backgroundColor: Colors.light, opacity: 0.7 },
  content: { justifyContent: 'space-between', minHeight: 460, padding: 24 },
  note: { marginBottom: 20, fontSize: Fonts.s, color: Colors.dark, textAlign: 'center' },
});
