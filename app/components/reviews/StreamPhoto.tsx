import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { Colors } from '@/theme';

import { RemoteImage } from '../kit/RemoteImage';
import { Touchable } from '../kit/Touchable';
import { Lightbox } from '../photos/Lightbox';

type Photo = { uri: string };
type Props = { data: Photo; index?: number; attachments?: readonly Photo[] };

/** A thumbnail that opens the viewer, in which the other `attachments` lie beside it. */
export function StreamPhoto({ data, index = 0, attachments = [data] }: Props) {
  const [opened, setOpened] = useState<number>();
  return (
    <>
      <Touchable aria-label={`${t('a11y.photo')} ${index + 1}`} onPress={() => setOpened(index)}>
        <RemoteImage uri={data.uri} style={styles.thumbnail} />
      </Touchable>
      <Lightbox slides={attachments.map(({ uri }) => uri)} opened={opened} onClose={() => setOpened(undefined)} />
    </>
  );
}

type RowProps = {
  photos: readonly Photo[];
  /** Of the texts around it: the row starts in line with them, and scrolls to the edge of what they stand on. */
  margin: number;
  /** Each opens a viewer of its own, without the others. */
  apart?: boolean;
};

export function StreamPhotoRow({ photos, margin, apart }: RowProps) {
  if (photos.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, { marginHorizontal: -margin }]}
      contentContainerStyle={[styles.gaps, { paddingHorizontal: margin }]}
    >
      {photos.map((photo, index) => (
        <StreamPhoto key={index} data={photo} {...(!apart && { index, attachments: photos })} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  gaps: { gap: 8 },
  thumbnail: { width: 200, height: 200, borderRadius: 8, backgroundColor: Colors.stable },
});
