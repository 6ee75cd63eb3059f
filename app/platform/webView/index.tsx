import { StyleSheet, View } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';

import { webAddress } from '@/rules/links/webAddress';

import type { WebViewProps } from './types';
import { useNewAddresses } from './useNewAddresses';

// iOS puts frames to this test too, and banks' pages have inline ones.
const LOADED_INSIDE = ['http://*', 'https://*', 'about:srcdoc'];

export function WebView({
  url,
  label,
  style,
  onAddressChange,
  onMessage,
  allowsApplePay,
  withoutAcceleration,
}: WebViewProps) {
  const report = useNewAddresses(onAddressChange);
  const uri = webAddress(url);
  return (
    <View style={[styles.frame, style]}>
      {uri ? (
        <SystemWebView<object>
          source={{ uri }}
          accessibilityLabel={label}
          originWhitelist={LOADED_INSIDE}
          startInLoadingState
          allowsInlineMediaPlayback
          automaticallyAdjustContentInsets={false}
          enableApplePay={allowsApplePay}
          androidLayerType={withoutAcceleration ? 'software' : 'none'}
          onNavigationStateChange={(state) => report(state.url)}
          onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' } });
