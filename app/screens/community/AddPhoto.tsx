import { useState } from 'react';

import { Intro, type FormPhotos } from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { Contributions } from '@/stores';

import { ActivityChooser, PhotosField } from './shared/fields';
import { FormPage } from './shared/FormPage';
import { membersOnly } from './shared/membersOnly';

export default membersOnly(function AddPhoto({ route }: ScreenProps<'AddPhoto'>) {
  const [activity, setActivity] = useState(route.params?.activity);
  const [photos, setPhotos] = useState<FormPhotos>([]);
  const postPhotos = async () => !!activity && !!photos && Contributions.addPhotos(activity.id, photos);
  return (
    <FormPage title={t('add.title')} buttonTitle={t('add.title')} disabled={!activity || !photos} send={postPhotos}>
      {() => (
        <>
          {activity ? (
            <Intro title={activity.name ?? undefined} subtitle={t('add.activity_title')} />
          ) : (
            <>
              <Intro title={t('add.pick_title')} subtitle={t('add.pick_desc')} />
              <ActivityChooser label={t('add.pick_title')} callback={setActivity} />
            </>
          )}
          <PhotosField label={t('add.your_title')} callback={setPhotos} />
        </>
      )}
    </FormPage>
  );
});
