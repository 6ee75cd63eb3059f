/*
 * Draws one of two terms texts as a scrolling page. The text is picked by layout direction, then
 * its sections are laid out in order, with title, paragraphs and dashed items each drawn if
 * present. Both texts share one shape, so the same markup serves either.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors, Text, useOwnDrags } from '@/components';
import { direction } from '@/platform/direction';

// Not in the text tables: the two texts differ in structure, and the app's start needs neither.
import { gameInfoTermsAr } from './ar';
import { gameInfoTerms } from './en';

export function GameInfoTerms() {
  // Read on each render, so the language modules stay plain data with no choice of their own.
  const { heading, sections } = direction.isRTL ? gameInfoTermsAr : gameInfoTerms;
  return (
    <ScrollView {...useOwnDrags()} contentContainerStyle={styles.content}>
      <Text role="heading" style={[styles.title, styles.heading]}>
        {heading}
      </Text>
      {sections.map(({ title, paragraphs, items }, place) => (
        <View key={place}>
          {!!title && (
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          )}
          {paragraphs?.map((paragraph) => (
            <Text key={paragraph} style={styles.paragraph}>
              {paragraph}
            </Text>
          ))}
          {items?.map((item) => (
            <Text key={item} style={[styles.paragraph, styles.item]}>{`- ${item}`}</Text>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * `heading` comes after `title` in the style array, so its size 24 and zero top margin win.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: 10, paddingHorizontal: 16 },
  title: { marginTop: 10, marginBottom: 4, fontSize: 18, fontWeight: 'bold', color: Colors.gameMainBorder },
  heading: { marginTop: 0, fontSize: 24 },
  paragraph: { marginBottom: 10, fontSize: 16, lineHeight: 24, color: Colors.dark },
  item: { marginBottom: 5, marginStart: 20 },
});
