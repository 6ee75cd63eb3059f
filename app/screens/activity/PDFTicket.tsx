import { useCallback, useState } from 'react';

import { BackButton, Header, SingleLineButton, StatusView } from '@/components';
import { useLoad } from '@/components/useLoad';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { WebView } from '@/platform/webView';
import { Api } from '@/services/api';
import { tell } from '@/services/tell';

import { ShareButton } from './shared/ShareButton';

/** The address holds the user's token, so it goes to our own server alone: other apps get the fetched file. */
export default function PDFTicket({ route }: ScreenProps<'PDFTicket'>) {
  const { reservID, tenantID, token } = route.params;
  const address = Api.ticketDocumentUrl(reservID, tenantID, token);
  const openFile = useCallback(() => files.openDocument(address, `ticket-${reservID}.pdf`), [address, reservID]);
  return device.os === 'ios' ? <Shown address={address} openFile={openFile} /> : <HandedOver openFile={openFile} />;
}

type Props = { openFile: () => Promise<void> };

function Shown({ address, openFile }: Props & { address: string }) {
  const [isSharing, setSharing] = useState(false);

  function share() {
    if (isSharing) return;
    setSharing(true);
    openFile()
      .catch(() => tell(t('shared.network_error'), t('shared.data_not_loaded')))
      .finally(() => setSharing(false));
  }

  return (
    <>
      <Header left={<BackButton />} right={<ShareButton onPress={share} />} />
      <WebView url={address} label={t('a11y.document')} />
    </>
  );
}

/** Android's web view can't draw a PDF: the phone's own viewer opens over this screen. */
function HandedOver({ openFile }: Props) {
  const { loading, failure, reload } = useLoad(openFile);
  const again = () => void reload();
  return (
    <>
      <Header left={<BackButton />} />
      <StatusView loading={loading} failed={!!failure} onRetry={again} message={t('activity.ticket_opened')}>
        <SingleLineButton title={t('activity.download')} icon="download" onPress={again} />
      </StatusView>
    </>
  );
}
