import { observer } from 'mobx-react-lite';

import { SquareButton, TileGrid } from '@/components';
import { t, tFrom } from '@/i18n';
import { DataStore } from '@/stores';

type Props = { ages: number[]; /** Which of the two lines is the bold one. */ stress: 'age' | 'unit' };

/** The ages of the classic search. The first tile has its unit above the age, the others below. */
export const AgeTiles = observer(function AgeTiles({ ages, stress }: Props) {
  const { searchParams } = DataStore;
  return (
    <TileGrid>
      {ages.map((age, index) => {
        const [figure, unit] = [tFrom('ages', age), t('agePad.year', { count: age })];
        const isUnitFirst = index === 0;
        return (
          <SquareButton
            key={age}
            {...(stress === 'age'
              ? { title: figure, subtitle: unit, inverted: isUnitFirst }
              : { title: unit, subtitle: figure, inverted: !isUnitFirst })}
            aria-label={`${figure} ${unit}`}
            selected={searchParams.ages.includes(age)}
            onPress={() => searchParams.toggleAge(age)}
          />
        );
      })}
    </TileGrid>
  );
});
