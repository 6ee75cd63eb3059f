/*
 * Shows an author's photo, name, description and web address in a row, with the bucket's own
 * description among the texts. The author and all of its details may be missing, and what is
 * missing is left out. The address becomes a link only if `webAddress` returns something for it.
 */
import { StyleSheet, View } from 'react-native';

import { webAddress } from '@/rules/links/webAddress';
import { openOutside } from '@/services/openOutside';
import { Colors, Constants, Fonts } from '@/theme';

import { RemoteImage } from '../kit/RemoteImage';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = {
  bucket: {
    author?: Partial<Record<'img' | 'name' | 'description' | 'url', string | null>> | null;
    description?: string | null;
  };
};

/** Who put a collection or a package together. */
export function Author({ bucket: { author, description } }: Props) {
  // Two forms of the address are in use: this one is opened, while the text shown stays
  // `author.url` as it came. Without a result here the raw text appears and can't be pressed.
  const address = webAddress(author?.url);
  return (
    <View style={styles.row}>
      {!!author?.img && <RemoteImage uri={author.img} style={styles.photo} />}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {author?.name}
        </Text>
        {!!author?.description && <Text style={styles.text}>{author.description}</Text>}
        {!!description && <Text style={styles.text}>{description}</Text>}
        {address ? (
          <Touchable role="link" hitSlop={8} onPress={() => openOutside(address)}>
            <Text style={[styles.text, styles.link]}>{author?.url}</Text>
          </Touchable>
        ) : (
          !!author?.url && <Text style={styles.text}>{author.url}</Text>
        )}
      </View>
    </View>
  );
}

/**
 * With a `Constants.width` of 400 the photo measures 88, and its radius of 44 makes it a circle.
 */
const photoSize = 0.22 * Constants.width;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 14,
    padding: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
  },
  photo: { width: photoSize, height: photoSize, borderRadius: photoSize / 2 },
  texts: { flex: 1, justifyContent: 'center', gap: 4 },
  name: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.dark },
  text: { fontSize: Fonts.s, color: Colors.royal },
  link: { textDecorationLine: 'underline' },
});
