/*
 * Draws the text part of a package: title and prices, offer line, description, terms and the
 * activities it holds. The data comes in whole through one prop, and nothing here loads or stores
 * it. The folding parts each keep their own open state, so opening one leaves the others as they
 * are, and the state is lost on unmount.
 */
import { useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, FoldedText, Fonts, Glyph, Icon, Images, MEDIA_HEIGHT, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { figureText } from '@/rules/money';
import type { Activity } from '@/types/activity';
import type { Package } from '@/types/home';

import { PricePair } from '../shared/PricePair';

/**
 * Sets its children beside an info sign. The wrapper's flex gives them the rest of the row's
 * width, so that long text wraps instead of running out of it.
 */
function Explained({ children }: PropsWithChildren) {
  return (
    <View style={styles.row}>
      <Glyph name="info" size={16} color={Colors.royal} style={styles.sign} />
      <View style={styles.wide}>{children}</View>
    </View>
  );
}

/**
 * Starts closed, and the text is mounted while open. The heading shows even when the text is null;
 * opening it then reveals an empty line of text.
 */
function Terms({ text }: { text?: string | null }) {
  const [showTerms, setShowTerms] = useState(false);
  return (
    <View>
      <Touchable aria-expanded={showTerms} hitSlop={10} onPress={() => setShowTerms(!showTerms)} style={styles.row}>
        <Glyph name="plus" size={16} color={Colors.positivedarker} style={styles.sign} />
        <Text style={[styles.text, styles.wide, styles.accent]}>{t('shared.terms')}</Text>
      </Touchable>
      {showTerms && <Text style={[styles.text, styles.terms]}>{text}</Text>}
    </View>
  );
}

/**
 * The whole card is the button, so a tap on the open excerpt closes it as well. The accent comes
 * last in the style list because a later colour overrides the one in `name`.
 */
function Included({ activity }: { activity: Activity }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={[styles.card, isOpen && styles.open]}>
      <View style={styles.row}>
        <Glyph name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={Colors.royal} style={styles.sign} />
        <Text style={[styles.name, styles.wide, isOpen && styles.accent]}>{activity.name}</Text>
      </View>
      {isOpen && (
        <Explained>
          <Text style={styles.text}>{activity.excerpt}</Text>
        </Explained>
      )}
    </Touchable>
  );
}

/** All that a package's page says under its pictures. */
export function Offer({ packageData }: { packageData: Package }) {
  // Both prices pass through `figureText` in the same form, so that the pair reads alike. An
  // `offer_text` that is null or empty gives way to the general "limited" wording, and a missing
  // `original_activities` draws no cards.
  const { title, old_price, package_price, offer_text, description, original_activities } = packageData;
  return (
    <View style={styles.sheet}>
      <View style={styles.row}>
        <View style={[styles.wide, styles.heading]}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <PricePair before={figureText(old_price, 'asSent')} now={figureText(package_price, 'asSent')} />
        </View>
        <Icon icon={Images.logo} />
      </View>
      <View style={styles.row}>
        <Icon icon="discount" size={16} style={styles.sign} />
        <Text style={[styles.name, styles.wide, styles.offer]}>{offer_text || t('tickets.limited')}</Text>
      </View>
      <Explained>
        <FoldedText text={description} characters={250} more="Read More" less="Read Less" style={styles.text} />
      </Explained>
      <Terms text={packageData.terms_and_conditions} />
      <View style={styles.heading}>
        {original_activities?.map((activity) => (
          <Included key={activity.id} activity={activity} />
        ))}
      </View>
    </View>
  );
}

/**
 * The sheet starts `MEDIA_HEIGHT` down, which leaves room for the pictures above it. Two numbers
 * depend on others: the terms' indent of 26 is the sign's 16 plus the row's gap of 10, which lines
 * them up with their heading, and the sign's top margin of 2 centres 16 in a text line of 20.
 */
const styles = StyleSheet.create({
  sheet: { flexGrow: 1, gap: 16, marginTop: MEDIA_HEIGHT, padding: 16, backgroundColor: Colors.light },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  wide: { flex: 1 },
  sign: { marginTop: 2 },
  heading: { gap: 8 },
  title: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  name: { fontSize: Fonts.m, lineHeight: 22, fontWeight: 'bold', color: Colors.dark },
  text: { fontSize: Fonts.s, lineHeight: 20, color: Colors.royal },
  offer: { color: Colors.orange },
  accent: { color: Colors.positivedarker },
  terms: { marginTop: 8, marginStart: 26 },
  card: { gap: 8, padding: 14, borderRadius: 12, borderWidth: 1, borderColor: Colors.greyBoarder },
  open: { borderColor: Colors.positive, backgroundColor: Colors.stablepositivelight },
});
