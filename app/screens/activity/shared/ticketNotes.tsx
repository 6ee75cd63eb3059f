/*
 * Draws the instalment note beside its logo; it takes no props, so the caller decides when it
 * appears.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Icon, Text } from '@/components';
import { t } from '@/i18n';

export function InstalmentLine() {
  return (
    <View style={styles.line}>
      <Icon icon="tamaraPay" style={styles.tamara} />
      <Text style={styles.note}>{t('reservation.TamaraInstallments')}</Text>
    </View>
  );
}

/**
 * `flexShrink` lets a long note wrap beside the logo.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tamara: { width: 60, height: 40 },
  note: { flexShrink: 1, fontSize: Fonts.s, color: Colors.dark },
});
