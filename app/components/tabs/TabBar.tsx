/*
 * Wraps the library's tab bar and its overlay, whose open state lives in `UserStore`. Tab presses
 * are intercepted by replacing `emit`, through which the library's bar announces them.
 */
import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { open } from '@/services/navigation';
import { UserStore } from '@/stores';

import { AddContentOverlay, type ContentRoute } from './AddContentOverlay';

const ADD_TAB = 'AddActivity';

const showOverlay = (activityOverlayActive: boolean) => UserStore.set({ activityOverlayActive });

function choose(screen: ContentRoute) {
  // Closed first, so the overlay isn't left open behind the modal.
  showOverlay(false);
  open('ModalNavigator', { screen });
}

/** The bar of every tab navigator. A tab named "AddActivity" opens the add-content overlay instead of a screen. */
export const TabBar = observer(function TabBar({ navigation, ...props }: BottomTabBarProps) {
  const emit: typeof navigation.emit = (event) => {
    const emitted = navigation.emit(event);
    if (event.type !== 'tabPress') return emitted;
    const adds = props.state.routes.some(({ key, name }) => key === event.target && name === ADD_TAB);
    // Pressing the add tab again closes the overlay, and so does pressing another tab.
    showOverlay(adds && !UserStore.activityOverlayActive);
    // The library's bar switches tabs unless the event reports `defaultPrevented`.
    return adds ? { ...emitted, defaultPrevented: true } : emitted;
  };

  return (
    <>
      <AddContentOverlay open={UserStore.activityOverlayActive} onChoose={choose} />
      <BottomTabBar {...props} navigation={{ ...navigation, emit }} style={styles.bar} />
    </>
  );
});

const styles = StyleSheet.create({ bar: { zIndex: 2 } });
