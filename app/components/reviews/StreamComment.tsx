/*
 * Shows a review's first comment in a tinted box, with a link that unfolds the rest. The one piece
 * of state is a local flag that is set by the link and not cleared, so the box stays unfolded
 * until it unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { Colors, Fonts } from '@/theme';
import type { Review } from '@/types/review';

import { Glyph } from '../kit/Glyph';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

/** A review's first comment. The others unfold in place, so it works in every stack. */
export function StreamComment({ review }: { review: Pick<Review, 'comments'> }) {
  const [showsAll, setShowsAll] = useState(false);
  const comments = review.comments ?? [];
  // Has to follow `useState`, since hooks must run in the same order on each render.
  if (comments.length === 0) return null;
  // With three comments, one shows and the link ends in "(3)", the total and not the two still
  // hidden. A tap shows all three and removes the link.
  return (
    <View style={styles.box}>
      {(showsAll ? comments : comments.slice(0, 1)).map(({ id, user, comment }) => (
        <View key={id}>
          <Text style={[styles.text, styles.bold]}>{user?.name}</Text>
          <Text style={styles.text}>{comment}</Text>
        </View>
      ))}
      {comments.length > 1 && !showsAll && (
        <Touchable hitSlop={12} onPress={() => setShowsAll(true)} style={styles.link}>
          <Text style={[styles.text, styles.bold, styles.linkText]}>{`${t('comment.all')} (${comments.length})`}</Text>
          <Glyph name="chevron-down" size={16} color={Colors.positivedarker} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: Colors.backgroudGrey },
  text: { fontSize: Fonts.s, lineHeight: 20, color: Colors.dark },
  bold: { fontWeight: 'bold' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { color: Colors.positivedarker },
});
