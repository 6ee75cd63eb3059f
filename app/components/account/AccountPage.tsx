import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use, type ComponentProps, type PropsWithChildren, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { StatusBar } from '@/platform/statusBar';
import { Colors, Images } from '@/theme';

import { BackButton } from '../buttons/iconButtons';
import { SingleLineButton } from '../buttons/SingleLineButton';
import { useFloatingBarClearance } from '../kit/floatingBar';
import { Icon } from '../kit/Icon';
import { useIsInFront } from '../kit/useIsInFront';

type Props = PropsWithChildren<{
  /** Without it there is no back arrow. */
  onBack?: () => void;
  /** Stays in view under the form. */
  footer?: ReactNode;
}>;

export const Wordmark = () => <Icon icon={Images.tavo} style={styles.wordmark} />;

/** The page of the log-in and sign-up forms: the wordmark over a form that keeps its focused field in view. */
export function AccountPage({ onBack, footer, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const barClearance = useFloatingBarClearance();
  const isInTab = use(BottomTabBarHeightContext) !== undefined;
  const isInFront = useIsInFront();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {isInFront && <StatusBar content="dark" />}
      <Image aria-hidden source={Images.registerBg.src} resizeMode="stretch" style={styles.background} />
      <KeyboardAwareScrollView
        contentContainerStyle={[styles.content, { paddingBottom: isInTab ? barClearance : bottom + 12 }]}
      >
        {onBack && <BackButton onPress={onBack} style={styles.back} />}
        <View style={styles.head}>
          <Wordmark />
        </View>
        {children}
      </KeyboardAwareScrollView>
      {footer}
    </View>
  );
}

export function RoundedButton({ style, ...props }: ComponentProps<typeof SingleLineButton>) {
  return <SingleLineButton {...props} style={[styles.rounded, style]} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.light },
  background: { position: 'absolute', top: 0, width: '100%', height: '100%' },
  content: { flexGrow: 1, paddingHorizontal: 24 },
  back: { position: 'absolute', top: 8, start: 8, zIndex: 1, width: 52, height: 52 },
  head: { paddingTop: 44, paddingBottom: 60, pointerEvents: 'none' },
  wordmark: { alignSelf: 'center', width: 132, height: 55 },
  rounded: { minHeight: 48, borderRadius: 24 },
});
