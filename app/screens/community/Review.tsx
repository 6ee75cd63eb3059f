import { useState } from 'react';

import { Intro, Stars, TextInputBlock, type FormPhotos } from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { tell } from '@/services/tell';
import { Contributions } from '@/stores';

import { ActivityChooser, Labelled, PhotosField } from './shared/fields';
import { FormPage } from './shared/FormPage';
import { membersOnly } from './shared/membersOnly';

export default membersOnly(function Review({ route: { params } }: ScreenProps<'Review'>) {
  const [activity, setActivity] = useState(params?.activity);
  const [starCount, setStarCount] = useState(params?.stars ?? 0);
  const [content, setContent] = useState('');
  const [photos, setPhotos] = useState<FormPhotos>([]);

  async function postReview() {
    if (starCount > 0) return !!activity && !!photos && Contributions.review(activity, starCount, content, photos);
    tell('', t('add.emptyRating'));
    return false;
  }

  return (
    <FormPage
      title={t('profile.leave_a_review')}
      buttonTitle={t('add.post')}
      disabled={!activity || !photos}
      send={postReview}
    >
      {(onFocus) => (
        <>
          {activity ? (
            <Intro title={activity.name ?? undefined} subtitle={t('profile.let_us_know')} />
          ) : (
            <>
              <Intro title={t('add.pick_title')} subtitle={t('profile.what_you_think')} />
              <ActivityChooser label={t('review.activity')} callback={setActivity} />
            </>
          )}
          <Labelled label={t('add.rating_title')}>
            <Stars rating={starCount} onChange={setStarCount} />
          </Labelled>
          <PhotosField label={t('add.your_title')} callback={setPhotos} />
          <TextInputBlock
            multiline
            label={t('add.review_title')}
            placeholder={t('add.tell')}
            autoCapitalize="sentences"
            onChangeText={setContent}
            onFocus={onFocus}
          />
        </>
      )}
    </FormPage>
  );
});
