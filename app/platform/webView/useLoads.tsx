import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useEvent } from '../useEvent';
import type { WebViewProps } from './types';

/** Follows a page's loads, and draws what lies over it after a failed one. */
export function useLoads({ payment, renderFailure }: WebViewProps) {
  const [attempt, setAttempt] = useState(0);
  const [loads, setLoads] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const isBroken = !!payment && hasFailed && loads > 0;
  const report = useEvent((broken: boolean) => payment?.onBreak(broken));
  useEffect(() => report(isBroken), [report, isBroken]);

  function retry() {
    setFailed(false);
    setAttempt(attempt + 1);
  }

  return {
    /** The page's key: a retry begins anew, since a page that the system dropped can't be reloaded. */
    attempt,
    finished() {
      setLoads((count) => count + 1);
      setFailed(false);
    },
    /** `isCounted` if the same load was called finished before. */
    failed(isCounted = false) {
      if (isCounted) setLoads((count) => count - 1);
      setFailed(true);
    },
    failure: hasFailed && <View style={styles.over}>{renderFailure(isBroken ? null : retry)}</View>,
  };
}

const styles = StyleSheet.create({
  over: { position: 'absolute', width: '100%', height: '100%', backgroundColor: '#fff' },
});
