import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Purchase } from '@/stores';
import { Colors } from '@/theme';

import { Loader } from '../frames/StatusView';

/** Takes no taps while the order is locked, and gives way to the loader while it is posted. It keeps its scroll position. */
export const PostingVeil = observer(function PostingVeil({
  purchase,
  children,
}: PropsWithChildren<{ purchase: Pick<Purchase, 'isLocked' | 'isPosting'> }>) {
  return (
    <>
      <View aria-hidden={purchase.isPosting} style={[styles.form, purchase.isLocked && styles.resting]}>
        {children}
      </View>
      {purchase.isPosting && (
        <View style={styles.veil}>
          <Loader />
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  form: { flex: 1 },
  resting: { pointerEvents: 'none' },
  veil: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: Colors.light },
});
