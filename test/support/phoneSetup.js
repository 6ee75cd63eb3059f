/* global jest */
// The native halves that Jest's phone presets don't supply.
require('react-native-gesture-handler/jestSetup');
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('expo-application', () => ({ getAndroidId: () => 'phone-1', getIosIdForVendorAsync: async () => 'phone-1' }));
jest.mock('expo-network', () => ({ addNetworkStateListener: () => ({ remove() {} }) }));
jest.mock('expo-intent-launcher', () => ({}));
jest.mock('react-native-webview', () => ({
  WebView: (props) => require('react').createElement('WebView', { ...props, testID: 'web-view' }),
}));
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: 'Marker' }));
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true, default: 'DateTimePicker' }));
jest.mock('expo-video', () => {
  const player = { play() {}, pause() {}, replay() {}, addListener: () => ({ remove() {} }) };
  return { useVideoPlayer: () => player, VideoView: 'VideoView' };
});
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));
jest.mock('expo-audio', () => ({}));
// The test renderer's views have no native part that takes commands.
jest.requireActual('react-native/Libraries/ReactNative/RendererImplementation').dispatchCommand = () => {};

// The tabs whose first screen has the tab's own name, and parameters that couldn't be stored, which ours never are.
const KNOWN_WARNINGS = /^(Found screens with the same name|Non-serializable)/;
const { warn } = console;
console.warn = (text, ...rest) => KNOWN_WARNINGS.test(text) || warn(text, ...rest);
