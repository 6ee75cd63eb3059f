import { observer } from 'mobx-react-lite';

import { CellGroup, Footer, GreySectionText, Page, Scroller, SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { holds } from '@/rules/search/filters';
import { useNav } from '@/services/navigation';
import { DataStore, UserStore } from '@/stores';

import { CheckRow } from './shared/CheckRow';

const Group = observer(function Group({ title, popular }: { title: string; popular: boolean }) {
  const categories = DataStore.categories.filter((category) => category.popular === popular);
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
  const offered = DataStore.categories.length;
  const footer = (
    <Footer>
      <SingleLineButton title={t('shared.save')} onPress={goBack} />
    </Footer>
  );
  return (
    <Page title={t('categories.title')} onClose={goBack} footer={footer}>
      <Scroller>
        <GreySectionText title={t('categories.pick')} />
        {/* All of nothing would delete the interests. */}
        {offered > 0 && (
          <CheckRow
            label={t('shared.all_categories')}
            checked={UserStore.account.categories.length === offered}
            onPress={UserStore.toggleAllCategories}
          />
        )}
        <Group title={t('categories.popular')} popular />
        <Group title={t('categories.all')} popular={false} />
      </Scroller>
    </Page>
  );
});
