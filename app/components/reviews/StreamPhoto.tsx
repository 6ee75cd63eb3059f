import { useState } from 'react';
import { StyleSheet } from 'react-native';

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
        <RemoteImage uri={data.uri} contentFit="contain" style={styles.thumbnail} />
      </Touchable>
      <Lightbox slides={attachments.map(({ uri }) => uri)} opened={opened} onClose={() => setOpened(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({
  thumbnail: { width: 200, height: 200, borderRadius: 8, backgroundColor: Colors.stable },
});
