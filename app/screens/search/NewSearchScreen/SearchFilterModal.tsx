/*
 * Connects FilterSheet to the search store; confirming starts confirmFilters and closes at once
 * without waiting, while onClose closes without confirming.
 */
import { observer } from 'mobx-react-lite';

import { TavoSearchStoreNew as store } from '@/stores';

import { FilterSheet } from '../shared/FilterSheet';

export const SearchFilterModal = observer(function SearchFilterModal({ closeModal }: { closeModal: () => void }) {
  function confirm() {
    void store.confirmFilters();
    closeModal();
  }

  const { categories, searchedIds } = store;
  return (
    <FilterSheet store={store} categories={categories} ticked={searchedIds} onClose={closeModal} onConfirm={confirm} />
  );
});
