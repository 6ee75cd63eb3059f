// What samples are made with.
import { useState, type ComponentType, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SingleLineButton, Text } from '@/components';
import { direction } from '@/platform/direction';
import { Constants } from '@/theme';

import { sceneSvg, type Scene } from '../../server/pictures';

/** By the name of the component that each one shows. */
export type Samples = Record<string, ComponentType>;

export const say = (english: string, arabic: string) => (direction.isRTL ? arabic : english);

export const photo = (scene: Scene) => `data:image/svg+xml;base64,${btoa(sceneSvg(scene, 1))}`;

export const nothing = () => undefined;

export const Stack = ({ children }: PropsWithChildren) => <View style={styles.stack}>{children}</View>;

export const Row = ({ children }: PropsWithChildren) => <View style={[styles.stack, styles.row]}>{children}</View>;

/** For what fills a screen. */
export const Screen = ({ height = Constants.height, children }: PropsWithChildren<{ height?: number }>) => (
  <View style={{ height, overflow: 'hidden' }}>{children}</View>
);

/** Holds a value for a component that holds none. */
export function Holding<Value>({
  first,
  children,
}: {
  first: Value;
  children: (value: Value, set: (value: Value) => void) => ReactNode;
}) {
  const [value, set] = useState(first);
  return children(value, set);
}

/** A modal that starts open, can be opened again, and shows what it answered. */
export function Opened({ children }: { children: (visible: boolean, close: (answer?: string) => void) => ReactNode }) {
  const [{ visible, answer }, set] = useState<{ visible: boolean; answer?: string }>({ visible: true });
  return (
    <Stack>
      <SingleLineButton title={say('Open', 'فتح')} onPress={() => set({ visible: true })} />
      <Text>{answer}</Text>
      {children(visible, (given) => set((before) => ({ visible: false, answer: given ?? before.answer })))}
    </Stack>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 12, padding: 15 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
