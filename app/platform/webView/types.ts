import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** Anything but an http or https address shows nothing. */
  url: string;
  /** What screen readers call the page. */
  label: string;
  /** Fills its parent by default. */
  style?: StyleProp<ViewStyle>;
  /** Each new address, once, the first included. The browser sees only loaded pages of the app's own origin. */
  onAddressChange?: (url: string) => void;
  /** What the page posts with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (data: string) => void;
  /** Apple Pay inside the page. iOS then carries no messages. */
  allowsApplePay?: boolean;
  /** For Android, where payment pages and documents flicker otherwise. Videos don't play with it. */
  withoutAcceleration?: boolean;
}
