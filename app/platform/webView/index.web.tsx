/*
 * Shows a web page in an iframe and gives it the message channel it would have in the phone's web
 * view. Loads, failures and retries are kept by `useLoads`; once a page has loaded, its address
 * goes to `useNewAddresses` if the browser lets it be read.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { webAddress } from '@/rules/links/webAddress';

import { mayLoad, record } from '../standIn';
import { useEvent } from '../useEvent';
import type { WebViewProps } from './types';
import { useLoads } from './useLoads';
import { useNewAddresses } from './useNewAddresses';

export function WebView(props: WebViewProps) {
  const { url, label, style, onAddressChange, onMessage, playerSite } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const report = useNewAddresses(onAddressChange);
  const { attempt, finished, failed, failure } = useLoads(props);
  const address = webAddress(url);

  // The window hears messages from everywhere, so only those whose source is this very frame are
  // passed on. The check for null matters: without it, a message without a source could match a
  // missing frame's window.
  const receive = useEvent(({ source, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow) onMessage?.(String(data));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [receive]);
  // `attempt` is a dependency so that a retry, which remounts the iframe by its key, is logged as
  // another load.
  useEffect(() => {
    if (address) record('webView', 'load', { url: address });
  }, [address, attempt]);

  function loaded() {
    // Null for a page of another origin, which the browser keeps to itself, and for its own page about a failed load.
    const page = frame.current?.contentDocument?.defaultView;
    if (!page) return address?.startsWith(window.location.origin) ? failed() : finished();
    // Sends the page's text to this window as a message event with the frame as its source, which
    // is what `receive` checks for.
    const postMessage = (data: string) =>
      window.dispatchEvent(new MessageEvent('message', { data, source: frame.current?.contentWindow }));
    Object.assign(page, { ReactNativeWebView: { postMessage } });
    finished();
    report(page.location.href);
  }

  return (
    <View style={[styles.frame, style]}>
      {address && mayLoad(address) ? (
        <iframe
          key={attempt}
          ref={frame}
          src={address}
          title={label}
          allowFullScreen={!!playerSite}
          onLoad={loaded}
          style={fill}
        />
      ) : null}
      {failure}
    </View>
  );
}

const fill = { position: 'absolute', width: '100%', height: '100%', border: 0, background: '#fff' } as const;
const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' } });
