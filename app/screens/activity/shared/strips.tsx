/*
 * Provides a horizontal list for items of any type and an activity card to put into it. The list
 * leaves the drawing to its `card` function; the card works out its texts and labels from the
 * activity and reads the favourites from the user store.
 */
import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { LargeCard, List } from '@/components';
import { t } from '@/i18n';
import { labelsOf, ratingOf, shortPlaceOf } from '@/rules/activity/cards';
import { Actions } from '@/services/actions';
import { useNav } from '@/services/navigation';
import { DataStore, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

/** Cards side by side under a section's heading. */
export function Strip<Item>({ items, card }: { items: readonly Item[]; card: (item: Item) => ReactElement }) {
  // Keys are positions, so an item that occurs twice causes no clash. A card's inner state
  // therefore belongs to its place, not to its item.
  return (
    <List
      horizontal
      showsHorizontalScrollIndicator={false}
      data={items}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => card(item)}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    />
  );
}

type CardProps = { activity: Activity; picture?: string | null; onPress: () => void };

/**
 * The favourite is looked up by id, so another copy of the same activity counts too. The lookup
 * runs inside an observer, so a change to observable favourites redraws the card.
 */
export const StripCard = observer(function StripCard({ activity, picture, onPress }: CardProps) {
  const nav = useNav();
  return (
    <LargeCard
      activity={activity}
      source={picture}
      title={activity.name}
      location={shortPlaceOf(activity)}
      labels={labelsOf(DataStore.formatAges(activity.ages), activity.categories)}
      rating={ratingOf(activity)}
      label={!!activity.free_activity && t('labels.free')}
      deal={!!activity.has_deal && t('labels.deal')}
      new={activity.new_activity}
      favorite={UserStore.account.favorite_activities.some(({ id }) => id === activity.id)}
      favoritePress={() => UserStore.toggleFavorite(activity, nav)}
      sharePress={() => void Actions.share(activity)}
      onPress={onPress}
    />
  );
});

/**
 * Without `flexGrow: 0` a horizontal list would stretch into spare height.
 */
const styles = StyleSheet.create({ strip: { flexGrow: 0 }, cards: { paddingHorizontal: 10, paddingBottom: 12 } });
