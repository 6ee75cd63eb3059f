import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/Text';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { Colors, Fonts } from '@/theme';

/** Stands for a screen that isn't built yet: its name, and a way back. */
export function placeholder(name: string) {
  return function Placeholder() {
    const nav = useNav();
    return (
      <View style={styles.page}>
        <Text role="heading" style={styles.name}>
          {name}
        </Text>
        <Pressable role="button" onPress={nav.goBack} style={styles.back}>
          <Text style={styles.backText}>{t('a11y.back')}</Text>
        </Pressable>
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: Colors.light },
  name: { fontSize: Fonts.xl, color: Colors.royal },
  back: { paddingVertical: 12, paddingHorizontal: 28, borderRadius: 24, backgroundColor: Colors.positive },
  backText: { color: Colors.light, fontWeight: 'bold' },
});
