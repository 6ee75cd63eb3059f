import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** Anything but an http or https address shows nothing. */
  url: string;
  /** What screen readers call the page. */
  label: string;
  /** Fills its parent by default. */
  style?: StyleProp<ViewStyle>;
  /** Lies over a page that didn't load. `retry` is null where loading it again could pay twice. */
  renderFailure: (retry: (() => void) | null) => ReactNode;
  /** Each new address, once, the first included. The browser sees only loaded pages of the app's own origin. */
  onAddressChange?: (url: string) => void;
  /** What the page posts with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (data: string) => void;
  /** For Android, where payment pages and documents flicker otherwise. Videos don't play with it. */
  withoutAcceleration?: boolean;
  payment?: PaymentView;
  /** Our site's address, for an embedded player: its host refuses one that stands on no site. */
  playerSite?: string;
}

/** What only a payment's page may do: take Apple Pay, and open the bank's own app. With Apple Pay, iOS carries no messages. */
export interface PaymentView {
  /** Whether a load has failed after which trying again could pay twice. A page may go on by itself. */
  onBreak: (isBroken: boolean) => void;
  /**
   * The family leaves a broken page by its button, or the system has dropped the page, as it may while the bank's app is
   * open. Then it is called once this app is back.
   */
  onLost: () => void;
  /** No app takes a link of the page. Called once for each kind of link. */
  onUnopened: () => void;
}
