/*
 * Stacks the logo, an optional picture, the heading and the caller's form in one scrollable
 * coloured view. The back button is left out of that flow, so showing it does not move the rest.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton, Icon, Images, Intro, Page, SolidView } from '@/components';

import { LightStatusBar } from './LightStatusBar';

type Props = PropsWithChildren<{ title: string; subtitle?: string; withBack?: boolean; picture?: ReactNode }>;

/** A form on the brand colour, under the light logo and a heading. */
export function StepPage({ title, subtitle, withBack, picture, children }: Props) {
  // The back button is placed absolutely and has to add the status bar's inset itself: an inset of
  // 47 puts it at 55.
  const { top } = useSafeAreaInsets();
  return (
    <Page header={null}>
      <SolidView withoutheader extraScrollHeight={150} style={styles.content}>
        <LightStatusBar />
        {withBack && <BackButton light style={[styles.back, { top: top + 8 }]} />}
        <Icon icon={Images.logoLight} style={styles.logo} />
        {picture}
        <Intro title={title} subtitle={subtitle} color="light" />
        {children}
      </SolidView>
    </Page>
  );
}

/**
 * `start` puts the back button on the right in right-to-left layouts. Its `zIndex` keeps it above
 * the siblings written after it, which would otherwise cover it.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 24 },
  back: { position: 'absolute', start: 8, zIndex: 1 },
  logo: { alignSelf: 'center', width: Images.logoLight.w * 0.6, height: Images.logoLight.h * 0.6 },
});
