import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { pickPhoto, type Photo } from '@/platform/photos';
import { log } from '@/services/log';
import { tell } from '@/services/tell';

/**
 * Offers the camera and the library, and hands on each pick as it begins: it brings the shrunk picture, or nothing. One
 * from the cloud comes long after its picker has closed, or never. Says so when neither can be used.
 */
export function askForPhoto(title: string, take: (pick: Promise<Photo | undefined>) => void): void {
  async function pick(source: 'camera' | 'library') {
    const picked = await pickPhoto(source).catch((error) => log('Resize photo error:', error));
    if (typeof picked === 'object') return picked;
    if (picked === 'unavailable' && source === 'camera') {
      tell('no camera found');
    } else if (picked === 'unavailable' || picked === 'refused') {
      tell(t('shared.no_permission_title'), t('photos.noPermission'));
    }
    return undefined;
  }

  alert(title, '', [
    { text: t('profile.camera'), onPress: () => take(pick('camera')) },
    { text: t('profile.library'), onPress: () => take(pick('library')) },
    { text: t('shared.cancel') },
  ]);
}
