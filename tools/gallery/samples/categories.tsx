import { SubCategorySlider } from '@/screens/home/shared/categories';

import { say, Stack, type Samples } from '../sample';

const subCategories = [say('Water parks', 'حدائق مائية'), say('Beaches', 'شواطئ'), say('Pools', 'مسابح')].map(
  (name, id) => ({ id, name }),
);

export const categories: Samples = {
  SubCategorySlider: () => (
    <Stack>
      <SubCategorySlider subCategories={subCategories} />
    </Stack>
  ),
};
