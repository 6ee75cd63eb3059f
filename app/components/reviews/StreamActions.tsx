/*
 * Draws the like and comment buttons under a review. Likes live in a small store made for this
 * component, and the login state comes from `UserStore`. Both actions end in a login request for
 * somebody logged out, but a like is tried first while a comment is checked beforehand.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { askToLogIn } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { createLikes, UserStore } from '@/stores';
import { Colors, Fonts } from '@/theme';
import type { Review } from '@/types/review';

import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = { review: Review; style?: StyleProp<ViewStyle> };

export const StreamActions = observer(function StreamActions({ review, style }: Props) {
  const nav = useNav();
  // Built once per mount: a later render with another `review` keeps the first store, so showing a
  // different review needs a new key.
  const [likes] = useState(() => createLikes(review));
  const { isLiked, total } = likes;
  const logIn = () => askToLogIn(nav);

  async function toggle() {
    const wasTaken = await likes.toggle();
    // The wait may outlast the screen, so the login request appears only if this screen is still
    // in front.
    if (!wasTaken && !UserStore.isLoggedIn && nav.isInFront()) logIn();
  }

  function comment() {
    if (!UserStore.isLoggedIn) return logIn();
    // `review` keeps the count it was loaded with. If `total` has since gone from 4 to 5, the
    // Comment screen must receive 5.
    nav.open('ModalNavigator', { screen: 'Comment', params: { review: { ...review, total_likes: total } } });
  }

  return (
    <View style={[styles.row, style]}>
      <Touchable hitSlop={4} onPress={() => void toggle()} style={[styles.button, isLiked && styles.liked]}>
        <Icon icon={isLiked ? 'thumbs_up_light' : 'thumbs_up'} />
        <Text style={[styles.label, isLiked && styles.likedLabel]}>
          {isLiked ? t('shared.like.count', { count: total }) : t('shared.like_this')}
        </Text>
      </Touchable>
      <Touchable hitSlop={4} onPress={comment} style={styles.button}>
        <Icon icon="message_circle" />
        <Text style={styles.label}>{t('comment.title')}</Text>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: Colors.stable,
  },
  liked: { backgroundColor: Colors.positive },
  label: { fontSize: Fonts.s, color: Colors.dark },
  likedLabel: { fontWeight: 'bold', color: Colors.light },
});
