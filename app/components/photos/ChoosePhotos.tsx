import { useEffect, useRef, useState } from 'react';

import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import type { Photo } from '@/platform/photos';

import { useEvent } from '@/platform/useEvent';
import { askForPhoto } from './askForPhoto';
import { SquareButton, TileGrid } from './SquareButton';

const MOST_PHOTOS = 6;

/** Up to six photos for a form, which is handed the whole list after each change. */
export function ChoosePhotos({ callback }: { callback: (photos: Photo[]) => void }) {
  const [photos, setPhotos] = useState<Photo[]>([]);

  // Picks and alerts answer late, so they change the list as it is by then, and the form hears of it here.
  const reported = useRef(photos);
  const report = useEvent(callback);
  useEffect(() => {
    if (reported.current !== photos) report((reported.current = photos));
  }, [photos, report]);

  const openImagePicker = () =>
    askForPhoto(t('shared.add_photos'), (picked) =>
      setPhotos((before) => (before.length < MOST_PHOTOS ? [...before, picked] : before)),
    );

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
