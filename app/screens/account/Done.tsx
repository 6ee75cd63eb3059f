/*
 * Shows the d1 texts with an added note and leads to First.
 */
import { Images } from '@/components';
import { t } from '@/i18n';

import { CarouselPage } from './shared/CarouselPage';

export default function Done() {
  return <CarouselPage picture={Images.signupSave} texts="d1" note={t('signup.d1.subdesc')} next="First" />;
}
