/*
 * Fills an otherwise empty list with the wordmark above a title and subtitle, using `flexGrow` to
 * centre them in the free height.
 */
import { StyleSheet, View } from 'react-native';

import { Intro, Wordmark } from '@/components';

export function NothingYet({ title, subtitle }: { title: string; subtitle: string }) {
  return (
    <View style={styles.room}>
      <Wordmark />
      <Intro title={title} subtitle={subtitle} />
    </View>
  );
}

const styles = StyleSheet.create({ room: { flexGrow: 1, justifyContent: 'center', gap: 30, padding: 24 } });
