import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { pickPhoto, type Photo } from '@/platform/photos';
import { log } from '@/services/log';
import { tell } from '@/services/tell';

/** Offers the camera and the library, and hands on the shrunk picture. Says so when neither can be used. */
export function askForPhoto(title: string, take: (photo: Photo) => void): void {
  async function pick(source: 'camera' | 'library') {
    const picked = await pickPhoto(source).catch((error) => log('Resize photo error:', error));
    if (typeof picked === 'object') {
      take(picked);
    } else if (picked === 'unavailable' && source === 'camera') {
      tell('no camera found');
    } else if (picked === 'unavailable' || picked === 'refused') {
      tell(t('shared.no_permission_title'), t('photos.noPermission'));
    }
  }

  alert(title, '', [
    { text: t('profile.camera'), onPress: () => void pick('camera') },
    { text: t('profile.library'), onPress: () => void pick('library') },
    { text: t('shared.cancel') },
  ]);
}
