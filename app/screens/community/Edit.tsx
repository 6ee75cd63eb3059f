import { useState } from 'react';

import { Intro, TextInputBlock, Wordmark, type FormPhotos } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { Contributions, UserStore } from '@/stores';
import type { Choice } from '@/types/search';

import { Chooser, PhoneField, PhotosField } from './shared/fields';
import { FormPage } from './shared/FormPage';
import { membersOnly } from './shared/membersOnly';

export default membersOnly(function Edit({ route }: ScreenProps<'Edit'>) {
  const nav = useNav();
  const activity = route.params?.activity;
  const [texts, setTexts] = useState({
    phone: UserStore.account.phone ?? '',
    description: '',
    ages: '',
    activityName: '',
  });
  const [area, setArea] = useState<Choice>();
  const [photos, setPhotos] = useState<FormPhotos>([]);

  const change = (name: keyof typeof texts) => (text: string) => setTexts((before) => ({ ...before, [name]: text }));
  const sendSuggestion = async () =>
    !!photos && Contributions.suggest(activity, { ...texts, areaId: area?.id }, photos);
  const title = t(activity ? 'add_or_edit.suggest_an_edit' : 'add_or_edit.add_activity');

  return (
    <FormPage title={title} buttonTitle={title} disabled={!photos} send={sendSuggestion}>
      {(onFocus) => (
        <>
          <Wordmark />
          {activity ? (
            <Intro title={activity.name ?? undefined} subtitle={t('add_or_edit.edit.subtitle')} />
          ) : (
            <>
              <Intro subtitle={t('add_or_edit.add_description')} />
              <TextInputBlock
                label={t('add_or_edit.name_label')}
                placeholder={t('add_or_edit.name')}
                autoCapitalize="words"
                onChangeText={change('activityName')}
                onFocus={onFocus}
              />
              <Chooser
                label={t('add_or_edit.edit.location')}
                text={area?.name || t('add_or_edit.edit.choose')}
                onPress={() => nav.open('Areas', { callback: setArea, singleSelection: false })}
              />
            </>
          )}
          <PhoneField phone={texts.phone} onChange={change('phone')} onFocus={onFocus} />
          <TextInputBlock
            label={t('add_or_edit.recommended_ages')}
            placeholder={t('add_or_edit.recommended_ages_placeholder')}
            onChangeText={change('ages')}
            onFocus={onFocus}
          />
          <PhotosField label={t('add_or_edit.edit.photos')} callback={setPhotos} />
          <TextInputBlock
            multiline
            label={t('add_or_edit.activity_description_label')}
            placeholder={t('add_or_edit.activity_description')}
            autoCapitalize="sentences"
            onChangeText={change('description')}
            onFocus={onFocus}
          />
        </>
      )}
    </FormPage>
  );
});
