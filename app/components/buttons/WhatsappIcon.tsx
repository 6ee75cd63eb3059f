/*
 * A floating button that opens a WhatsApp chat for the tenant's city. Each press is first
 * reported, then a link is looked up from the tenant's id and the two configured numbers, and
 * without a link nothing opens.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { whatsAppLink } from '@/rules/links/whatsApp';
import { Segment } from '@/services/analytics';
import { openOutside } from '@/services/openOutside';
import { Images, settings } from '@/theme';
import type { Tenant } from '@/types/city';

import { Icon } from '../kit/Icon';
import { Touchable } from '../kit/Touchable';

const numbers = { uae: settings.uaeWhatsappNumber, saudi: settings.saudiWhatsappNumber };

/**
 * The default report; a caller's `customTracking` replaces it and doesn't add to it. The press
 * doesn't wait for it to finish.
 */
const trackPress = () => void Segment.track('clickedonwhatsappicon');

type Props = { tenant: Pick<Tenant, 'id'>; style?: StyleProp<ViewStyle>; customTracking?: () => void };

/** Floats over the lower corner of its parent and opens a chat with the city's contact number. */
export function WhatsappIcon({ tenant, style, customTracking = trackPress }: Props) {
  function press() {
    // Comes before the lookup, so that a press counts even if no chat opens.
    customTracking();
    const link = whatsAppLink(tenant.id, numbers);
    if (link) openOutside(link);
  }

  return (
    <Touchable aria-label={t('a11y.whatsApp')} onPress={press} style={[styles.button, style]} pressedStyle={null}>
      <Icon icon={Images.whatsapp} size={70} />
    </Touchable>
  );
}

/**
 * `end` puts the button on the left in right-to-left layouts.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 20,
    end: 15,
    zIndex: 10,
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
