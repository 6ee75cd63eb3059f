/*
 * Gives the account forms a common frame, wordmark and button shape. The background picture is
 * drawn first, so the rest lies over it. Back arrow, wordmark and form share one scroller and move
 * together, while the footer is handed to the page.
 */
import { type ComponentProps, type PropsWithChildren, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/theme';

import { BackButton } from '../buttons/iconButtons';
import { SingleLineButton } from '../buttons/SingleLineButton';
import { BlankHeader, Page } from '../frames/Page';
import { Icon } from '../kit/Icon';
import { Scroller } from '../kit/Scroller';

type Props = PropsWithChildren<{
  /** Without it there is no back arrow. */
  onBack?: () => void;
  /** Stays in view under the form. */
  footer?: ReactNode;
}>;

export const Wordmark = () => <Icon icon={Images.tavo} style={styles.wordmark} />;

/** The page of the log-in and sign-up forms: the wordmark over a form that keeps its focused field in view. */
export function AccountPage({ onBack, footer, children }: Props) {
  return (
    <Page header={null} footer={footer}>
      <Image aria-hidden source={Images.registerBg.src} resizeMode="stretch" style={styles.background} />
      <BlankHeader />
      <Scroller contentContainerStyle={styles.content}>
        {onBack && <BackButton onPress={onBack} style={styles.back} />}
        <View style={styles.head}>
          <Wordmark />
        </View>
        {children}
      </Scroller>
    </Page>
  );
}

/**
 * The caller's style comes last and wins where both set a value. The log-in form adds only
 * margins, so its button keeps the rounded shape.
 */
export function RoundedButton({ style, ...props }: ComponentProps<typeof SingleLineButton>) {
  return <SingleLineButton {...props} style={[styles.rounded, style]} />;
}

/**
 * The arrow is positioned absolutely, so it doesn't push the wordmark down. It spans 8 to 60 from
 * the top and overlaps the head; `zIndex` and the head's `pointerEvents: 'none'` keep it open to
 * presses.
 */
const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, width: '100%', height: '100%' },
  content: { paddingHorizontal: 24, paddingBottom: 12 },
  back: { position: 'absolute', top: 8, start: 8, zIndex: 1, width: 52, height: 52 },
  head: { paddingTop: 44, paddingBottom: 60, pointerEvents: 'none' },
  wordmark: { alignSelf: 'center', width: 132, height: 55 },
  rounded: { minHeight: 48, borderRadius: 24 },
});
