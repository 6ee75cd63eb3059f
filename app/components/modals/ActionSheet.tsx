import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { device } from '@/platform/device';
import { Colors, Fonts } from '@/theme';

import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { Sheet } from './Sheet';

type Action = { title: string; onPress: () => void; destructive?: boolean };

type Props = {
  visible: boolean;
  title?: string;
  actions: Action[];
  /** Adds a last row that only closes. */
  cancelTitle?: string;
  close: () => void;
};

// iOS shows no camera or share sheet while a modal is still fading out.
const FADE_OUT = 400;

/** A short list of things to do. A choice closes the sheet, and then runs. */
export function ActionSheet({ visible, title, actions, cancelTitle, close }: Props) {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  function choose({ onPress }: Action) {
    close();
    clearTimeout(waiting.current);
    if (device.os === 'ios') waiting.current = setTimeout(onPress, FADE_OUT);
    else onPress();
  }

  return (
    <Sheet visible={visible} title={title} close={close}>
      {actions.map((action, place) => (
        <Touchable key={place} onPress={() => choose(action)} style={styles.row}>
          <Text style={[styles.title, action.destructive && styles.destructive]}>{action.title}</Text>
        </Touchable>
      ))}
      {!!cancelTitle && (
        <Touchable onPress={close} style={styles.row}>
          <Text style={[styles.title, styles.cancel]}>{cancelTitle}</Text>
        </Touchable>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: 54,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.greyBoarder,
  },
  title: { fontSize: Fonts.l, color: Colors.dark },
  destructive: { color: Colors.assertive },
  cancel: { fontWeight: 'bold', color: Colors.royal },
});
