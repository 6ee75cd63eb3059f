import { createContext, use, useEffect, useMemo, useState, type ReactNode } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useEvent } from '@/platform/useEvent';
import { Constants } from '@/theme';

import { Backdrop, Overlay } from './Overlay';

type Props = {
  modalVisible: boolean;
  /** Created when the modal opens, dropped when it hides. */
  ContentModal: ReactNode;
  /** Of the box around the content, which fills the window and centres it. */
  ContentModalStyle?: StyleProp<ViewStyle>;
  /** Turn it on to slide the content away. */
  PressToanimate?: boolean;
  /** Run once the content has slid away, by a swipe or by `PressToanimate`. */
  onClose?: () => void;
  /** Run by the back button. */
  onRequestClose?: () => void;
};

const SWIPE_STARTS = 12;
const SWIPE_CLOSES = 120;

const slide = (offset: Animated.Value, toValue: number) =>
  Animated.timing(offset, { toValue, duration: 450, easing: Easing.inOut(Easing.ease), useNativeDriver: true });

const ListHeld = createContext<(isHeld: boolean) => void>(() => {});

/** The properties for a list inside the modal: a drag that starts on it scrolls it, and sends nothing away. */
export function useOwnDrags() {
  const setHeld = use(ListHeld);
  const release = () => setHeld(false);
  return { onTouchStart: () => setHeld(true), onTouchEnd: release, onTouchCancel: release };
}

function Sliding({ ContentModal, ContentModalStyle, PressToanimate, onClose }: Props) {
  const [translateY] = useState(() => new Animated.Value(Constants.height));
  const [isSwiped, setSwiped] = useState(false);
  const [isListHeld, setListHeld] = useState(false);
  const isLeaving = isSwiped || !!PressToanimate;

  const closed = useEvent(() => {
    setSwiped(false);
    onClose?.();
  });
  useEffect(() => {
    const move = slide(translateY, isLeaving ? Constants.height : 0);
    move.start(({ finished }) => finished && isLeaving && closed());
    return () => move.stop();
  }, [closed, isLeaving, translateY]);

  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => !isLeaving && dy > SWIPE_STARTS && dy > 2 * Math.abs(dx),
        onPanResponderMove: (_, { dy }) => translateY.setValue(Math.max(dy, 0)),
        onPanResponderRelease: (_, { dy, vy }) =>
          dy > SWIPE_CLOSES || vy > 1 ? setSwiped(true) : slide(translateY, 0).start(),
        onPanResponderTerminate: () => slide(translateY, 0).start(),
      }),
    [isLeaving, translateY],
  );

  return (
    <Animated.View
      {...(!isListHeld && swipe.panHandlers)}
      style={[styles.box, ContentModalStyle, { transform: [{ translateY }] }]}
    >
      <ListHeld value={setListHeld}>{ContentModal}</ListHeld>
    </Animated.View>
  );
}

/** Content that slides in over a dimmed screen, and that a swipe down sends away. */
export function ModernModal(props: Props) {
  return (
    <Overlay visible={props.modalVisible} onRequestClose={props.onRequestClose}>
      <Backdrop />
      <Sliding {...props} />
    </Overlay>
  );
}

const styles = StyleSheet.create({ box: { flex: 1, justifyContent: 'center', userSelect: 'none' } });
