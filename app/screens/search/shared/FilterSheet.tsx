/*
 * Draws the filter panel for whichever of two search stores the caller passes. Boxes read their
 * state from that store and presses write back to it, so confirming has nothing to collect:
 * `onConfirm` and `onClose` merely report the tap. Categories differ a little, as their state
 * comes from `ticked`, which the caller has to keep in step with what `updateCategoryIds` stores.
 * The next value of a toggle comes from the helpers in `choices`, while a time of day is stored as
 * it is.
 */
import { observer } from 'mobx-react-lite';
import { useState, type PropsWithChildren } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, Fonts, Glyph, Icon, SingleLineButton, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { ascending, environmentAfter, includesPlace, toggledFree, toggledNumber } from '@/rules/search/choices';
import { Segment } from '@/services/analytics';
import { DataStore, type SearchStore, type TavoSearchStoreNew } from '@/stores';
import type { Choice } from '@/types/search';

import { AgeBox, boxTextColor, FilterBox } from './FilterBox';

/**
 * Each entry is both the value stored in `time_of_day` and the last part of its translation key,
 * so renaming one touches both.
 */
const TIMES_OF_DAY = ['all', 'morning', 'afternoon', 'evening'] as const;
const PLACES = ['indoor', 'outdoor'] as const;
/**
 * Serves as the starting state and as the reset in `clear`, and its type limits what `mark`
 * accepts.
 */
const NO_MARKS = { nearMe: false, pick: false };

type Props = {
  /**
   * Whatever is used here must exist on both stores, under the same name.
   */
  store: typeof TavoSearchStoreNew | typeof SearchStore;
  /**
   * The choices on offer; `ticked` says which of them are on.
   */
  categories: readonly Choice[];
  /** The ids of the categories that are searched. */
  ticked: readonly number[];
  /** A category's long name is not set smaller. */
  evenTitles?: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

/** Every choice goes into the store at once and outlives the modal; only the two location marks are its own. */
export const FilterSheet = observer(function FilterSheet(props: Props) {
  const { store, categories, ticked, evenTitles, onClose, onConfirm } = props;
  const { top, bottom } = useSafeAreaInsets();
  const [marks, setMarks] = useState(NO_MARKS);
  // Merges into the latest state instead of the one from this render. `pressNearMe` calls it after
  // an await, when the other mark may have changed, and that change must survive.
  const mark = (changed: Partial<typeof NO_MARKS>) => setMarks((before) => ({ ...before, ...changed }));

  function pressFree() {
    store.set({ free_or_paid: toggledFree(store.free_or_paid) });
    Segment.track('payTypeSelected', { filter: 'free' });
  }

  async function pressNearMe() {
    // A press while the store is still locating is ignored, so a second request can't start from
    // here. Otherwise the box is marked only once `searchNearBy` gives true; until then the
    // spinner shows that something is going on.
    if (!store.locating) mark({ nearMe: !marks.nearMe && (await store.searchNearBy()) });
  }

  // The marks live outside the store, so clearing the store alone would leave the location boxes
  // lit.
  function clear() {
    void store.clear();
    setMarks(NO_MARKS);
  }

  // The margins follow the safe area but never drop below 40: a top inset of 59 gives 59, one of
  // 20 gives 40.
  return (
    <View style={[styles.panel, { marginTop: Math.max(top, 40), marginBottom: Math.max(bottom, 40) }]}>
      <View style={styles.head}>
        <Touchable aria-label={t('a11y.close')} onPress={onClose} style={styles.corner}>
          <Glyph name="x" size={22} />
        </Touchable>
        <Text role="heading" style={styles.title}>
          {t('filters.singular')}
        </Text>
        <Touchable onPress={clear} style={[styles.corner, styles.endCorner]}>
          <Text style={styles.clear}>{t('filters.clear')}</Text>
        </Touchable>
      </View>

      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <Section>
          <FilterBox title={t('filters.free')} active={store.free_or_paid === 'free'} onPressBox={pressFree} />
        </Section>

        <Section title={t('filters.categories')}>
          {categories.map(({ id, name }) => (
            <FilterBox
              key={id}
              title={name ?? ''}
              even={evenTitles}
              active={ticked.includes(id)}
              onPressBox={() => store.updateCategoryIds(toggledNumber(ticked, id))}
            />
          ))}
        </Section>

        <Section title={t('search.locations')}>
          <FilterBox
            title={t('search.nearby')}
            active={marks.nearMe}
            icon={store.locating && <ActivityIndicator size={15} color={Colors.positive} />}
            onPressBox={pressNearMe}
          />
          <FilterBox title={t('search.pick')} active={marks.pick} onPressBox={() => mark({ pick: true })} />
        </Section>

        <Section title={t('filters.time_of_days.time_of_day')}>
          {TIMES_OF_DAY.map((time) => (
            <FilterBox
              key={time}
              role="radio"
              title={t(`filters.time_of_days.${time}`)}
              active={store.time_of_day === time}
              onPressBox={() => store.set({ time_of_day: time })}
            />
          ))}
        </Section>

        <Section title={t('filters.ages')} packed>
          {ascending(DataStore.ages).map((age) => (
            <AgeBox
              key={age}
              title={age}
              active={store.ages_list.includes(age)}
              onPressAgeBox={() => store.updateAges(toggledNumber(store.ages_list, age))}
            />
          ))}
        </Section>

        <Section title={t('filters.types')}>
          {PLACES.map((place) => {
            // Worked out once because it drives both the box and the tint of its icon, which has
            // to match the title's colour.
            const active = includesPlace(store.environment, place);
            return (
              <FilterBox
                key={place}
                title={t(`filters.environments.${place}`)}
                active={active}
                icon={<Icon icon={`${place}_dark`} size={15} tint={boxTextColor(active)} />}
                onPressBox={() => store.set({ environment: environmentAfter(store.environment, place) })}
              />
            );
          })}
        </Section>
      </ScrollView>

      <View style={styles.foot}>
        <SingleLineButton title={t('shared.confirm')} onPress={onConfirm} />
      </View>
    </View>
  );
});

/**
 * A titled group of boxes. Without a title, as for the free filter, there is neither a heading nor
 * a label for screen readers.
 */
function Section({ title, packed, children }: PropsWithChildren<{ title?: string; packed?: boolean }>) {
  // `packed` drops the space between boxes. The ages need that: with ten of them the second row
  // holds three, which would otherwise be spread across the whole width instead of lining up under
  // the first row.
  return (
    <View role="group" aria-label={title}>
      {!!title && <Text style={styles.sectionTitle}>{title}</Text>}
      <View style={[styles.boxes, !packed && styles.spread]}>{children}</View>
    </View>
  );
}

/**
 * The colour shared by the rules under the head and above the foot.
 */
const line = { borderColor: Colors.greyBoarder };

/**
 * Both corners of the head have the same width, which keeps the title centred between them.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, width: '90%', borderRadius: 12, backgroundColor: Colors.light },
  head: { ...line, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  corner: { justifyContent: 'center', width: 88, height: 52, paddingHorizontal: 16 },
  endCorner: { alignItems: 'flex-end' },
  title: { flex: 1, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  clear: { fontSize: Fonts.s, color: Colors.mutedGrey },
  body: { gap: 8, padding: 16 },
  sectionTitle: {
    marginBottom: 8,
    fontSize: Fonts.m,
    fontWeight: 'bold',
    color: Colors.assertive,
  },
  boxes: { flexDirection: 'row', flexWrap: 'wrap' },
  spread: { justifyContent: 'space-between' },
  foot: { ...line, padding: 12, borderTopWidth: 1 },
});
