/*
 * Turns each listed option into a booking button and reports the `timeOption` of the one pressed.
 * A discount of 20 becomes "20%" and the translated word; an undefined one gives no sale text.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { BookButton } from '@/components';
import { t } from '@/i18n';
import type { ListedOption } from '@/rules/activity/details';

type Props = {
  options: ListedOption[];
  book_now?: string | null;
  onPress: (timeOption: string) => void;
  style?: StyleProp<ViewStyle>;
};

export function BookButtons({ options, book_now, onPress, style }: Props) {
  // Without options not even the outer view is drawn, so margins in `style` leave no gap.
  if (options.length === 0) return null;
  return (
    <View style={style}>
      {options.map(({ key, timeOption, entry, percentOff }) => (
        <BookButton
          key={key}
          testID="bookButton"
          data={{
            item: entry,
            description: entry.description,
            sale: percentOff === undefined ? undefined : `${percentOff}% ${t('shared.amount.off')}`,
            book_now,
            onPress: () => onPress(timeOption),
          }}
        />
      ))}
    </View>
  );
}
