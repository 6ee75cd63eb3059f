/*
 * Lists the reviews that came with the activity in the route's parameters; nothing is fetched
 * here. Pressing a card opens that review's details, along with the activity it belongs to.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, List, Page, ReviewCard, StatusView } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';

/**
 * Defined outside the screen so that it stays the same component between renders; an inline one
 * would be remounted each time.
 */
const Hairline = () => <View style={styles.hairline} />;

export default function Reviews({ route }: ScreenProps<'Reviews'>) {
  const nav = useNav();
  const { activity } = route.params;
  // Null reviews become undefined for the list, which has its own message for having no rows.
  return (
    <Page title={t('shared.reviews')}>
      <List
        data={activity.reviews ?? undefined}
        keyExtractor={({ id }) => String(id)}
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
            margin={16}
          />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  hairline: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.stabledark },
});
