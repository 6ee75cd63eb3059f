/*
 * Draws the two category sliders under different styles, which they take from the shared
 * configuration and not from props. The wrapper sets the style on mount, asks for the home data,
 * and puts the style back on unmount. Since the store is shared, two wrapped samples mounted
 * together would overwrite each other's style.
 */
import { useEffect, type ReactNode } from 'react';

import { ParentCategorySlider, SubCategorySlider } from '@/screens/home/shared/categories';
import { ConfigStore, HomeStore } from '@/stores';

import { photo, say, Stack, type Samples } from '../sample';

/**
 * The position in the list becomes the id, so ids run from 0 to 2.
 */
const subCategories = [say('Water parks', 'حدائق مائية'), say('Beaches', 'شواطئ'), say('Pools', 'مسابح')].map(
  (name, id) => ({ id, name, image: photo('farm') }),
);

/** The configuration chooses the look. */
const styled = (style: string | null, slider: ReactNode) =>
  function Styled() {
    useEffect(() => {
      ConfigStore.set({ categories_style: style, parent_categories_style: style });
      void HomeStore.getTavoHomeData();
      // Both keys go back to null, so the style does not leak into the next sample.
      return () => ConfigStore.set({ categories_style: null, parent_categories_style: null });
    }, []);
    return <Stack>{slider}</Stack>;
  };

export const categories: Samples = {
  SubCategorySlider: styled(null, <SubCategorySlider subCategories={subCategories} />),
  SubCategorySliderPictured: styled('image', <SubCategorySlider subCategories={subCategories} />),
  ParentCategorySlider: styled(null, <ParentCategorySlider />),
  ParentCategorySliderCompact: styled('slider1', <ParentCategorySlider />),
};
