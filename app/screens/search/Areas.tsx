/*
 * Lists the areas in one of two modes. With a `callback` each row is a plain choice: a tap hands
 * over the area and leaves. Without one the rows are ticks, with a row for all areas on top and a
 * button below, and `profile` decides whether the ticks belong to the account or to the search.
 * The search field narrows the rows in both modes.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  CellContent,
  CellRow,
  Footer,
  IconInput,
  List,
  Loader,
  Page,
  SingleLineButton,
  StatusView,
  Touchable,
  useLoad,
} from '@/components';
import { t } from '@/i18n';
import { areasNamed, holdsAllAreas } from '@/rules/search/areas';
import { holds } from '@/rules/search/filters';
import { useNav, type ScreenProps } from '@/services/navigation';
import { DataStore, HomeStore, UserStore } from '@/stores';
import type { Area } from '@/types/activity';

import { CheckRow, ROW_HEIGHT } from './shared/CheckRow';

const NO_AREAS = 'There is no locations currently';

/** Ticks one area, or all of them without `area`. */
const Tick = observer(function Tick({ area, profile }: { area?: Area; profile?: boolean }) {
  // `owner` takes the toggles and `chosen` is read for the ticks. Both must follow `profile`
  // alike, or a tap would change one list while the row shows the other.
  const owner = profile ? UserStore : DataStore.searchParams;
  const chosen = profile ? UserStore.account.areas : DataStore.searchParams.areas;
  if (area) {
    return <CheckRow label={area.name ?? ''} checked={holds(chosen, area)} onPress={() => owner.toggleArea(area)} />;
  }
  // All the areas on offer, not just those matching the typed text, so this tick reaches beyond
  // the filtered rows.
  const offered = HomeStore.areas;
  const toggleAll = () => owner.toggleAllAreas(offered);
  return <CheckRow label={t('areas.all')} checked={holdsAllAreas(chosen, offered)} onPress={toggleAll} />;
});

/**
 * The screen may be opened without params, hence the empty default, which means ticks for the
 * search.
 */
export default observer(function Areas({ route: { params: { callback, profile } = {} } }: ScreenProps<'Areas'>) {
  const { goBack, isInFront } = useNav();
  const [text, setText] = useState('');
  const { loading } = useLoad(HomeStore.getAreas, []);

  function pick(area: Area) {
    // The rows still take taps while the picker slides away.
    if (!isInFront()) return;
    // Called before leaving, and once `goBack` has taken the screen from the front, a second tap
    // stops at the check above.
    callback?.(area);
    goBack();
  }

  function row(area: Area) {
    if (!callback) return <Tick area={area} profile={profile} />;
    return (
      <Touchable onPress={() => pick(area)} style={styles.row}>
        <CellRow>
          <CellContent title={area.name ?? ''} />
        </CellRow>
      </Touchable>
    );
  }

  function body() {
    if (HomeStore.areas.length === 0) return <StatusView message={NO_AREAS} />;
    if (loading) return <Loader />;
    // The row for all areas stands above the first item and is counted as one more row. With it,
    // item 3 begins at 4 times `ROW_HEIGHT`; without it, at 3 times.
    const above = callback ? 0 : 1;
    return (
      <>
        <View style={styles.search}>
          <IconInput type="search" placeholder={t('areas.search')} autoCorrect={false} onChangeText={setText} />
        </View>
        <List
          data={areasNamed(HomeStore.areas, text)}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => row(item)}
          ListHeaderComponent={callback ? undefined : <Tick profile={profile} />}
          getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * (index + above) })}
          initialNumToRender={16}
          keyboardDismissMode="on-drag"
        />
      </>
    );
  }

  // The button only goes back, since each tick has already been passed to its store.
  const footer = !callback && (
    <Footer>
      <SingleLineButton title={t('shared.save')} onPress={goBack} />
    </Footer>
  );
  return (
    <Page title={t(callback ? 'first.explanation_title' : 'areas.title')} onClose={goBack} footer={footer}>
      {body()}
    </Page>
  );
});

/**
 * `row` must keep `ROW_HEIGHT`, because the list computes offsets from it instead of measuring.
 */
const styles = StyleSheet.create({
  search: { paddingHorizontal: 15, paddingVertical: 8 },
  row: { height: ROW_HEIGHT },
});
