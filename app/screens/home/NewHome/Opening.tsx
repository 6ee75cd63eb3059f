import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AdsBanner, Colors, Fonts, HorizontalList, Intro, SearchInput, Text } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { Segment } from '@/services/analytics';
import { DataStore, MainHomeStore, TavoSearchStoreNew, UserStore } from '@/stores';
import type { Category } from '@/types/activity';

import { SeasonalBackdrop } from './SeasonalBackdrop';

const Welcome = observer(function Welcome() {
  const { name } = UserStore.account;
  const adverts = DataStore.ad_banners.filter(({ kind }) => kind === 'header');
  return (
    <>
      {adverts.length > 0 && <AdsBanner adsArray={adverts} />}
      <SeasonalBackdrop />
      {adverts.length === 0 && <Intro title={`${t('home.title')}${name ? ` ${name}` : ''}!`} style={styles.greeting} />}
    </>
  );
});

const Search = observer(function Search() {
  const { open } = useNav();
  const query = TavoSearchStoreNew.searchQuery;

  function submit() {
    void Segment.track('freeSearchPerformed', { freeSearchTerm: query });
    open('Search', { isFocused: true, searchText: query, city: UserStore.cityText });
  }

  function pressButton() {
    void Segment.track('AB_Search');
    submit();
  }

  return (
    <View style={styles.search}>
      <SearchInput
        testID="searchInput"
        placeholder={`${t('search.search_in')} ${UserStore.cityText}`}
        value={query}
        onChangeText={TavoSearchStoreNew.onChangeSearchQuery}
        onSubmitEditing={submit}
        buttonInputRight
        buttonInputRightType="search"
        buttonInputRightTitle={t('filters.search')}
        buttonInputRightOnpress={pressButton}
      />
    </View>
  );
});

const Categories = observer(function Categories() {
  const { open } = useNav();

  function select(category: Category) {
    void Segment.track('byCategorySelected', { name: category.name, source: 'home' });
    TavoSearchStoreNew.updateSubCategories(category);
    open('Search', { categories: [category], city: UserStore.cityText });
  }

  return <HorizontalList type="random" data={DataStore.categories} onSelect={select} />;
});

/** Everything that scrolls above the rows. */
export const Opening = observer(function Opening() {
  const notice = DataStore.notification_message;
  return (
    <>
      {!!notice && <Text style={styles.notice}>{notice}</Text>}
      {MainHomeStore.referralAdverts.map((advert, index) => (
        <AdsBanner key={index} type="referral" ad={advert} />
      ))}
      <Welcome />
      <Search />
      <Categories />
    </>
  );
});

const styles = StyleSheet.create({
  notice: {
    minHeight: 25,
    paddingHorizontal: 15,
    paddingVertical: 6,
    fontSize: Fonts.xs,
    color: Colors.light,
    textAlign: 'center',
    backgroundColor: Colors.positive,
  },
  greeting: { paddingTop: 32, paddingBottom: 8, paddingHorizontal: 15 },
  search: { paddingHorizontal: 15, paddingTop: 16, paddingBottom: 4 },
});
