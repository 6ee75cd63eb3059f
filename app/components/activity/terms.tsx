/*
 * Renders a deal's or activity's terms from HTML, either directly or behind a toggle.
 * `FoldedTerms` holds the open state and mounts `TermsText` only while it is open, so the HTML
 * isn't rendered before the first press and is taken down again on closing.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { Colors, Constants, Fonts } from '@/theme';

import { HtmlView } from '../html/HtmlView';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

/**
 * Kept outside the component so that each render hands over the same object. Index 0 gives "1)",
 * index 4 gives "5)".
 */
const listPrefixes = { ol: (index: number) => <Text style={styles.number}>{`${index + 1})`}</Text> };

export function TermsText({ html }: { html: string }) {
  // Images are held to the width less 40: with a `Constants.width` of 375 they get at most 335.
  return (
    <HtmlView
      html={html}
      baseFontStyle={styles.terms}
      imagesMaxWidth={Constants.width - 40}
      listsPrefixesRenderers={listPrefixes}
    />
  );
}

/** A deal's terms, behind a toggle. */
export function FoldedTerms({ html }: { html: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {isOpen && <TermsText html={html} />}
      <Touchable aria-expanded={isOpen} hitSlop={12} onPress={() => setOpen(!isOpen)} style={styles.toggle}>
        <Icon icon="terms" />
        <Text style={styles.toggleText}>{t(isOpen ? 'shared.terms_visible' : 'shared.terms')}</Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  terms: { fontSize: 14, lineHeight: 25 },
  number: { fontSize: Fonts.xs, lineHeight: 25, color: Colors.dark },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  toggleText: { flexShrink: 1, fontSize: Fonts.s, color: Colors.royal, textDecorationLine: 'underline' },
});
