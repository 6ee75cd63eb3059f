/*
 * Draws a column of three round buttons that hand the given activity on to the stores and the
 * share helper. The favourite state is read through `useFavorite` and changed through `UserStore`,
 * so the button keeps no copy of its own that could fall out of step.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { byScreenWidth, Colors, RoundButton, useFadingBar, useFavorite } from '@/components';
import { t } from '@/i18n';
import { Segment } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { Actions, DataStore, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { shareActivity } from '../shared/details';

/**
 * `title` goes into the analytics event and nowhere else; what is marked, dated or shared comes
 * from `activity`.
 */
type Props = { activity: Activity; /** The package's. */ title?: string | null };

/** Favourite, calendar and share, over the picture. All three are about the package's activity. */
export const RoundButtons = observer(function RoundButtons({ activity, title }: Props) {
  const nav = useNav();
  // The bar's height becomes the column's top, so the buttons begin below the bar.
  const { height } = useFadingBar();
  const { isFavorite } = useFavorite(activity);

  // The event is sent without waiting for it, so a slow report does not delay the change. `nav`
  // goes along for the store to use.
  function toggleFavorite() {
    void Segment.track('favouriteClicked', { type: 'add', activityname: title });
    UserStore.toggleFavorite(activity, nav);
  }

  // The label names what a tap will do, not the present state: a favourite offers removal. The
  // search parameters are read at the press, so the calendar gets the current ones.
  return (
    <View style={[styles.column, { top: height }]}>
      <RoundButton
        icon="favorite_fill"
        aria-label={t(isFavorite ? 'a11y.removeFavorite' : 'a11y.addFavorite')}
        onPress={toggleFavorite}
        style={styles.button}
        imgStyles={[styles.sign, isFavorite && styles.favorite]}
      />
      <RoundButton
        icon="calendar_small_Filled"
        aria-label={`${t('activity.add_calendar.title')} ${t('activity.add_calendar.subtitle')}`}
        onPress={() => void Actions.addToCalendar(activity, DataStore.searchParams)}
        style={styles.button}
        imgStyles={styles.sign}
      />
      <RoundButton
        icon="share_fill"
        aria-label={t('a11y.share')}
        onPress={() => shareActivity(nav, activity)}
        style={styles.button}
        imgStyles={styles.sign}
      />
    </View>
  );
});

/**
 * `favorite` sets just the tint and must follow `sign` in the style list, or the royal colour
 * would win.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', end: 12, gap: byScreenWidth(12, 6) },
  button: { width: 36, height: 36, boxShadow: `0 1px 4px ${Colors.shadow}` },
  sign: { width: 16, height: 16, tintColor: Colors.royal },
  favorite: { tintColor: Colors.assertive },
});
