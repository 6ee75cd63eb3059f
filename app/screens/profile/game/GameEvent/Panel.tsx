/*
 * Frames the content of a sheet with a cross, a header and a white box, and keeps the whole clear
 * of the safe area insets. The caller supplies title, emblem and children, and may change the
 * banner and the height of the box.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, Icon, Images, Text, type Picture } from '@/components';

import { look } from '../shared/look';
import { Cross } from '../shared/parts';

type Props = PropsWithChildren<{
  title: string;
  emblem: Picture;
  banner?: Picture;
  /** Of the white box, on a window that has the room. */
  height?: number;
  onClose: () => void;
}>;

/** The frame of the older game's sheets: an emblem on a banner over a white box. */
export function Panel({ title, emblem, banner = Images.RankingHeader, height = 440, onClose, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { marginTop: top + 8, marginBottom: bottom + 16 }]}>
      <Cross onPress={onClose} />
      <View style={styles.header}>
        <Icon icon={banner} style={styles.banner} />
        <Icon mirror icon={emblem} style={styles.emblem} />
        <Text role="heading" style={[look.poster, look.white]}>
          {title}
        </Text>
      </View>
      <View style={[styles.box, { height }]}>{children}</View>
    </View>
  );
}

/**
 * The header is 85 high and the box is pulled up 36 beneath it, so the box starts at 49 and its
 * padding of 38 puts the children at 87, just under the banner. Without the zIndex the box, drawn
 * later, would cover the header. Panel and box both shrink, so a low window cuts the height down.
 */
const styles = StyleSheet.create({
  panel: { flexShrink: 1, marginHorizontal: '7%' },
  header: {
    zIndex: 1,
    alignSelf: 'center',
    width: 236,
    height: 85,
    paddingBottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  banner: { position: 'absolute', width: 236, height: 85 },
  emblem: { position: 'absolute', top: -33, width: 65, height: 61 },
  box: {
    flexShrink: 1,
    marginTop: -36,
    padding: 6,
    paddingTop: 38,
    borderRadius: 16,
    backgroundColor: Colors.light,
  },
});
