import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, List, Page, Text } from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';

export default function Comments({ route }: ScreenProps<'Comments'>) {
  return (
    <Page title={t('comment.plural')}>
      <List
        data={route.params?.comments?.filter(({ user, comment }) => user?.name || comment)}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <Text style={[styles.text, styles.name]}>{item.user?.name}</Text>
            <Text style={styles.text}>{item.comment}</Text>
          </View>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, padding: 16 },
  card: { gap: 2, padding: 12, borderRadius: 12, backgroundColor: Colors.stable },
  text: { fontSize: Fonts.s, lineHeight: 20, color: Colors.dark },
  name: { fontWeight: 'bold' },
});
