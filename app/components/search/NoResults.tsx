/*
 * Shows a translated message that nothing was found, centred in its container.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { Colors, Fonts } from '@/theme';

import { Text } from '../kit/Text';

export function NoResults() {
  return (
    <View style={styles.room}>
      <Text style={styles.text}>{t('search.nothing_found')}</Text>
    </View>
  );
}

/**
 * `flexGrow` claims the spare height; without it the text would stay at the top.
 */
const styles = StyleSheet.create({
  room: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  text: { fontSize: Fonts.m, color: Colors.royal, textAlign: 'center' },
});
