import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { pickPhoto, type Photo } from '@/platform/photos';
import { log } from '@/services/log';

import { SquareButton, TileGrid } from './SquareButton';

const MOST_PHOTOS = 6;

/** Up to six photos for a form, which is handed the whole list after each change. */
export function ChoosePhotos({ callback }: { callback: (photos: Photo[]) => void }) {
  const [photos, setPhotos] = useState<Photo[]>([]);

  // Picks and alerts answer late, so they change the list as it is by then, and the form hears of it here.
  const reported = useRef(photos);
  const report = useEffectEvent(callback);
  useEffect(() => {
    if (reported.current !== photos) report((reported.current = photos));
  }, [photos]);

  async function add(source: 'camera' | 'library') {
    const picked = await pickPhoto(source).catch((error) => log('Resize photo error:', error));
    if (typeof picked === 'object') {
      setPhotos((before) => (before.length < MOST_PHOTOS ? [...before, picked] : before));
    } else if (picked === 'unavailable' && source === 'camera') {
      alert('no camera found');
    } else if (picked === 'unavailable' || picked === 'refused') {
      alert(t('shared.no_permission_title'), t('photos.noPermission'), [{ text: t('shared.ok') }]);
    }
  }

  const openImagePicker = () =>
    alert(t('shared.add_photos'), '', [
      { text: t('profile.camera'), onPress: () => void add('camera') },
      { text: t('profile.library'), onPress: () => void add('library') },
      { text: t('shared.cancel') },
    ]);

  const deletePhoto = (photo: Photo) =>
    alert(
      t('photos.question', { text: t('alert.photos.title') }),
      t('photos.question', { text: t('alert.photos.desc') }),
      [
        { text: t('shared.cancel') },
        { text: t('shared.ok'), onPress: () => setPhotos((before) => before.filter((other) => other !== photo)) },
      ],
    );

  const tiles = photos.map((photo, index) => (
    <SquareButton
      key={photo.uri}
      photo={photo.uri}
      aria-label={t('photos.remove', { number: index + 1 })}
      onPress={() => deletePhoto(photo)}
    />
  ));
  const addTile = (
    <SquareButton key="add" icon="camera" aria-label={t('shared.add_photos')} onPress={openImagePicker} />
  );
  return <TileGrid>{photos.length < MOST_PHOTOS ? [...tiles, addTile] : tiles}</TileGrid>;
}
