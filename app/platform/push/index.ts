/*
 * Joins two kits, either of which may be missing. OneSignal reports opened notifications and,
 * where present, also asks for the permission; Firebase gives the token, and its presence lets the
 * app ask when OneSignal is missing.
 */
import { PermissionsAndroid, Platform } from 'react-native';

import { questionInTurn } from '../questionInTurn';
import { vendorKit } from '../vendors';
import type { Push } from './types';

/**
 * Initialized before it is handed out, so no caller meets a kit that hasn't started.
 */
const oneSignal = vendorKit('oneSignal', async ({ appId }) => {
  const { OneSignal } = await import('react-native-onesignal');
  OneSignal.initialize(appId);
  return OneSignal;
});
const messaging = vendorKit('firebase', () => import('@react-native-firebase/messaging'));

const FIRST_ANDROID_THAT_ASKS = 33;
const NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';

const isGranted = () => PermissionsAndroid.check(NOTIFICATIONS);
const askAndroid = questionInTurn(
  async () => (await PermissionsAndroid.request(NOTIFICATIONS)) === 'granted',
  isGranted,
);

async function requestPermission(): Promise<boolean> {
  const [firebase, signal] = await Promise.all([messaging(), oneSignal()]);
  // With `false`, OneSignal doesn't send somebody who refused earlier on to the settings.
  if (signal) return signal.Notifications.requestPermission(false);
  if (!firebase) return false;
  if (Platform.OS === 'android') {
    // The order matters: older Androids have no such permission to ask for, and one already
    // granted needs no question.
    return Platform.Version < FIRST_ANDROID_THAT_ASKS || (await isGranted()) || askAndroid();
  }
  const status = await firebase.requestPermission(firebase.getMessaging());
  // Any other status, a provisional one included, counts as refused.
  return status === firebase.AuthorizationStatus.AUTHORIZED;
}

export const push: Push = {
  start(onOpened) {
    void oneSignal().then((kit) => kit?.Notifications.addEventListener('click', onOpened));
    // Waits for the kit too, since the remover may run before it has loaded. It needs the same
    // `onOpened` that was added.
    return () => void oneSignal().then((kit) => kit?.Notifications.removeEventListener('click', onOpened));
  },
  requestPermission,
  async requestToken() {
    if (!(await requestPermission())) return null;
    const firebase = await messaging();
    return firebase ? firebase.getToken(firebase.getMessaging()) : null;
  },
};
