/* global jest */
// The native halves that Jest's phone presets don't supply.
require('react-native-gesture-handler/jestSetup');
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('expo-network', () => ({ addNetworkStateListener: () => ({ remove() {} }) }));
jest.mock('expo-intent-launcher', () => ({}));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('expo-video', () => ({}));

// The stack library's use of a deprecated module, and the tabs whose first screen has the tab's own name.
const KNOWN_WARNINGS = /^(InteractionManager has been deprecated|Found screens with the same name)/;
const { warn } = console;
console.warn = (text, ...rest) => KNOWN_WARNINGS.test(text) || warn(text, ...rest);
