import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton, Colors, Header, List, ReviewCard, StatusView } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';

const Hairline = () => <View style={styles.hairline} />;

export default function Reviews({ route }: ScreenProps<'Reviews'>) {
  const nav = useNav();
  const { bottom } = useSafeAreaInsets();
  const { activity } = route.params;
  return (
    <View style={styles.screen}>
      <Header title={t('shared.reviews')} left={<BackButton />} />
      <List
        data={activity.reviews}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={{ paddingBottom: bottom }}
        ItemSeparatorComponent={Hairline}
        ListEmptyComponent={<StatusView message={t('activity.no_reviews')} />}
        renderItem={({ item }) => (
          <ReviewCard
            withStars
            withActions
            item={item}
            reviewer={item.user_name}
            date={item.created_at}
            rating={item.stars}
            review={item.content}
            attachments={item.attachments}
            onPress={() => nav.open('ReviewDetails', { data: item, activity, id: activity.id, fromActivity: true })}
            style={styles.card}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: { paddingHorizontal: 16 },
  hairline: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.stabledark },
});
