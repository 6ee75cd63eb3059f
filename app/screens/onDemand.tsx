import { useEffect, useState, type ComponentType } from 'react';

import { log } from '@/services/log';

import { ScreenFault, ScreenGuard } from './ScreenGuard';

/** A screen whose code is loaded at its first opening. Not `React.lazy`: that holds a loaded screen back for 300 ms. */
export function onDemand<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let loaded: { default: ComponentType<Props> } | undefined;

  return function OnDemand(props: Props) {
    const [module, setModule] = useState(loaded);
    const [failed, setFailed] = useState(false);
    useEffect(() => {
      if (module || failed) return;
      load().then(
        (result) => setModule((loaded = result)),
        (error) => {
          log('Screen load error:', error);
          setFailed(true);
        },
      );
    }, [module, failed]);

    if (!module) return failed ? <ScreenFault onRetry={() => setFailed(false)} /> : null;
    return (
      <ScreenGuard>
        <module.default {...props} />
      </ScreenGuard>
    );
  };
}
