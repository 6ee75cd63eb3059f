/*
 * Shows a searchable list for the user's city under a header, with a filter sheet on top. The
 * query, results and loading state live in the shared `store`; the component itself keeps only
 * whether the sheet is open. Searches start on mount, when the city changes, and when the header's
 * search is pressed.
 */
import { useNavigationState } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { Loader, Page, TavoModalTransparent } from '@/components';
import { useNav } from '@/services/navigation';
import { Segment } from '@/services/analytics';
import { TavoSearchStoreNew as store, UserStore } from '@/stores';

import { SearchFilterModal } from './SearchFilterModal';
import { SearchHeader } from './SearchHeader';
import { SearchResultsList } from './SearchResultsList';
import { Suggestions } from './Suggestions';

export default observer(function NewSearchScreen() {
  const nav = useNav();
  const isTab = useNavigationState(({ type }) => type === 'tab');
  const [filtersOpen, setFiltersOpen] = useState(false);

  const cityId = UserStore.account.tenant.id;
  // Without a city id nothing is requested; the effect runs again once the observed account
  // supplies one.
  useEffect(() => {
    if (cityId) void store.search(true);
  }, [cityId]);

  function search() {
    Keyboard.dismiss();
    Segment.track('searchClicked', { query: store.searchQuery });
    void store.search(true);
  }

  // While searching, back first clears the search and stays here; only the next press leaves the
  // screen.
  const isSearching = store.isSearching();
  const header = (
    <SearchHeader
      // Above another screen there is no tab bar to leave by.
      showBack={isSearching || !isTab}
      onBackPress={isSearching ? store.clearBasicSearch : nav.goBack}
      onPressFilter={() => setFiltersOpen(true)}
      onPressSearch={search}
      onPressClear={store.clear}
    />
  );
  return (
    <Page header={header}>
      {store.firstLoading ? <Loader /> : <SearchResultsList header={store.searchQuery ? undefined : <Suggestions />} />}
      <TavoModalTransparent visible={filtersOpen}>
        <SearchFilterModal closeModal={() => setFiltersOpen(false)} />
      </TavoModalTransparent>
    </Page>
  );
});
