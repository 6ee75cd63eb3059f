import { useState } from 'react';

import { AgePad, CloseButton, Footer, GradientView, Header, SingleLineButton, SmallGreyText } from '@/components';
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

  return (
    <>
      <Header title={t('ages.title')} right={<CloseButton onPress={nav.goBack} />} />
      <GradientView>
        <SmallGreyText title={t('ages.label')} />
        <AgePad ages={ages} toggleAge={toggleAge} toggleAllAges={toggleAllAges} />
      </GradientView>
      <Footer>
        <SingleLineButton title={t('ages.save')} onPress={save} />
      </Footer>
    </>
  );
}
