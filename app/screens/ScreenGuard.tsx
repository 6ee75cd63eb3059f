import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackButton } from '@/components/buttons/iconButtons';
import { StatusView } from '@/components/frames/StatusView';
import { crashReports } from '@/platform/crashReports';
import { Colors } from '@/theme';

/** In the place of a screen that can't be shown. */
export function ScreenFault({ onRetry }: { onRetry: () => void }) {
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.bar}>
        <BackButton />
      </View>
      <StatusView failed onRetry={onRetry} />
    </SafeAreaView>
  );
}

/** An exception in a render would otherwise take down the whole app, and with it the way to the tickets. */
export class ScreenGuard extends Component<PropsWithChildren, { broken: boolean }> {
  override state = { broken: false };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  override componentDidCatch(error: Error) {
    crashReports.report(error);
  }

  override render() {
    return this.state.broken ? <ScreenFault onRetry={() => this.setState({ broken: false })} /> : this.props.children;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.light },
  bar: { flexDirection: 'row', padding: 8 },
});
