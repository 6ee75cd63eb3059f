/*
 * Draws a checkbox row of a fixed, exported height, so that code which lays out such rows can
 * reckon with it unmeasured.
 */
import { StyleSheet } from 'react-native';

import { CellRow, Checkbox } from '@/components';

/** With its line. */
export const ROW_HEIGHT = 49;

type Props = { label: string; checked: boolean; onPress: () => void };

export function CheckRow({ label, checked, onPress }: Props) {
  return (
    <CellRow>
      <Checkbox label={label} checked={checked} checkedCallback={onPress} styles={{ containerStyle: styles.whole }} />
    </CellRow>
  );
}

/**
 * One hairline is left out for the row's line.
 */
const styles = StyleSheet.create({ whole: { flex: 1, height: ROW_HEIGHT - StyleSheet.hairlineWidth } });
