import { Page } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { WebView } from '@/platform/webView';

export default function WebBrowseGeneral({ route }: ScreenProps<'WebBrowseGeneral'>) {
  const nav = useNav();
  return (
    <Page onClose={nav.goBack}>
      <WebView url={route.params.source} label={t('a11y.webPage')} />
    </Page>
  );
}
