/*
 * Collects a subject and a message, sends them through the store and tells the user how it went.
 * The inputs get no value from here; they only report their text into state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, SingleLineButton, TextInputBlock } from '@/components';
import { t } from '@/i18n';
import { tell, tellWhy } from '@/services/tell';
import { UserStore } from '@/stores';

export function ContactForm() {
  const [subject, setSubject] = useState('');
  const [content, setContent] = useState('');
  // A count, as every press sends.
  const [underWay, setUnderWay] = useState(0);

  async function onSubmit() {
    // The checks stop at the first empty field, and its placeholder doubles as the message.
    if (!subject) return tell('', t('contactUs.subjectPlaceholder'));
    if (!content) return tell('', t('contactUs.contentPlaceholder'));
    // With two quick presses the count goes 0, 1, 2, and the button keeps loading until both have
    // ended.
    setUnderWay((count) => count + 1);
    try {
      const { data } = await UserStore.sendContactUsMessage({ subject, content });
      // An empty msg also gives way to the thanks, which ?? would not do.
      tell('', data?.msg || t('sendMessage.thanks'));
    } catch (failure) {
      tellWhy('', failure);
    } finally {
      setUnderWay((count) => count - 1);
    }
  }

  return (
    <View>
      <TextInputBlock
        label={t('contactUs.subject')}
        placeholder={t('contactUs.subjectPlaceholder')}
        autoCapitalize="sentences"
        onChangeText={setSubject}
      />
      <TextInputBlock
        label={t('contactUs.content')}
        placeholder={t('contactUs.contentPlaceholder')}
        autoCapitalize="sentences"
        onChangeText={setContent}
      />
      <SingleLineButton title={t('contactUs.send')} loading={underWay > 0} onPress={onSubmit} style={styles.send} />
    </View>
  );
}

const styles = StyleSheet.create({ send: { marginTop: 4, backgroundColor: Colors.positive } });
