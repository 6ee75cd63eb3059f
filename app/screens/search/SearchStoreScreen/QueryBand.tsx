/*
 * Draws the coloured band with the back button, the query field, the filter button and the refresh
 * button. The text lives in `SearchStore`: the field shows `searchQuery` and sends every change to
 * the store. Opening the filters is left to the parent through `onPressFilter`.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View, type TextInputInstance } from 'react-native';

import { BackButton, BlankHeader, Colors, Glyph, QueryInput, TapArea, Touchable } from '@/components';
import { t } from '@/i18n';
import { Segment } from '@/services/analytics';
import { SearchStore } from '@/stores';

/**
 * Submitting only records the term for analytics, because the store has had the text since it was
 * typed. The store's methods are passed as bare functions, so they must work without being called
 * on `SearchStore`.
 */
export const QueryBand = observer(function QueryBand({ onPressFilter }: { onPressFilter: () => void }) {
  // Lets a tap on the icon or the padding around the input focus it too.
  const input = useRef<TextInputInstance>(null);
  return (
    <View style={styles.band}>
      <BlankHeader />
      <View style={styles.row}>
        <BackButton light />
        <TapArea onPress={() => input.current?.focus()} style={styles.field}>
          <Glyph name="search" size={18} color={Colors.royal} />
          <QueryInput
            ref={input}
            placeholder={t('shared.search')}
            value={SearchStore.searchQuery}
            onChangeText={SearchStore.onChangeSearchQuery}
            onSubmitEditing={() => Segment.track('freeSearchPerformed', { freeSearchTerm: SearchStore.searchQuery })}
          />
          <Touchable aria-label={t('a11y.filters')} onPress={onPressFilter} style={styles.control}>
            <Glyph name="sliders" color={Colors.positivedarker} />
          </Touchable>
        </TapArea>
        <Touchable aria-label={t('a11y.refresh')} onPress={SearchStore.clear} style={styles.control}>
          <Glyph name="refresh-cw" color={Colors.light} />
        </Touchable>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  band: { justifyContent: 'center', minHeight: 109, backgroundColor: Colors.positive },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4, paddingVertical: 10 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 14,
    borderRadius: 22,
    backgroundColor: Colors.light,
  },
  control: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
