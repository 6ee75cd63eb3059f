import { observer } from 'mobx-react-lite';

import { TavoSearchStoreNew as store } from '@/stores';

import { FilterSheet } from '../shared/FilterSheet';

export const SearchFilterModal = observer(function SearchFilterModal({ closeModal }: { closeModal: () => void }) {
  function confirm() {
    void store.confirmFilters();
    closeModal();
  }

  return <FilterSheet store={store} categories={store.categories} onClose={closeModal} onConfirm={confirm} />;
});
