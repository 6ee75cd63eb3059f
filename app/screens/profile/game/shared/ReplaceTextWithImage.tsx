import { Fragment } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Icon, Text, type Picture } from '@/components';

type Props = { txt?: string | null; imageSource: Picture; whatToReplace: string; textStyle?: StyleProp<TextStyle> };

/** The pieces of a text, with a picture in place of a word. The caller lays them out in a row. */
export function ReplaceTextWithImage({ txt, imageSource, whatToReplace, textStyle }: Props) {
  return txt?.split(whatToReplace).map((piece, place) => (
    <Fragment key={place}>
      {place > 0 && <Icon icon={imageSource} style={styles.picture} />}
      <Text style={[textStyle, styles.piece]}>{piece}</Text>
    </Fragment>
  ));
}

const styles = StyleSheet.create({ piece: { flexShrink: 1, marginEnd: 4 }, picture: { width: 50, height: 20 } });
