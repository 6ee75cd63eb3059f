import {
  BackButton,
  Header,
  Page,
  ShareButton,
  SingleLineButton,
  StatusView,
  useBusy,
  useLoad,
  WebPage,
} from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { Api } from '@/services/api';
import { tell } from '@/services/tell';

/** The address holds the user's token, so it goes to our own server alone: other apps get the fetched file. */
export default function PDFTicket({ route }: ScreenProps<'PDFTicket'>) {
  const { reservID, tenantID, token } = route.params;
  const address = Api.ticketDocumentUrl(reservID, tenantID, token);
  const openFile = () => files.openDocument(address, `ticket-${reservID}.pdf`);
  const Ticket = device.os === 'ios' ? Shown : HandedOver;
  return <Ticket address={address} openFile={openFile} />;
}

type Props = { address: string; openFile: () => Promise<void> };

function Shown({ address, openFile }: Props) {
  const [, run] = useBusy();
  const share = () => run(openFile).catch(() => tell(t('shared.network_error'), t('shared.data_not_loaded')));
  return (
    <Page header={<Header left={<BackButton />} right={<ShareButton onPress={share} />} />}>
      <WebPage url={address} label={t('a11y.document')} />
    </Page>
  );
}

/** Android's web view can't draw a PDF: the phone's own viewer opens over this screen. */
function HandedOver({ address, openFile }: Props) {
  const { loading, refreshing, failed, reload } = useLoad(openFile, [address]);
  return (
    <Page>
      <StatusView load={{ loading: loading || refreshing, failed, reload }} message={t('activity.ticket_opened')}>
        <SingleLineButton title={t('activity.download')} icon="download" onPress={reload} />
      </StatusView>
    </Page>
  );
}
