/*
 * Draws centred, tappable lines of text for the account pages. `LinkLine` leaves the press to its
 * caller, `SignUpLine` builds on it to open the Register screen, and `TermsLine` draws its own
 * line and opens the privacy page outside the app. They share the `line` style, whose minimum
 * height of 44 gives short text a tall enough target.
 */
import { StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { openOutside } from '@/services/openOutside';
import { Colors, Fonts } from '@/theme';
import { settings } from '@/theme/settings';

import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

/** One tappable line: plain words, accented words, or both. */
export function LinkLine({ lead, accent, onPress }: { lead?: string; accent?: string; onPress: () => void }) {
  // The space goes in only when both parts are there, so an accent alone stays centred: lead "A"
  // with accent "B" reads "A B", accent "B" alone reads "B".
  return (
    <Touchable onPress={onPress} style={styles.line}>
      <Text style={styles.text}>
        {lead}
        {!!accent && <Text style={[styles.accent, styles.bold]}>{lead ? ` ${accent}` : accent}</Text>}
      </Text>
    </Touchable>
  );
}

export function SignUpLine() {
  const nav = useNav();
  return <LinkLine lead={t('login.dontHave')} accent={t('login.create')} onPress={() => nav.open('Register')} />;
}

/** Sinks to the bottom of its page. */
export function TermsLine() {
  return (
    <Touchable role="link" onPress={() => openOutside(settings.sitePages.privacy)} style={[styles.line, styles.last]}>
      <Text style={[styles.text, styles.small]}>
        {`${t('register.new.step1.terms_before_line')} `}
        <Text style={styles.accent}>{t('register.new.step1.terms_after_line')}</Text>
      </Text>
    </Touchable>
  );
}

/**
 * The auto margin of `last` takes up the free height above the line, so it works only in a column
 * taller than its content.
 */
const styles = StyleSheet.create({
  line: { alignSelf: 'center', justifyContent: 'center', minHeight: 44 },
  last: { marginTop: 'auto' },
  text: { fontSize: Fonts.s, color: Colors.royal, textAlign: 'center' },
  small: { fontSize: Fonts.xs, lineHeight: 18 },
  accent: { color: Colors.assertive },
  bold: { fontWeight: 'bold' },
});
