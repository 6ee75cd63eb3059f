import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton, BlankHeader, Page, StatusView } from '@/components';
import { crashReports } from '@/platform/crashReports';

/** In the place of a screen that can't be shown. */
export function ScreenFault({ onRetry }: { onRetry: () => void }) {
  return (
    <Page header={<BlankHeader />}>
      <View style={styles.bar}>
        <BackButton />
      </View>
      <StatusView load={{ loading: false, failed: true, reload: onRetry }} />
    </Page>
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
  bar: { flexDirection: 'row', padding: 8 },
});
