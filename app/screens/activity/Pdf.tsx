import { BackButton, Constants, Header } from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { device } from '@/platform/device';
import { WebView } from '@/platform/webView';
import { openOutside } from '@/services/openOutside';
import { settings } from '@/theme';

import { ShareButton } from './shared/ShareButton';

export default function Pdf({ route }: ScreenProps<'Pdf'>) {
  const address = `${Constants.api_url}/${route.params.url.replace(/^\/+/, '')}`;
  // Android's web view can't draw a PDF.
  const shown =
    device.os === 'ios' ? address : `${settings.documentViewerUrl}?embedded=true&url=${encodeURIComponent(address)}`;
  return (
    <>
      <Header left={<BackButton />} right={<ShareButton onPress={() => openOutside(address)} />} />
      <WebView url={shown} label={t('a11y.document')} withoutAcceleration />
    </>
  );
}
