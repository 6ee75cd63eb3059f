import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Icon, Touchable } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { Segment } from '@/services/analytics';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

type Props = { activity: Activity; style?: StyleProp<ViewStyle> };

export const FavoriteButton = observer(function FavoriteButton({ activity, style }: Props) {
  const nav = useNav();
  const isFavorite = UserStore.account.favorite_activities.some(({ id }) => id === activity.id);

  function toggle() {
    void Segment.track('favouriteClicked', { type: isFavorite ? 'remove' : 'add', activityname: activity.name });
    UserStore.toggleFavorite(activity, nav);
  }

  return (
    <Touchable
      aria-label={t(isFavorite ? 'a11y.removeFavorite' : 'a11y.addFavorite')}
      onPress={toggle}
      style={[styles.target, style]}
    >
      <View style={styles.circle}>
        <Icon icon={isFavorite ? 'favorite_fill' : 'favorite_outline'} size={16} />
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  target: { padding: 7 },
  circle: { padding: 7, borderRadius: 15, backgroundColor: Colors.light, boxShadow: '0 1px 5px #0004' },
});
