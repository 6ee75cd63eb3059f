/*
 * Lets the user change the ages kept in the account. useAgeChoice starts from the stored ages and
 * its result drives the pad; this screen hands the choice to the store only in save, so the page's
 * close button goes back without saving.
 */
import { AgePad, Footer, GradientView, Page, SingleLineButton, SmallGreyText } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';

import { useAgeChoice } from './shared/useAgeChoice';

export default function Ages() {
  const nav = useNav();
  const choice = useAgeChoice(UserStore.account.userages);

  function save() {
    UserStore.saveAges(choice.ages);
    nav.goBack();
  }

  const footer = (
    <Footer>
      <SingleLineButton title={t('ages.save')} onPress={save} />
    </Footer>
  );
  return (
    <Page title={t('ages.title')} onClose={nav.goBack} footer={footer}>
      <GradientView>
        <SmallGreyText title={t('ages.label')} />
        <AgePad {...choice} />
      </GradientView>
    </Page>
  );
}
