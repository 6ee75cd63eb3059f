/*
 * Holds the small text lines of the account screens: an underlined link, a log-in line built on
 * it, and a line that opens an agreement on the website. They share one text style, which is
 * light, and `TextLink` turns grey unless told otherwise.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { openOutside } from '@/services/openOutside';
import { settings } from '@/theme/settings';

type LinkProps = { title: string; light?: boolean; disabled?: boolean; onPress: () => void };

/**
 * `disabled` and `onPress` go straight to the touchable. The grey comes last in the style array
 * and so overrides the light colour.
 */
export function TextLink({ title, light, ...touch }: LinkProps) {
  return (
    <Touchable {...touch} style={styles.line}>
      <Text style={[styles.text, styles.underlined, !light && styles.grey]}>{title}</Text>
    </Touchable>
  );
}

/** For those who have an account. Light, like the next one: both stand on a colour or a picture. */
export function LogInLine(link: Pick<LinkProps, 'disabled' | 'onPress'>) {
  // Only the link can be pressed here, not the question before it.
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{t('modals.account')}</Text>
      <TextLink light title={t('first.login')} {...link} />
    </View>
  );
}

/**
 * The whole sentence is the link, though only the document's name is underlined. Nested texts let
 * it wrap as one paragraph, and the name is put in lower case as it stands mid-sentence.
 */
export function AgreementLine({ page }: { page: 'privacy' | 'terms' }) {
  return (
    <Touchable role="link" onPress={() => openOutside(settings.sitePages[page])} style={styles.line}>
      <Text style={styles.text}>
        {`${t('register.new.step1.terms_before')} `}
        <Text style={styles.underlined}>{t(page === 'terms' ? 'profile.tc' : 'profile.privacy').toLowerCase()}</Text>
        {` ${t('register.new.step1.terms_after')}`}
      </Text>
    </Touchable>
  );
}

/**
 * The least height of 44 keeps a one-line link easy to hit, though its text is small.
 */
const styles = StyleSheet.create({
  line: { flexShrink: 1, justifyContent: 'center', minHeight: 44 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  text: { fontSize: Fonts.s, color: Colors.light, textAlign: 'center' },
  grey: { color: Colors.royal },
  underlined: { textDecorationLine: 'underline' },
});
