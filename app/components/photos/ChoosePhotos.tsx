import { useEffect, useRef, useState } from 'react';

import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import type { Photo } from '@/platform/photos';

import { useEvent } from '@/platform/useEvent';
import { askForPhoto } from './askForPhoto';
import { SquareButton, TileGrid } from './SquareButton';

const MOST_PHOTOS = 6;

/** A form's photos; none while one is on its way, when the form must wait. */
export type FormPhotos = Photo[] | undefined;

/** Up to six photos for a form, which is handed the whole list after each change. */
export function ChoosePhotos({ callback }: { callback: (photos: FormPhotos) => void }) {
  const [photos, setPhotos] = useState<Photo[]>([]);
  /** The pick begun last, until it ends. An older one may never end, and so holds up nothing. */
  const [coming, setComing] = useState<Promise<unknown>>();
  const isFull = photos.length >= MOST_PHOTOS;

  // Picks and alerts answer late, so they change the list as it is by then, and the form hears of it here.
  const ready = coming && !isFull ? undefined : photos;
  const reported = useRef<FormPhotos>(photos);
  const report = useEvent(callback);
  useEffect(() => {
    if (reported.current !== ready) report((reported.current = ready));
  }, [ready, report]);

  async function take(pick: Promise<Photo | undefined>) {
    setComing(pick);
    const picked = await pick;
    if (picked) setPhotos((before) => (before.length < MOST_PHOTOS ? [...before, picked] : before));
    setComing((last) => (last === pick ? undefined : last));
  }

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
    <SquareButton
      key="add"
      icon="camera"
      loading={!!coming}
      aria-label={t('shared.add_photos')}
      onPress={() => askForPhoto(t('shared.add_photos'), take)}
    />
  );
  return <TileGrid>{isFull ? tiles : [...tiles, addTile]}</TileGrid>;
}
