/*
 * Root of the app: waits for the fonts, then starts the long-lived services and draws the frame
 * around the navigator. `App` renders nothing until `useFontFiles` gives a true value, so the
 * effect in `RunningApp` can't run before that. The effect starts the listeners once per mount and
 * stops them on unmount. `StartAnimation` comes after the navigator so that it is drawn over it.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { goBack } from '@/services/navigation';
import { RootNavigator } from '@/navigation/RootNavigator';
import { AlertHost } from '@/platform/alert';
import { crashReports } from '@/platform/crashReports';
import { direction, DirectionRoot } from '@/platform/direction';
import { useFontFiles } from '@/platform/fonts';
import { hardwareBack } from '@/platform/hardwareBack';
import { offerForInspection } from '@/platform/inspection';
import { KeyboardRoot } from '@/platform/keyboard';
import { push } from '@/platform/push';
import { StatusBar } from '@/platform/statusBar';
import { noteTouch } from '@/platform/touch';
import { updates } from '@/platform/updates';
import { startSocialKit } from '@/services/analytics';
import { ConfigStore, DataStore } from '@/stores';
import { startStores } from '@/stores/start';
import { Colors, fontFiles } from '@/theme';

import { inspector } from './inspector';
import { StartAnimation } from './StartAnimation';

function handleOnOpened() {
  DataStore.set({ fromExternal: true });
  void DataStore.getWheelData();
}

/** Screens that want the back button are asked first. What is left goes back a step, and never closes the app. */
function handleBack() {
  // The result of `goBack` is ignored on purpose: true marks the press as handled even when there
  // was no step to take.
  goBack();
  return true;
}

export function App() {
  return useFontFiles(fontFiles, direction.isRTL) ? <RunningApp /> : null;
}

function RunningApp() {
  useEffect(() => {
    void startSocialKit();
    void ConfigStore.getPushNotificationToken();
    crashReports.log('App mounted.');
    // Each of these calls returns its own stop function. A new listener belongs in this list, or
    // it would outlive the component.
    const stops = [startStores(), push.start(handleOnOpened), updates.checkOnResume(), hardwareBack.listen(handleBack)];
    offerForInspection(inspector);
    return () => stops.forEach((stop) => stop());
  }, []);

  return (
    <SafeAreaProvider>
      <DirectionRoot style={styles.root} onTouchStart={noteTouch}>
        <StatusBar content="dark" />
        <KeyboardRoot>
          <RootNavigator />
        </KeyboardRoot>
        <StartAnimation />
        <AlertHost />
      </DirectionRoot>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ root: { backgroundColor: Colors.light } });
