import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Images, RemoteImage } from '@/components';
import { coverOf, type Pictured } from '@/rules/feed/posts';

/** The picture of a package, a collection or a post, or else the app's own. `style` gives the size. */
export function Cover({ of, style }: { of: Pictured; style: StyleProp<ViewStyle> }) {
  const address = coverOf(of);
  return (
    <View style={[styles.box, style]}>
      {address ? (
        <RemoteImage uri={address} style={styles.picture} />
      ) : (
        <Image aria-hidden source={Images.bg.src} resizeMode="contain" style={styles.picture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
