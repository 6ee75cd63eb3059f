import { observer } from 'mobx-react-lite';

import { HomeStore, SearchStore } from '@/stores';

import { FilterSheet } from '../shared/FilterSheet';

/** The store has searched with every choice already, so "Confirm" only closes. */
export const SearchStoreFilterModal = observer(function SearchStoreFilterModal(props: { closeModal: () => void }) {
  const { closeModal } = props;
  return (
    <FilterSheet
      store={SearchStore}
      categories={HomeStore.categories}
      ticked={SearchStore.category_ids}
      evenTitles
      onClose={closeModal}
      onConfirm={closeModal}
    />
  );
});
