/*
 * Loads the frequently asked questions once on mounting and lists them as rows that unfold their
 * answer when pressed. Each row keeps its own open state, so several can be open together.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, List, Loader, Page, Text, Touchable, useLoad } from '@/components';
import { t } from '@/i18n';
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Question } from '@/types/account';

/**
 * A failed request is logged and ends here, so useLoad gets no rejection from it. The second
 * handler covers getFAQ alone, not an error thrown while handling its data.
 */
const loadQuestions = () =>
  Api.getFAQ().then(
    ({ data }) => listOf(data),
    (error) => log('Get FAQ error:', error),
  );

export default function FAQScreen() {
  // Until there is data the list gets an empty array and shows the loader in its place. Once
  // loading has ended, a list that is still empty stays blank.
  const { data, loading } = useLoad(loadQuestions, []);
  return (
    <Page>
      <Text role="heading" style={styles.title}>
        {t('profile.FAQ')}
      </Text>
      <List
        data={data ?? []}
        renderItem={({ item }) => <RenderFAQ item={item} />}
        initialNumToRender={14}
        ListEmptyComponent={loading ? <Loader /> : undefined}
      />
    </Page>
  );
}

function RenderFAQ({ item }: { item: Question }) {
  const [open, setOpen] = useState(false);

  function toggle() {
    // Has to come before setOpen: it sets up the animation for the next layout change, which is
    // the one that the new state causes.
    LayoutAnimation.easeInEaseOut();
    setOpen(!open);
  }

  return (
    <Touchable aria-expanded={open} onPress={toggle} pressedStyle={null} style={styles.row}>
      <View style={styles.top}>
        <Text style={styles.question}>{item.question}</Text>
        <Glyph name={open ? 'chevron-up' : 'chevron-down'} size={23} color={Colors.royal} />
      </View>
      {open && <Text style={styles.answer}>{item.answer}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 20,
    paddingVertical: 8,
    fontSize: 17,
    fontWeight: 'bold',
    color: Colors.dark,
    backgroundColor: Colors.positivelight,
  },
  row: {
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  question: { flex: 1, fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
  answer: { fontSize: Fonts.m, lineHeight: 24, color: Colors.royal },
});
