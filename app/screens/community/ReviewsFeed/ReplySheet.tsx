/*
 * Draws the form for answering one review: the review itself in the body, the person's own
 * picture, name and text field in the footer. The typed text isn't held here but in `feed`, under
 * the review's id: each change goes out through `setDraft` and comes back through `draftOf`.
 * `onPost` takes no text, so whoever passes it has to work from the draft in the same feed.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Avatar, field, Footer, Input, Sheet, SingleLineButton, Text } from '@/components';
import { t } from '@/i18n';
import { photoOf } from '@/rules/account/profile';
import { UserStore, type ReviewFeed } from '@/stores';
import type { StreamEntry } from '@/types/review';

import { look } from './look';

type Props = { review: StreamEntry; feed: ReviewFeed; onPost: () => void; close: () => void };

export const ReplySheet = observer(function ReplySheet({ review, feed, onPost, close }: Props) {
  const { account } = UserStore;
  // In the footer, so that a long review can't push the field under the keyboard.
  const answer = (
    <Footer style={styles.answer}>
      <View style={look.row}>
        <Avatar uri={photoOf(account)} />
        <View style={[look.texts, styles.own]}>
          <Text style={look.name}>{account.name}</Text>
          <Input
            placeholder={t('comment.add')}
            value={feed.draftOf(review.id)}
            onChangeText={(text) => feed.setDraft(review.id, text)}
            style={field.box}
          />
        </View>
      </View>
      <SingleLineButton title={t('comment.postNew')} onPress={onPost} />
    </Footer>
  );
  // `visible` is fixed, so the parent shows the sheet by mounting it and hides it by unmounting
  // it. Cancelling runs only `close`, which leaves the draft where it is.
  return (
    <Sheet
      visible
      title={t('shared.reply')}
      buttons={[{ title: t('shared.cancel'), action: close }]}
      close={close}
      footer={answer}
    >
      <View style={[look.row, styles.review]}>
        <Avatar uri={review.avatar_url} />
        <View style={look.texts}>
          <Text style={look.name}>{review.author}</Text>
          <Text style={look.text}>{review.content}</Text>
        </View>
      </View>
    </Sheet>
  );
});

const styles = StyleSheet.create({
  review: { padding: 15 },
  answer: { gap: 12, paddingTop: 15 },
  own: { gap: 6 },
});
