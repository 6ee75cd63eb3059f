import { StyleSheet } from 'react-native';

import { Colors, Fonts, Page, Text } from '@/components';

/** Stands for a screen that isn't built yet: its name, and a way back. */
export function placeholder(name: string) {
  return function Placeholder() {
    return (
      <Page>
        <Text role="heading" style={styles.name}>
          {name}
        </Text>
      </Page>
    );
  };
}

const styles = StyleSheet.create({ name: { margin: 'auto', fontSize: Fonts.xl, color: Colors.royal } });
