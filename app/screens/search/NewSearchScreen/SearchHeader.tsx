/*
 * Draws the search bar with its text field and its buttons for search, filters and refresh. Typed
 * text goes directly into the store and comes back as the field's value, while the buttons call
 * the parent through props. Submitting from the keyboard only records an analytics event here; the
 * search button runs onPressSearch.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton, Colors, Glyph, QueryInput, Touchable, useIsInFront, type GlyphName } from '@/components';
import { t } from '@/i18n';
import { StatusBar } from '@/platform/statusBar';
import { Segment } from '@/services/analytics';
import { TavoSearchStoreNew as store } from '@/stores';

/**
 * The parent supplies the button actions, so this header doesn't decide what a search or a clear
 * does.
 */
type Props = {
  showBack: boolean;
  onBackPress: () => void;
  onPressFilter: () => void;
  onPressSearch: () => void;
  onPressClear: () => void;
};

export const SearchHeader = observer(function SearchHeader(props: Props) {
  // The safe-area inset is added to the bar's own 12, so an inset of 47 gives 59.
  const { top } = useSafeAreaInsets();
  // A screen can stay mounted beneath another one, and then it must not set the status bar's
  // style.
  const isInFront = useIsInFront();
  return (
    <View style={[styles.bar, { paddingTop: top + 12 }, !props.showBack && styles.inset]}>
      {isInFront && <StatusBar content="dark" />}
      {props.showBack && <BackButton onPress={props.onBackPress} />}
      <View style={styles.field}>
        <QueryInput
          placeholder={t('shared.search')}
          value={store.searchQuery}
          onChangeText={store.onChangeSearchQuery}
          onSubmitEditing={() => Segment.track('freeSearchPerformed', { freeSearchTerm: store.searchQuery })}
        />
        <Control glyph="search" label={t('a11y.search')} onPress={props.onPressSearch} />
      </View>
      <Control glyph="sliders" label={t('a11y.filters')} onPress={props.onPressFilter} />
      <Control glyph="refresh-cw" label={t('a11y.refresh')} onPress={props.onPressClear} />
    </View>
  );
});

/**
 * The icon has no text, so the label is what a screen reader announces.
 */
function Control({ glyph, label, onPress }: { glyph: GlyphName; label: string; onPress: () => void }) {
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.control}>
      <Glyph name={glyph} color={Colors.positivedarker} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingEnd: 4,
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.greyBoarder,
  },
  inset: { paddingStart: 12 },
  field: {
    flex: 1,
    flexDirection: 'row',
    marginEnd: 4,
    paddingStart: 16,
    borderRadius: 22,
    backgroundColor: Colors.stable,
  },
  control: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
