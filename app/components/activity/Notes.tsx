/*
 * Shows a text that can be unfolded, under an optional title. Passing `discount` does two things:
 * it turns on the look of a deal, with orange title, notice and bold text, and its `book_now`
 * decides how many lines show before the fold.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { Colors, Fonts, Icons } from '@/theme';
import type { Activity } from '@/types/activity';

import { CellHeaderSimple } from '../kit/cells';
import { ReadMoreText } from '../kit/ReadMoreText';
import { Text } from '../kit/Text';

/**
 * The limit of 1000 lines in effect leaves the text unfolded, so a deal with `book_now` of "tavo"
 * can be read without a further press.
 */
const LINES = { folded: 3, ownDeal: 1000 };

type Props = {
  notes: string;
  title?: string;
  /** The activity whose deal the text describes. */
  discount?: Pick<Activity, 'book_now'>;
  /**
   * Applied last, so it wins over the same keys of the box. `Details` uses it to drop the padding,
   * as its own body has some already.
   */
  contentStyle?: StyleProp<ViewStyle>;
};

/** A folded text of an activity or a package, whose web addresses open outside the app. */
export function Notes({ notes, title, discount, contentStyle }: Props) {
  return (
    <View>
      {!!title && (
        <CellHeaderSimple
          title={title}
          icon={Icons.edit_dark}
          iconTint={discount && Colors.orange}
          titleStyle={discount && styles.orange}
        />
      )}
      <View style={[styles.box, !!title && styles.underTitle, contentStyle]}>
        {discount && <Text style={[styles.limited, styles.orange]}>{t('tickets.limited')}</Text>}
        <ReadMoreText
          linked
          text={notes}
          numberOfLines={discount?.book_now === 'tavo' ? LINES.ownDeal : LINES.folded}
          textStyle={discount && styles.deal}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 4, paddingHorizontal: 15, paddingVertical: 10, backgroundColor: Colors.light },
  underTitle: { paddingTop: 0 },
  orange: { color: Colors.orange },
  limited: { fontSize: Fonts.s, fontWeight: 'bold' },
  deal: { fontSize: Fonts.m, lineHeight: 22, fontWeight: 'bold', color: Colors.dark },
});
