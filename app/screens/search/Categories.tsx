/*
 * Lets the user tick the categories kept on the account. The offered ones come from `DataStore`
 * and are split into a popular group and the rest, while the ticks are read from and toggled on
 * `UserStore`. Each part is an `observer`, so a toggle shows without state here.
 */
import { observer } from 'mobx-react-lite';

import { CellGroup, Footer, GreySectionText, Page, Scroller, SingleLineButton, StatusView } from '@/components';
import { t } from '@/i18n';
import { holds } from '@/rules/search/filters';
import { useNav } from '@/services/navigation';
import { DataStore, UserStore } from '@/stores';

import { CheckRow } from './shared/CheckRow';

/**
 * `!!` counts a missing `popular` as false, so each category lands in exactly one of the two
 * groups.
 */
const Group = observer(function Group({ title, popular }: { title: string; popular: boolean }) {
  const categories = DataStore.categories.filter((category) => !!category.popular === popular);
  // Leaves out the title too when a group has nothing to show.
  if (categories.length === 0) return null;
  return (
    <CellGroup title={title}>
      {categories.map((category) => (
        <CheckRow
          key={category.id}
          label={category.name}
          checked={holds(UserStore.account.categories, category)}
          onPress={() => UserStore.toggleCategory(category)}
        />
      ))}
    </CellGroup>
  );
});

/** The account's interests. Each tick is saved by itself, so "Save" only closes. */
export default observer(function Categories() {
  const { goBack } = useNav();
  // Also decides the tick for all categories, which goes by number: with 8 offered, it is set when
  // the account holds 8.
  const offered = DataStore.categories.length;
  const footer = (
    <Footer>
      <SingleLineButton title={t('shared.save')} onPress={goBack} />
    </Footer>
  );
  // "All" of nothing would delete the interests.
  const list = offered > 0 && (
    <Scroller>
      <GreySectionText title={t('categories.pick')} />
      <CheckRow
        label={t('shared.all_categories')}
        checked={UserStore.account.categories.length === offered}
        onPress={UserStore.toggleAllCategories}
      />
      <Group title={t('categories.popular')} popular />
      <Group title={t('categories.all')} popular={false} />
    </Scroller>
  );
  // `list` is false when nothing is offered, and the message takes its place.
  return (
    <Page title={t('categories.title')} onClose={goBack} footer={footer}>
      {list || <StatusView title={t('search.noResult')} />}
    </Page>
  );
});
