/*
 * Shows one sample at a time, chosen by the part of the address after "#". Picking a name in
 * Contents changes the hash, the hashchange event reaches useSyncExternalStore through
 * onAddressChange, and Gallery renders again with the new sample.
 */
import { useFonts } from 'expo-font';
import { useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { CellButton, CellRow } from '@/components';
import { AlertHost } from '@/platform/alert';
import { direction, DirectionRoot } from '@/platform/direction';
import { Colors, fontFiles } from '@/theme';

import { samples } from './samples';

/**
 * Stays outside the component: a new function at each render would make React subscribe anew each
 * time. The function it returns ends the subscription.
 */
function onAddressChange(changed: () => void) {
  window.addEventListener('hashchange', changed);
  return () => window.removeEventListener('hashchange', changed);
}

function turnDirection() {
  direction.force(!direction.isRTL);
  window.location.reload();
}

function Contents() {
  return (
    <>
      <CellRow>
        <CellButton title="Direction" text={direction.isRTL ? 'Arabic' : 'English'} onPress={turnDirection} />
      </CellRow>
      {Object.keys(samples)
        .sort()
        .map((name) => (
          <CellRow key={name}>
            <CellButton title={name} onPress={() => window.location.assign(`#${name}`)} />
          </CellRow>
        ))}
    </>
  );
}

/** Shows the sample that the address names after its "#", else the list of all. */
export function Gallery() {
  const [hasFonts] = useFonts(fontFiles);
  const name = useSyncExternalStore(onAddressChange, () => window.location.hash.slice(1));
  // A name without a sample falls back to the list. The key below makes a new ScrollView for each
  // name, so a sample starts at the top.
  const Sample = samples[name] ?? Contents;
  return (
    <SafeAreaProvider>
      <DirectionRoot style={{ backgroundColor: Colors.light }}>
        <ScrollView key={name}>
          {hasFonts && (
            <View testID={`sample-${name}`} style={{ minHeight: 40 }}>
              <Sample />
            </View>
          )}
        </ScrollView>
        <AlertHost />
      </DirectionRoot>
    </SafeAreaProvider>
  );
}
