/*
 * Folds a text by lines, which needs its full height first. An unseen, unfolded copy is laid out
 * along with the visible text, and its height divided by the line height tells whether there are
 * more lines than the fold shows. Once measured, the copy goes away, and only then can the toggle
 * appear.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { t } from '@/i18n';
import { withLinks } from '@/rules/text/links';
import { openOutside } from '@/services/openOutside';
import { Colors, Fonts } from '@/theme';

import { Text } from './Text';
import { Touchable } from './Touchable';

/**
 * Serves as both the default style's line height and the divisor used when a style has none.
 */
const LINE_HEIGHT = 20;

type Props = {
  text: string;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  /** Its web addresses are underlined, and open outside the app. */
  linked?: boolean;
};

/**
 * Pieces without an address stay plain strings and the others become nested texts, so the whole
 * still wraps as one paragraph.
 */
const drawLinks = (whole: string) =>
  withLinks(whole).map(({ text, address }, index) =>
    address ? (
      <Text key={index} role="link" onPress={() => openOutside(address)} style={styles.address}>
        {text}
      </Text>
    ) : (
      text
    ),
  );

/** A long text, folded. One that fits has no "Read more". */
export function ReadMoreText({ text, numberOfLines = 5, textStyle, linked }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Holds the text along with its height, so that a height is never used for another text.
  const [measured, setMeasured] = useState<{ text: string; height: number }>();
  // Flattened so that a caller's `lineHeight` can be read back for counting the lines.
  const style = StyleSheet.flatten<StyleProp<TextStyle>>([styles.text, textStyle]);
  // A changed text makes this undefined at once, which brings back the unseen copy and hides the
  // toggle until the new height is in.
  const height = measured?.text === text ? measured.height : undefined;
  // Rounding absorbs fractions in the layout: at 20 a line, 119.6 is 6 lines and more than 5,
  // while 100.4 is 5 and gets no toggle. An unmeasured height counts as 0.
  const isLong = Math.round((height ?? 0) / (style?.lineHeight ?? LINE_HEIGHT)) > numberOfLines;
  return (
    <View>
      <Text numberOfLines={isOpen ? undefined : numberOfLines} style={style}>
        {linked ? drawLinks(text) : text}
      </Text>
      {height === undefined && (
        <Text
          key={text}
          aria-hidden
          style={[style, styles.unseen]}
          onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setMeasured({ text, height: layout.height })}
        >
          {text}
        </Text>
      )}
      {isLong && (
        <Touchable aria-expanded={isOpen} hitSlop={8} onPress={() => setOpen(!isOpen)} style={styles.footer}>
          <Text style={styles.link}>{t(isOpen ? 'shared.show_less' : 'shared.read_more')}</Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * `unseen` is out of the flow and spans the full width, so the copy wraps as the visible text does
 * without moving anything.
 */
const styles = StyleSheet.create({
  text: { fontSize: Fonts.s, lineHeight: LINE_HEIGHT, color: Colors.royal },
  address: { textDecorationLine: 'underline' },
  unseen: { position: 'absolute', start: 0, end: 0, opacity: 0, pointerEvents: 'none' },
  footer: { alignSelf: 'flex-start', paddingVertical: 6 },
  link: { fontSize: Fonts.s, color: Colors.positive },
});
