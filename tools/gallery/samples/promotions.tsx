/*
 * Samples of deal cards, top sales and reviews; components that need no props stand in the table
 * as they are, the others are wrapped to get theirs.
 */
import { View } from 'react-native';

import { DealsCard, DealsCardB, DealsCardHome, DealsCardWide, TavoReviews, TopSales, TopSalesB } from '@/components';

import { nothing, say, Stack, type Samples } from '../sample';

/**
 * Only id varies, so two quotes differ in nothing else.
 */
const quote = (id: number) => ({
  id,
  review_for: say('City Zoo', 'حديقة الحيوان'),
  stars: 4,
  content: say('The children didn’t want to leave.', 'لم يرغب الأطفال في المغادرة.'),
  user: say('Layla', 'ليلى'),
});

export const promotions: Samples = {
  DealsCardB: () => <DealsCardB onPressSeeMore={nothing} />,
  DealsCardHome: () => (
    <View style={{ gap: 12 }}>
      <DealsCardHome />
      <DealsCardHome reverse />
    </View>
  ),
  // An id alone shows the card without its optional fields.
  DealsCard: () => <DealsCard deal={{ id: 1 }} />,
  DealsCardWide,
  TopSales,
  TopSalesB: () => (
    <Stack>
      <TopSalesB />
    </Stack>
  ),
  TavoReviews: () => <TavoReviews reviews={[quote(1), quote(2)]} />,
};
