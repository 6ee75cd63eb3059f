import type { PropsWithChildren, ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StatusBar } from '@/platform/statusBar';
import { Colors } from '@/theme';

import { BackButton, CloseButton } from '../buttons/iconButtons';
import { Header } from '../headers/Header';
import { Clearance, useClearance } from '../kit/clearance';
import { useIsInFront } from '../kit/useIsInFront';

type UsualHeader = {
  /** Without one the bar shows the logo. */
  title?: string | null;
  /** A cross at the end of the bar, in place of the back arrow. */
  onClose?: () => void;
  header?: never;
};

type OwnHeader = {
  /** In place of the usual bar. With `null` the body begins at the top of the window, as a picture does. */
  header: ReactElement | null;
  title?: never;
  onClose?: never;
};

type Props = PropsWithChildren<UsualHeader | OwnHeader> & {
  /** A `Footer`. It stays in view under the body. */
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The frame of every screen. Its body doesn't scroll by itself: put a `Scroller` or a `List` into it. */
export function Page({ title, onClose, header, footer, style, children }: Props) {
  const clearance = useClearance();
  return (
    <View style={[styles.page, style]}>
      {header === undefined ? (
        <Header title={title} left={!onClose && <BackButton />} right={onClose && <CloseButton onPress={onClose} />} />
      ) : (
        header
      )}
      <View style={styles.body}>
        <Clearance value={footer ? 0 : clearance}>{children}</Clearance>
      </View>
      {/* A footer may decide to draw nothing: the edge stays clear all the same. */}
      {!!footer && <View style={{ minHeight: clearance }}>{footer}</View>}
    </View>
  );
}

/** For a page without a bar: only the room of the status bar. */
export function BlankHeader() {
  const { top } = useSafeAreaInsets();
  const isInFront = useIsInFront();
  return <View style={{ height: top }}>{isInFront && <StatusBar content="dark" />}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.light },
  body: { flex: 1 },
});
