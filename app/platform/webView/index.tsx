import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';

import { encodedAddress } from '@/rules/links/encodedAddress';
import { webAddress } from '@/rules/links/webAddress';

import { device } from '../device';
import { onceActive } from '../onceActive';
import { playerPage } from './playerPage';
import type { WebViewProps } from './types';
import { useLoads } from './useLoads';
import { useNewAddresses } from './useNewAddresses';
import { usePaymentLinks } from './usePaymentLinks';

// iOS puts frames to this test too, and banks' pages have inline ones.
const LOADED_INSIDE = ['http://*', 'https://*', 'about:srcdoc'];
/** The library opens other links only with the apps that the build declares, and asks us only about what this lets in. */
const ANYTHING = ['*'];

export function WebView(props: WebViewProps) {
  const { url, label, style, onAddressChange, onMessage, withoutAcceleration, payment, playerSite } = props;
  const view = useRef<SystemWebView>(null);
  const report = useNewAddresses(onAddressChange);
  const mayLoad = usePaymentLinks(view, payment);
  const { attempt, finished, failed, failure } = useLoads(props);
  const address = webAddress(url);
  const uri = address && device.os === 'ios' ? encodedAddress(address) : address;
  const { width, height } = useWindowDimensions();
  // Android draws a page without acceleration only up to the size of the screen on which the app started.
  const isUnfolded = Math.min(width, height) > device.window.width;
  const lost = () => onceActive(payment?.onLost ?? failed);

  return (
    <View style={[styles.frame, style]}>
      {uri ? (
        <SystemWebView<object>
          key={attempt}
          ref={view}
          source={playerSite ? { html: playerPage(uri), baseUrl: playerSite } : { uri }}
          accessibilityLabel={label}
          originWhitelist={payment ? ANYTHING : LOADED_INSIDE}
          onShouldStartLoadWithRequest={payment && ((request) => mayLoad(request.url))}
          startInLoadingState
          renderError={() => <></>}
          allowsInlineMediaPlayback
          allowsFullscreenVideo={!!playerSite}
          mediaPlaybackRequiresUserAction={!playerSite}
          automaticallyAdjustContentInsets={false}
          enableApplePay={!!payment}
          // Elsewhere a new window opens the phone's browser, where a payment can't go on.
          setSupportMultipleWindows={!payment}
          androidLayerType={withoutAcceleration && !isUnfolded ? 'software' : 'none'}
          onNavigationStateChange={(state) => report(state.url)}
          onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
          onLoad={finished}
          // Android calls a failed load finished first.
          onError={() => failed(device.os === 'android')}
          onContentProcessDidTerminate={lost}
          onRenderProcessGone={lost}
        />
      ) : null}
      {failure}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' } });
