/*
 * Draws a branch as a raised card with a picture, a title and its location, and on request adds
 * rows that lead out of the app. Those rows act by themselves through the phone, browser and
 * directions services, while a tap on the card or its title goes to the host's `onPress`. The
 * whole props object is handed on to the rows, which pick the contact details from it.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { positionOf } from '@/rules/activity/details';
import { webAddress } from '@/rules/links/webAddress';
import { openDirections } from '@/services/directions';
import { openOutside } from '@/services/openOutside';
import { Colors, Constants, Fonts, type IconName } from '@/theme';
import type { Company } from '@/types/activity';

import { Icon } from '../kit/Icon';
import { RemoteImage } from '../kit/RemoteImage';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { CardFrame, CardNote, CardTitle, type CardProps } from './CardFrame';
import { TextLabel } from './labels';

type Props = Pick<CardProps, 'source' | 'title' | 'new' | 'location' | 'label' | 'onPress'> & {
  /**
   * Needed even without `extended`, though only the directions row reads it.
   */
  company: Company;
  /** Adds the rows to call, to open the web site and for directions. */
  extended?: boolean;
  phone?: string | null;
  website?: string | null;
};

function Contact({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) {
  return (
    <Touchable role="link" onPress={onPress} style={styles.contact}>
      <Icon icon={icon} size={10} />
      <Text numberOfLines={1} style={styles.contactText}>
        {text}
      </Text>
    </Touchable>
  );
}

/**
 * The phone and web rows drop out when their value is empty, but the directions row is always
 * there. The position is worked out from `company` at the tap, not while drawing.
 */
function Contacts({ phone, website, company }: Props) {
  // The result both decides whether the web row shows and is what gets opened, so the raw
  // `website` never reaches `openOutside`.
  const address = webAddress(website);
  // The mark belongs to the drawn text alone: the `tel:` address takes the bare `phone`, because
  // an invisible character is no part of a number to dial.
  return (
    <>
      {/* The mark keeps the "+" and the groups of digits in their order in Arabic. */}
      {!!phone && <Contact icon="phone_small" text={`\u200e${phone}`} onPress={() => openOutside(`tel:${phone}`)} />}
      {!!address && <Contact icon="globe_small" text={t('shared.open.browser')} onPress={() => openOutside(address)} />}
      <Contact icon="pin" text={t('shared.open.maps')} onPress={() => openDirections(positionOf(company))} />
    </>
  );
}

/** One of a vendor's branches, in a strip that scrolls sideways. */
export function LocationCard(props: Props) {
  const { title, location, label, onPress } = props;
  return (
    <CardFrame onPress={onPress} style={styles.card}>
      <View style={styles.pictureBox}>
        <RemoteImage uri={props.source} style={StyleSheet.absoluteFill} />
        {!!label && <TextLabel title={label} style={styles.label} />}
      </View>
      <View style={styles.texts}>
        <CardTitle title={title} new={props.new} lines={2} onPress={onPress} />
        <CardNote>{location}</CardNote>
      </View>
      {props.extended && <Contacts {...props} />}
    </CardFrame>
  );
}

/**
 * The sizes are worked out once, when the module loads. On a screen 380 wide the card is 228 wide
 * and the picture 0.4 * 380 / 152 * 140 = 140 high. The card does not clip its content, so the
 * picture box rounds its own top corners.
 */
const styles = StyleSheet.create({
  card: {
    width: 0.6 * Constants.width,
    margin: 5,
    borderRadius: 4,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 8px ${Colors.shadow}`,
  },
  pictureBox: {
    height: ((0.4 * Constants.width) / 152) * 140,
    borderTopStartRadius: 4,
    borderTopEndRadius: 4,
    overflow: 'hidden',
  },
  label: { margin: 10 },
  texts: { gap: 2, padding: 10 },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 40,
    paddingHorizontal: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.greyBoarder,
  },
  contactText: { flexShrink: 1, fontSize: Fonts.xxs, color: Colors.positive },
});
