import type { ComponentProps } from 'react';

import { t } from '@/i18n';
import { WebView } from '@/platform/webView';
import { reachable } from '@/services/pictures';

import { Failure } from '../frames/StatusView';
import { useClearance } from '../kit/clearance';

/**
 * A page of the web, with the app's own view over it where it doesn't load. Without a `style` it reaches down to the
 * bottom edge, and keeps clear of it.
 */
export function WebPage({ url, style, ...props }: Omit<ComponentProps<typeof WebView>, 'renderFailure'>) {
  const marginBottom = useClearance();
  return (
    <WebView
      {...props}
      url={reachable(url)}
      style={style ?? { marginBottom }}
      renderFailure={(retry) =>
        retry ? (
          <Failure onPress={retry} />
        ) : (
          <Failure message={t('payment.pageLost')} action={t('shared.close')} onPress={() => props.payment?.onLost()} />
        )
      }
    />
  );
}
