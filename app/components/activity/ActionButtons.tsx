/*
 * Draws a row of five buttons from a table of icons, translation names and actions, all for one
 * activity. Calendar and review go straight to the caller's callbacks, the favourite comes from
 * its hook, and modify and share do some work here first. As an observer, the row redraws when a
 * store value read during its render changes, including one read inside the hook.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { selectionOf } from '@/rules/activity/cards';
import { Segment } from '@/services/analytics';
import { askToLogIn } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';
import { Colors } from '@/theme';
import type { Activity } from '@/types/activity';

import { IconTopButton } from '../buttons/iconButtons';
import { useFavorite } from './useFavorite';

export type ActionButtonsProps = {
  activity: Activity;
  onPressAddToCalendar: () => void;
  onPressRating: () => void;
  onPressShare: () => void;
};

/** Favourite, calendar, review, modify and share, under the header block of the older pages. */
export const ActionButtons = observer(function ActionButtons(props: ActionButtonsProps) {
  const { activity, onPressAddToCalendar, onPressRating, onPressShare } = props;
  const nav = useNav();
  const { isFavorite, toggle } = useFavorite(activity);

  // A guest is sent to log in instead of to the editor. The store is asked at the moment of the
  // press, so a log-in made while the row is on screen counts.
  function modify() {
    if (!UserStore.isLoggedIn) return askToLogIn(nav, { showback: false });
    nav.open('ModalNavigator', { screen: 'Edit', params: { activity } });
  }

  // The event isn't awaited, so the caller's share opens without waiting for the analytics.
  function share() {
    const { deal, categories } = selectionOf(activity);
    void Segment.track('activityShared', { activity: activity.name, id: activity.id, deal, categories });
    onPressShare();
  }

  // The second entry is part of two translation keys: "share" gives `activity.share.title` and
  // `activity.share.subtitle`. The favourite swaps both icon and name with its state. Length and
  // order stay fixed, which is why the place can serve as the key.
  const buttons = [
    [isFavorite ? 'heart_fill_dark' : 'heart_dark', isFavorite ? 'remove_favorites' : 'add_favorites', toggle],
    ['datepicker_dark', 'add_calendar', onPressAddToCalendar],
    ['review_dark', 'add_review', onPressRating],
    ['edit_dark', 'modify', modify],
    ['share_dark', 'share', share],
  ] as const;

  return (
    <View style={styles.row}>
      {buttons.map(([icon, name, onPress], place) => (
        <IconTopButton
          key={place}
          icon={icon}
          title={t(`activity.${name}.title`)}
          subtitle={t(`activity.${name}.subtitle`)}
          onPress={onPress}
          style={styles.button}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.greyBoarder,
    backgroundColor: Colors.light,
  },
  button: { marginHorizontal: 0, paddingHorizontal: 2 },
});
