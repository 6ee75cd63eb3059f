/*
 * Draws one tile of a home row, choosing the card by the tile's kind. Activities, vendors and
 * banners share `BookCard` with different props, while the tile for adding something has a look of
 * its own. The handlers from the home reach only the activity tile; the others open their target
 * themselves or, for a banner, get no handler here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { BookCard, Colors, Constants, Fonts, Icon, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { openActivity, openVendor } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { isInAbuDhabi, ratingOf } from '@/rules/activity/cards';
import type { Tile } from '@/rules/home/tiles';
import type { Activity, Company } from '@/types/activity';

/**
 * Both should keep their identity between renders, since `RowTile` compares them when it decides
 * whether to draw again.
 */
export type TileHandlers = {
  onVideo: (url: string) => void;
  /** Sends the home's events for a tapped activity. */
  report: (activity: Activity) => void;
};

function ActivityTile({ activity, onVideo, report }: TileHandlers & { activity: Activity }) {
  const nav = useNav();

  // Reports before opening, so the home's event is sent ahead of anything the opened screen sends.
  function select() {
    report(activity);
    openActivity(nav, activity);
  }

  // The `!!` makes the label either a text or false; a raw 0 or null from the data would otherwise
  // be passed on.
  return (
    <BookCard
      activity={activity}
      source={activity.attachment_large}
      title={activity.name}
      rating={ratingOf(activity)}
      auh={{ visible: isInAbuDhabi(activity), position: 'right' }}
      label={!!activity.free_activity && t('labels.free')}
      new={activity.new_activity}
      handleVideoModal={onVideo}
      onPress={select}
    />
  );
}

/**
 * Takes no handlers: a tapped vendor isn't passed to `report`, and its card gets no video handler.
 */
function VendorTile({ vendor }: { vendor: Company }) {
  const nav = useNav();
  return (
    <BookCard
      activity={vendor}
      source={vendor.attachment}
      title={vendor.name}
      rating={ratingOf(vendor)}
      label={!!vendor.has_products && t('activity.buy')}
      new={vendor.new_item}
      onPress={() => openVendor(nav, vendor)}
    />
  );
}

/**
 * `what` changes only the text, through the keys `tab.add.idea` and `tab.add.activity`; both kinds
 * open the same screen.
 */
function AddTile({ what }: { what: 'idea' | 'activity' }) {
  const nav = useNav();
  return (
    <Touchable onPress={() => nav.open('ModalNavigator', { screen: 'Edit' })} style={styles.add}>
      <View style={styles.disc}>
        <Icon icon="plus" size={18} tint={Colors.assertive} />
      </View>
      <Text style={styles.addText}>{t(`tab.add.${what}`)}</Text>
    </Touchable>
  );
}

/**
 * `memo` compares the props one by one. Collecting the handlers into a rest object inside doesn't
 * disturb that, as each arrives as a prop of its own.
 */
export const RowTile = memo(function RowTile({ tile, ...handlers }: TileHandlers & { tile: Tile }) {
  if (tile.kind === 'add') return <AddTile what={tile.what} />;
  if (tile.kind === 'vendor') return <VendorTile vendor={tile.vendor} />;
  // Has to come before the last line, which treats the entry as an activity. The two checks above
  // leave only tiles that carry an `entry`.
  if (tile.entry.isBanner) return <BookCard activity={tile.entry} />;
  return <ActivityTile activity={tile.entry} {...handlers} />;
});

/**
 * The disc's radius is half its side, so it is round.
 */
const styles = StyleSheet.create({
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    width: 0.25 * Constants.width,
    margin: 5,
    padding: 8,
    borderRadius: 8,
    backgroundColor: Colors.assertive,
  },
  disc: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: Colors.light,
  },
  addText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.light, textAlign: 'center' },
});
