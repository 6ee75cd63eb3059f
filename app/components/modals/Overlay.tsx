import { useLayoutEffect, type PropsWithChildren } from 'react';
import { Pressable, StyleSheet, type GestureResponderEvent } from 'react-native';

import { DirectionRoot } from '@/platform/direction';
import { AboveKeyboard } from '@/platform/keyboard';
import { Modal } from '@/platform/modal';
import { noteLayer } from '@/stores/support/atHome';

import { Clearance } from '../kit/clearance';
import { useIsInFront } from '../kit/useIsInFront';

type Props = PropsWithChildren<{
  visible: boolean;
  /** Run by the back button; without it the button does nothing. */
  onRequestClose?: () => void;
  onShow?: () => void;
}>;

/** React Native's modal takes each touch that nothing in it wants at once, and then nobody in it hears of the moves. */
function keepFromModal(event: GestureResponderEvent) {
  event.stopPropagation();
  return false;
}

/**
 * A clear layer over the whole window that ends above the keyboard. It hides while another screen covers its own, such as
 * one that a link opened. Its content exists only while it shows.
 */
export function Overlay({ visible, onRequestClose, onShow, children }: Props) {
  const isShown = useIsInFront() && visible;
  // Above the home it holds back what would change it, also while it still waits for another modal to leave.
  useLayoutEffect(() => (isShown ? noteLayer() : undefined), [isShown]);
  if (!isShown) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onShow={onShow}
      onRequestClose={() => onRequestClose?.()}
    >
      <DirectionRoot onStartShouldSetResponder={keepFromModal} onMoveShouldSetResponder={keepFromModal}>
        <AboveKeyboard>
          <Clearance value={null}>{children}</Clearance>
        </AboveKeyboard>
      </DirectionRoot>
    </Modal>
  );
}

/** The dimmed ground behind a modal. Screen readers and keyboards use the modal's own controls instead. */
export function Backdrop({ onPress }: { onPress?: () => void }) {
  return <Pressable aria-hidden accessible={false} tabIndex={-1} onPress={() => onPress?.()} style={styles.backdrop} />;
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
