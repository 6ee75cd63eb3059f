/*
 * Draws the headers, search bars and category filters of the home screen. Components that need no
 * props are entered as they are, and the others get a small wrapper for width, background or a
 * handler. The horizontal list is the one sample with state, kept by Holding so that a choice
 * stays visible.
 */
import { View } from 'react-native';

import {
  Colors,
  DropDown,
  Header1,
  Header2,
  HeaderSearch,
  HomeCategoryFilters,
  HomeSearch1,
  HorizontailHomeCategoryFilters,
  HorizontalList,
  ReviewSearch,
  TavoHeader,
  TavoHomeHeader,
  TavoHomeSearch,
  TavoHorizontalHomeHeader,
  TavoSearch,
} from '@/components';

import { Holding, nothing, say, Stack, type Samples } from '../sample';

/**
 * The position becomes the id, counted from 0, so id 1 is 'Indoor play'.
 */
const chips = () =>
  [
    say('Parks', 'حدائق'),
    say('Indoor play', 'ألعاب داخلية'),
    say('Water', 'ألعاب مائية'),
    say('Workshops', 'ورش عمل'),
    say('Museums', 'متاحف'),
  ].map((title, id) => ({ id, title }));

/**
 * The loyalty list uses type to tell its entries apart, and the titles are the same in both
 * languages.
 */
const programmes = [
  { id: 0, type: 'Qitaf', title: 'Qitaf by STC' },
  { id: 1, type: 'Alrajhi', title: 'Mokafaa by Alrajhi' },
  { id: 2, type: 'Mobily', title: 'Neqaty by Mobily' },
];

export const home: Samples = {
  TavoHomeHeader,
  TavoHorizontalHomeHeader,
  TavoHeader,
  // The header gets a coloured background from the sample, because it is drawn here without the
  // screen around it.
  Header1: () => (
    <View style={{ backgroundColor: Colors.positive }}>
      <Header1 />
    </View>
  ),
  Header2,
  HeaderSearch: () => (
    <HeaderSearch>
      <TavoSearch />
    </HeaderSearch>
  ),
  TavoHomeSearch: () => (
    <Stack>
      <TavoHomeSearch navigateToSearch={nothing} />
    </Stack>
  ),
  HomeSearch1: () => (
    <Stack>
      <HomeSearch1 navigateToSearch={nothing} />
    </Stack>
  ),
  TavoSearch: () => (
    <Stack>
      <TavoSearch />
    </Stack>
  ),
  ReviewSearch: () => (
    <Stack>
      <ReviewSearch />
    </Stack>
  ),
  HomeCategoryFilters: () => (
    <Stack>
      <HomeCategoryFilters hasShadow />
    </Stack>
  ),
  HorizontailHomeCategoryFilters: () => (
    <Stack>
      <HorizontailHomeCategoryFilters hasShadow />
    </Stack>
  ),
  DropDown: () => (
    <Stack>
      <DropDown />
    </Stack>
  ),
  // The first two lists share one chosen item, so a choice in either shows in both. It starts as
  // an object with only id 1, the id of 'Indoor play'. The loyalty list gets no selected item.
  HorizontalList: () => (
    <Holding first={{ id: 1 }}>
      {(chosen, choose) => (
        <>
          <HorizontalList data={chips()} selectedItem={chosen} onSelect={choose} />
          <HorizontalList type="random" data={chips()} selectedItem={chosen} onSelect={choose} />
          <HorizontalList type="loyalty" data={programmes} onSelect={nothing} />
        </>
      )}
    </Holding>
  ),
};
