import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { Footer, GradientView, hints, Intro, Page, SingleLineButton, TextInputBlock } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { Contributions, UserStore } from '@/stores';

import { PhoneField } from './shared/fields';
import { formLook } from './shared/FormPage';

export default observer(function Claim({ route }: ScreenProps<'Claim'>) {
  const nav = useNav();
  const { activity } = route.params;
  const [typed, setTyped] = useState<{ name?: string; email?: string; phone?: string }>({});
  const { name, email, phone } = { ...UserStore.account, ...typed };
  const change = (field: keyof typeof typed) => (text: string) => setTyped((before) => ({ ...before, [field]: text }));

  async function claim() {
    if (await Contributions.claim(activity.id, { name, email, phone: phone ?? '' })) nav.goBack();
  }

  const footer = (
    <Footer>
      <SingleLineButton title={t('add_or_edit.add.claim')} onPress={() => void claim()} />
    </Footer>
  );
  return (
    <Page title={t('add_or_edit.add.header')} onClose={nav.goBack} footer={footer}>
      <GradientView style={formLook.page}>
        <Intro title={activity.name ?? undefined} subtitle={t('add_or_edit.add.title')} />
        <TextInputBlock
          label={t('first.name_label')}
          placeholder={t('first.name_placeholder')}
          inputProps={{ ...hints.name, value: name }}
          onChangeText={change('name')}
        />
        <PhoneField phone={phone ?? ''} onChange={change('phone')} />
        <TextInputBlock
          label={t('first.email_label')}
          placeholder={t('first.email_placeholder')}
          inputProps={{ ...hints.email, value: email }}
          onChangeText={change('email')}
        />
      </GradientView>
    </Page>
  );
});
