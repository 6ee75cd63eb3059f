import type { ComponentProps } from 'react';

import { t } from '@/i18n';
import { WebView } from '@/platform/webView';

import { Failure } from '../frames/StatusView';

/** A page of the web, with the app's own view over it where it doesn't load. */
export function WebPage(props: Omit<ComponentProps<typeof WebView>, 'renderFailure'>) {
  return (
    <WebView
      {...props}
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
