/*
 * Closes the sign-up with a picture, a title and a start button.
 */
import { Footer, Images, SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';

import { PhotoPage } from './shared/PhotoPage';

const SHADE = ['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)'] as const;

export default function Fourth() {
  const nav = useNav();

  function start() {
    // The save isn't awaited: the screen goes back at once, whatever becomes of the request.
    void UserStore.saveQuietly();
    nav.goBack();
  }

  const footer = (
    <Footer>
      <SingleLineButton title={t('fourth.start')} onPress={start} />
    </Footer>
  );
  return <PhotoPage picture={Images.running} shade={SHADE} title={t('fourth.title')} footer={footer} />;
}
