import { useState } from 'react';

import { AgePad, Footer, GradientView, Page, SingleLineButton, SmallGreyText } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { everyAgeOrNone } from '@/rules/search/ages';
import { DataStore, UserStore } from '@/stores';

export default function Ages() {
  const nav = useNav();
  const [ages, setAges] = useState(UserStore.account.userages);

  const toggleAge = (age: number) =>
    setAges(ages.includes(age) ? ages.filter((other) => other !== age) : [...ages, age]);
  const toggleAllAges = () => setAges(everyAgeOrNone(ages, DataStore.ages.length));

  function save() {
    UserStore.saveAges(ages);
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
        <AgePad ages={ages} toggleAge={toggleAge} toggleAllAges={toggleAllAges} />
      </GradientView>
    </Page>
  );
}
