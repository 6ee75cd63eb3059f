/*
 * Lays out a title, a smaller second line and a button in one cell row, leaving out each part that
 * isn't given.
 */
import { StyleSheet, View } from 'react-native';

import { CellRow, Colors, Fonts, SecondaryButton, Text } from '@/components';

type Props = { title: string; subtitle?: string; button?: { title: string; onPress: () => void }; last?: boolean };

/** When something takes place, in one or two lines, with a button at the end. */
export function TimesRow({ title, subtitle, button, last }: Props) {
  // `!!` turns an empty string into false, so it leaves neither an empty line nor a bare string
  // inside the View.
  return (
    <CellRow last={last}>
      <View style={styles.texts}>
        {!!title && <Text style={styles.title}>{title}</Text>}
        {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      </View>
      {button && <SecondaryButton {...button} style={styles.button} />}
    </CellRow>
  );
}

/**
 * The texts take the spare width, and the cap of 40% keeps a long button title from crowding them
 * out.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2, paddingVertical: 12 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.dark },
  subtitle: { fontSize: Fonts.s, lineHeight: 18, color: Colors.royal },
  button: { maxWidth: '40%', marginStart: 10 },
});
