/*
 * Frames a curated page: until `load.data` is there it draws a status page, and from then on a
 * bucket header with the caller's children inside. `Description` is a separate text block that
 * draws nothing when its text is missing or empty.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BackButton, BucketHeader, Colors, Fonts, Page, StatusView, Text } from '@/components';
import { t } from '@/i18n';
import type { Collection } from '@/types/home';
import type { Load } from '@/types/load';

type Props = PropsWithChildren<{ load: Load & { data?: Pick<Collection, 'name' | 'avatar_url'> }; share?: ReactNode }>;

/** The page of a collection or a bucket. There is a way back while it waits, and after a failure. */
export function CuratedPage({ load, share, children }: Props) {
  // Only the data is asked about, so a page that has its data stays up whatever else `load`
  // reports, and children are not drawn without it.
  if (!load.data) {
    return (
      <Page>
        <StatusView load={load} message={t('search.nothing_found')} />
      </Page>
    );
  }
  return (
    <BucketHeader bucket={load.data} left={<BackButton light />} share={share}>
      {children}
    </BucketHeader>
  );
}

export function Description({ text }: { text?: string | null }) {
  // `!!` turns an empty string into false, as React Native can't take a bare string outside a
  // Text.
  return !!text && <Text style={styles.description}>{text}</Text>;
}

const styles = StyleSheet.create({
  description: {
    marginHorizontal: 15,
    paddingVertical: 15,
    fontSize: Fonts.s,
    lineHeight: 20,
    color: Colors.royal,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
  },
});
