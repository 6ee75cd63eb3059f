import type { PropsWithChildren } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Colors, Constants, Fonts } from '@/theme';

import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { NewMark } from './labels';

export type AbuDhabiMarker = { visible: boolean; position: 'left' | 'right' };

/** What a host tells every kind of card. */
export type CardProps = {
  /** The picture's address. */
  source?: string | null;
  title?: string | null;
  location?: string | null;
  /** The text of the chip on the picture. */
  label?: string | false;
  rating?: number | false;
  new?: boolean | null;
  auh?: AbuDhabiMarker;
  onPress?: () => void;
};

type FrameProps = PropsWithChildren<{ onPress?: () => void; style?: StyleProp<ViewStyle>; testID?: string }>;

/** Takes a tap anywhere. A button would hide the buttons inside it from screen readers: `CardTitle` stands for it. */
export function CardFrame({ onPress, children, ...frame }: FrameProps) {
  return (
    <Touchable
      {...frame}
      role="none"
      accessible={false}
      importantForAccessibility="no"
      tabIndex={-1}
      onPress={onPress}
      pressedStyle={onPress ? styles.pressed : null}
    >
      {children}
    </Touchable>
  );
}

type TitleProps = Pick<CardProps, 'title' | 'new' | 'onPress'> & {
  /** The title as it is drawn, where that is shorter. */
  shown?: string | null;
  lines: number;
  style?: StyleProp<TextStyle>;
};

export function CardTitle({ title, shown = title, new: isNew, lines, onPress, style }: TitleProps) {
  if (!title) return null;
  const text = (
    <Text numberOfLines={lines} style={[styles.title, style]}>
      {isNew && <NewMark />}
      {shown}
    </Text>
  );
  return onPress ? (
    <Touchable aria-label={title} onPress={onPress}>
      {text}
    </Touchable>
  ) : (
    text
  );
}

export function CardNote({ lines = 1, children }: { lines?: number; children?: string | null }) {
  if (!children) return null;
  return (
    <Text numberOfLines={lines} style={styles.note}>
      {children}
    </Text>
  );
}

const ROW_PICTURE_WIDTH = 0.22 * Constants.width;

/** What the rows of all lists have in common, so that mixed ones line up. */
export const listRow = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, marginHorizontal: 15, paddingVertical: 12 },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Colors.greyBoarder },
  pictureBox: { width: ROW_PICTURE_WIDTH, height: (ROW_PICTURE_WIDTH / 80) * 98 },
});

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  title: { fontSize: Fonts.s, lineHeight: 18, fontWeight: 'bold', color: Colors.dark },
  note: { flexShrink: 1, fontSize: Fonts.xs, lineHeight: 17, color: Colors.royal },
});
