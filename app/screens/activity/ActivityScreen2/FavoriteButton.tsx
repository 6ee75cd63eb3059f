/*
 * A round button that shows whether an activity is a favourite and switches that when pressed.
 * Both the state and the toggle come from useFavorite, and the icon and the spoken label change
 * together.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Icon, Touchable, useFavorite } from '@/components';
import { t } from '@/i18n';
import type { Activity } from '@/types/activity';

type Props = { activity: Activity; style?: StyleProp<ViewStyle> };

export const FavoriteButton = observer(function FavoriteButton({ activity, style }: Props) {
  const { isFavorite, toggle } = useFavorite(activity);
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

/**
 * The icon of 16 with a padding of 7 on each side makes a circle 30 across, hence the radius of
 * 15. The target's own padding widens the area to press to 44.
 */
const styles = StyleSheet.create({
  target: { padding: 7 },
  circle: { padding: 7, borderRadius: 15, backgroundColor: Colors.light, boxShadow: '0 1px 5px #0004' },
});
