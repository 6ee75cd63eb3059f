import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, HtmlView, Icon, Text } from '@/components';
import { t } from '@/i18n';

const listPrefixes = { ol: (index: number) => <Text style={styles.number}>{`${index + 1})`}</Text> };

export function TermsText({ html }: { html: string }) {
  return (
    <HtmlView
      html={html}
      baseFontStyle={styles.terms}
      imagesMaxWidth={Constants.width - 40}
      listsPrefixesRenderers={listPrefixes}
    />
  );
}

export function InstalmentLine() {
  return (
    <View style={styles.line}>
      <Icon icon="tamaraPay" style={styles.tamara} />
      <Text style={styles.note}>{t('reservation.TamaraInstallments')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { fontSize: 14, lineHeight: 25 },
  number: { fontSize: Fonts.xs, lineHeight: 25, color: Colors.dark },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tamara: { width: 60, height: 40 },
  note: { flexShrink: 1, fontSize: Fonts.s, color: Colors.dark },
});
