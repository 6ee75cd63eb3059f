/*
 * Builds the rows of chips for the classic search and the summary that replaces them when folded.
 * The chips keep no state of their own: each press changes `searchParams`, directly or through
 * `ClassicSearch`, or opens a modal, and the observers redraw from the same fields. A chip
 * therefore shows as active whenever the store says so, whoever made the change.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';

import { Button, byScreenWidth, Colors, Fonts, NewButtonGroup, Text } from '@/components';
import { t } from '@/i18n';
import { toggledNumber } from '@/rules/search/choices';
import { chipDays, ONLINE_AREAS, type Scope } from '@/rules/search/classicScreen';
import { holds } from '@/rules/search/filters';
import { Segment } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { ClassicSearch, DataStore, UserStore } from '@/stores';
import type { SubCategory } from '@/types/activity';

/**
 * Taken once, when the module loads, so the chips rely on `DataStore` keeping this same object and
 * changing its fields. Replacing the object would leave them reading the old one. The fields are
 * still read during render, which is what makes the observers follow them.
 */
const { searchParams } = DataStore;

/**
 * The rest are reached through the "more" button, which opens the full filters.
 */
const FIRST_CATEGORIES = 3;
/**
 * Each `type` is at once a field of `searchParams`, the argument of `togglePayType` and the end of
 * a translation key, such as `filters.free`. Renaming one means changing all three; `as const`
 * lets the compiler check them.
 */
const PAY_TYPES = [
  { type: 'free', color: Colors.assertive },
  { type: 'deals', color: Colors.energized },
  { type: 'book_now', color: Colors.orange },
] as const;

// The three days share one row that doesn't scroll.
const dayText = { text: { fontSize: byScreenWidth(Fonts.s, Fonts.xxs) } };

export const DayChips = observer(function DayChips() {
  const { open } = useNav();
  const { dayMark } = searchParams;
  // Either end may be an invalid date, and then the weekend chip is left out rather than shown
  // with a broken subtitle.
  const { StartWeekEnd, EndWeekEnd } = searchParams.getNextWeekend();

  // The mark is set before the picker opens, so the chip is already active behind the modal,
  // before a day has been chosen.
  function pickDays() {
    searchParams.set({ dayMark: 'Pick' });
    open('ModalNavigator', { screen: 'Datepicker', params: { todayDisabled: false } });
  }

  return (
    <NewButtonGroup noscroll>
      <Button
        title={t('home.today')}
        subtitle={chipDays(searchParams.getToday())}
        active={dayMark === 'Today'}
        onPress={ClassicSearch.toggleToday}
        style={styles.day}
        styles={dayText}
      />
      {StartWeekEnd.isValid() && EndWeekEnd.isValid() && (
        <Button
          title={t('home.this_weekend')}
          subtitle={chipDays(StartWeekEnd, EndWeekEnd)}
          active={dayMark === 'This weekend'}
          onPress={ClassicSearch.toggleWeekend}
          style={styles.day}
          styles={dayText}
        />
      )}
      <Button
        title={t('home.pick_date')}
        icon={{ name: 'datepicker', position: 'left' }}
        active={dayMark === 'Pick'}
        onPress={pickDays}
        style={styles.day}
        styles={dayText}
      />
    </NewButtonGroup>
  );
});

/**
 * Categories are matched through `holds`, whereas sub-categories below are stored as bare ids and
 * matched with `includes`.
 */
export const CategoryChips = observer(function CategoryChips() {
  const { open } = useNav();
  return (
    <NewButtonGroup>
      {DataStore.categories.slice(0, FIRST_CATEGORIES).map((category) => (
        <Button
          key={category.id}
          title={category.name}
          active={holds(searchParams.categories, category)}
          onPress={() => searchParams.toggleCategory(category)}
        />
      ))}
      <Button title={t('search.more')} onPress={() => open('ModalNavigator', { screen: 'Filters' })} />
    </NewButtonGroup>
  );
});

type SubCategoryProps = { scope: Scope; categoryId?: number | string };

export const SubCategoryChips = observer(function SubCategoryChips({ scope, categoryId }: SubCategoryProps) {
  // `categoryId` serves the analytics event only; the choice itself depends on the id of the
  // sub-category.
  function toggle({ id, name }: SubCategory) {
    void Segment.track('subcategorySelected', { subcategory: name, category: categoryId });
    searchParams.set({ sub_categories: toggledNumber(searchParams.sub_categories, id) });
  }

  return (
    <NewButtonGroup>
      {scope.subCategories.map((subCategory) => (
        <Button
          key={subCategory.id}
          title={subCategory.name}
          active={searchParams.sub_categories.includes(subCategory.id)}
          onPress={() => toggle(subCategory)}
        />
      ))}
    </NewButtonGroup>
  );
});

export const PlaceChips = observer(function PlaceChips() {
  const { open } = useNav();

  // Leaves the current place first, so the picker opens on parameters that no longer carry it.
  function pickAreas() {
    searchParams.leavePlace();
    open('ModalNavigator', { screen: 'Areas', params: { singleSelection: false } });
  }

  // The online areas are split below: `text` is only a translation key, so the store is given the
  // area without it.
  return (
    <NewButtonGroup>
      <Button title={t('search.nearby')} active={ClassicSearch.isNearMe} onPress={ClassicSearch.toggleNearMe} />
      <Button title={t('search.pick')} active={searchParams.areas.length > 0} onPress={pickAreas} />
      {ONLINE_AREAS.map(({ text, ...area }) => (
        <Button
          key={area.id}
          title={t(text)}
          active={holds(searchParams.areas, area)}
          onPress={() => searchParams.toggleArea(area)}
        />
      ))}
    </NewButtonGroup>
  );
});

/**
 * An active pay type takes its own colour; an inactive one puts `false` in the style array, which
 * React Native ignores.
 */
export const FilterChips = observer(function FilterChips() {
  const { open } = useNav();
  return (
    <NewButtonGroup noscroll>
      <Button
        secondary
        title={t('ages.ages')}
        onPress={() => open('ModalNavigator', { screen: 'AgesFilters' })}
        style={[styles.filter, styles.red]}
      />
      {PAY_TYPES.map(({ type, color }) => (
        <Button
          key={type}
          secondary
          title={t(`filters.${type}`)}
          active={searchParams[type]}
          onPress={() => ClassicSearch.togglePayType(type)}
          style={[styles.filter, searchParams[type] && { backgroundColor: color }]}
        />
      ))}
    </NewButtonGroup>
  );
});

export const Summary = observer(function Summary({ scope }: { scope: Scope }) {
  // `flatMap` drops whatever is unset, since an empty array adds nothing. With the mark 'Today', a
  // user outside the UAE and only deals on, two words remain: 'Today' and the translated deals.
  // The words are also the React keys below, so no two may be equal.
  const words = [
    searchParams.dayMark,
    UserStore.isUAE && searchParams.placeMark,
    ...PAY_TYPES.map(({ type }) => searchParams[type] && t(`filters.${type}`)),
  ].flatMap((word) => word || []);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.summary}>
      <Button
        secondary
        title={t('shared.reset')}
        onPress={() => ClassicSearch.reset(scope.categories)}
        style={styles.red}
      />
      {words.map((word) => (
        <Text key={word} style={styles.word}>
          {word}
        </Text>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  day: { paddingHorizontal: 4 },
  filter: { flexGrow: 1, flexShrink: 1, height: 36 },
  red: { backgroundColor: Colors.assertive },
  summary: { alignItems: 'center', gap: 6 },
  word: {
    paddingHorizontal: 12,
    fontSize: Fonts.s,
    lineHeight: 32,
    color: Colors.light,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: Colors.positivedarker,
  },
});
