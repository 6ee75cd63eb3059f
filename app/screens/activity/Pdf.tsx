/*
 * Shows a document from the API server in a web page, directly on iOS and through a viewer page
 * elsewhere.
 */
import { BackButton, Constants, Header, Page, ShareButton, WebPage } from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { device } from '@/platform/device';
import { openOutside } from '@/services/openOutside';
import { settings } from '@/theme/settings';

export default function Pdf({ route }: ScreenProps<'Pdf'>) {
  // Leading slashes are dropped so that "/a.pdf" and "a.pdf" give the same address.
  const address = `${Constants.api_url}/${route.params.url.replace(/^\/+/, '')}`;
  // Android's web view can't draw a PDF.
  const shown =
    device.os === 'ios' ? address : `${settings.documentViewerUrl}?embedded=true&url=${encodeURIComponent(address)}`;
  // Sharing uses the document's own address, not the viewer's.
  return (
    <Page header={<Header left={<BackButton />} right={<ShareButton onPress={() => openOutside(address)} />} />}>
      <WebPage url={shown} label={t('a11y.document')} withoutAcceleration />
    </Page>
  );
}
