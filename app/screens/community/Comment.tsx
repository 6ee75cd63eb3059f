import { useState } from 'react';

import { Intro, TextInputBlock } from '@/components';
import { t } from '@/i18n';
import type { ScreenProps } from '@/services/navigation';
import { Contributions } from '@/stores';

import { FormPage } from './shared/FormPage';

export default function Comment({ route }: ScreenProps<'Comment'>) {
  const { review } = route.params;
  const [content, setContent] = useState('');
  const postComment = () => Contributions.comment(review.id, content);
  return (
    <FormPage title={t('comment.add')} buttonTitle={t('comment.post')} send={postComment}>
      {(onFocus) => (
        <>
          <Intro title={review.title ?? undefined} subtitle={t('comment.leave')} />
          <TextInputBlock
            multiline
            label={t('comment.your')}
            placeholder={t('comment.your')}
            autoCapitalize="sentences"
            onChangeText={setContent}
            onFocus={onFocus}
          />
        </>
      )}
    </FormPage>
  );
}
