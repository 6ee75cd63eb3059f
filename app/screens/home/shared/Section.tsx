/*
 * Puts a title above its children; `testID` goes to the surrounding view, and the other props pass
 * straight to `SectionTitle`.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { SectionTitle } from '@/components';

type Props = PropsWithChildren<ComponentProps<typeof SectionTitle>> & { testID?: string };

export function Section({ testID, children, ...title }: Props) {
  return (
    <View testID={testID} style={styles.section}>
      <SectionTitle {...title} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingBottom: 8 } });
