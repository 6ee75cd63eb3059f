/*
 * Shows content in the middle of a dimmed screen, either in a white scrolling box or bare. Both
 * forms put a `Backdrop` before their content inside an `Overlay`, so the content lies above the
 * dimmed ground. Neither closes itself: `visible` belongs to the owner, and the callbacks merely
 * report.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/theme';

import { Backdrop, Overlay } from './Overlay';

/**
 * Without `onTouchOutside`, a tap on the dimmed ground is taken and does nothing.
 */
type DialogProps = PropsWithChildren<{
  visible: boolean;
  /** Run by the back button. */
  onRequestClose?: () => void;
  onTouchOutside?: () => void;
  onShow?: () => void;
  style?: StyleProp<ViewStyle>;
}>;

/** A white box in the middle of a dimmed screen. */
export function Dialog({ visible, onRequestClose, onTouchOutside, onShow, style, children }: DialogProps) {
  return (
    <Overlay visible={visible} onRequestClose={onRequestClose} onShow={onShow}>
      <View style={[styles.centre, styles.margins]}>
        <Backdrop onPress={onTouchOutside} />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          bounces={false}
          style={styles.box}
          contentContainerStyle={[styles.content, style]}
        >
          {children}
        </ScrollView>
      </View>
    </Overlay>
  );
}

/** Any content in the middle of a dimmed screen. Only its owner closes it. */
export function TavoModalTransparent({ visible, children }: PropsWithChildren<{ visible: boolean }>) {
  // No `onRequestClose` is passed on, so the back button does nothing here.
  return (
    <Overlay visible={visible}>
      <View style={styles.centre}>
        <Backdrop />
        {children}
      </View>
    </Overlay>
  );
}

/**
 * With `flexGrow: 0` the box is as high as its content, and scrolls once it fills the room between
 * the margins. In a window 360 wide it measures 360 - 48 = 312; in wider ones it stops at 360.
 */
const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  margins: { paddingHorizontal: 24, paddingVertical: 50 },
  box: { flexGrow: 0, width: '100%', maxWidth: 360, borderRadius: 16, backgroundColor: Colors.light },
  content: { gap: 12, padding: 20 },
});
