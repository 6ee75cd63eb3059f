/*
 * Draws a headed strip of small activity cards that scrolls sideways, or nothing when there are no
 * activities. The strip ties each activity to its own press handler, so a card reports a tap
 * without knowing where it leads. Prices are formatted through `UserStore` inside the card, and
 * the card is the observer, so a change there redraws cards and not the strip.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { amountOf } from '@/rules/money';
import { imageKitSource } from '@/services/pictures';
import { UserStore } from '@/stores';
import { Colors, Fonts } from '@/theme';
import type { Activity } from '@/types/activity';

import { RemoteImage } from '../kit/RemoteImage';
import { Stars } from '../kit/Stars';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

const CARD_WIDTH = 156;
/**
 * The picture is requested at 3 * 156 = 468, three pixels for every point of the card's width, to
 * stay sharp on dense screens.
 */
const PICTURE_WIDTH = CARD_WIDTH * 3;

type ItemProps = { activity: Activity; onPressActivity: () => void };

const SimilarItem = observer(function SimilarItem({ activity, onPressActivity }: ItemProps) {
  const { name, location_name, attachment, rate, free_activity, price, original_price, tenant } = activity;
  // Becomes `false` for a price of zero or less, which React draws as nothing. The tenant goes
  // along with the amount as an option for the formatting.
  const priceText = amountOf(price) > 0 && UserStore.priceText(amountOf(price), 'grouped', { tenant });
  // A missing or zero `rate` is drawn as 5 stars; others are rounded, so 4.4 gives 4 and 4.5 gives
  // 5. A free activity shows 'Free' in place of its price and hides the old price, even if both
  // were sent.
  return (
    <Touchable onPress={onPressActivity} style={styles.card}>
      <RemoteImage uri={imageKitSource(attachment, 'Activity', PICTURE_WIDTH)} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.bold}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.muted}>
          {location_name}
        </Text>
        <Stars rating={Math.round(rate || 5)} size={12} />
        <View style={styles.prices}>
          {!free_activity && amountOf(original_price) > 0 && (
            <Text style={[styles.muted, styles.struck]}>{original_price}</Text>
          )}
          <Text style={styles.bold}>{free_activity ? 'Free' : priceText}</Text>
        </View>
      </View>
    </Touchable>
  );
});

type Props = { activities?: readonly Activity[] | null; onPress: (activity: Activity) => void };

/** "You might also like": a heading and a strip of small cards, or nothing. */
export function SimilarActivities({ activities, onPress }: Props) {
  // Covers null, undefined and an empty list, so the heading never stands over an empty strip.
  if (!activities?.length) return null;
  // The activity's id is the key, so ids must be unique within the list.
  return (
    <View>
      <Text role="heading" style={styles.heading}>
        {t('reservation.you_might_like')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {activities.map((activity) => (
          <SimilarItem key={activity.id} activity={activity} onPressActivity={() => onPress(activity)} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The cards in the strip stretch to the tallest one. `flexGrow` on the texts and the automatic
 * margin above the prices then push the prices to the bottom, where they line up whether a name
 * takes one line or two.
 */
const styles = StyleSheet.create({
  heading: { margin: 16, marginTop: 20, marginBottom: 12, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  strip: { gap: 12, paddingHorizontal: 16 },
  card: {
    width: CARD_WIDTH,
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.greyBoarder,
    backgroundColor: Colors.light,
  },
  picture: { height: 104 },
  texts: { flexGrow: 1, gap: 4, padding: 10 },
  bold: { fontSize: Fonts.s, lineHeight: 18, fontWeight: 'bold', color: Colors.dark },
  muted: { fontSize: Fonts.xs, lineHeight: 18, color: Colors.royal },
  struck: { textDecorationLine: 'line-through' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5, marginTop: 'auto' },
});
