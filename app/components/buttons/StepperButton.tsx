import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

import { Icon } from '../kit/Icon';
import { Touchable } from '../kit/Touchable';
import type { RoundButton as CircleButton } from './iconButtons';

/** One end of the newer steppers' pill. The catalogue's `RoundButton` is the circle, so there it is `StepperButton`. */
export function RoundButton({ icon, style, imgStyles, ...touch }: ComponentProps<typeof CircleButton>) {
  return (
    <Touchable {...touch} hitSlop={4} style={[styles.button, style]}>
      <Icon icon={icon} size={11} style={imgStyles} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 28, height: 23, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.light },
});
