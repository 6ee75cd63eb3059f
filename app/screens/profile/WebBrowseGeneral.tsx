/*
 * Opens the address from the route's source parameter as a web page inside the app, keeps it clear
 * of the keyboard, and goes back on closing.
 */
import { Page, WebPage } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { PageAboveKeyboard } from '@/platform/keyboard';

export default function WebBrowseGeneral({ route }: ScreenProps<'WebBrowseGeneral'>) {
  const nav = useNav();
  return (
    <PageAboveKeyboard>
      <Page onClose={nav.goBack}>
        <WebPage url={route.params.source} label={t('a11y.webPage')} />
      </Page>
    </PageAboveKeyboard>
  );
}
