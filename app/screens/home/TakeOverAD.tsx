/*
 * Shows an advert over the home screen, with its picture, title, description and one button. The
 * advert comes whole from the route parameters, and getDeal decides from its fields where the
 * button leads.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, ImageModal, SingleLineButton, Text } from '@/components';
import { t } from '@/i18n';
import { openActivity } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';
import { linkAddress } from '@/rules/links/webAddress';
import { openOutside } from '@/services/openOutside';

export default function TakeOverAD({ route }: ScreenProps<'TakeOverAd'>) {
  const nav = useNav();
  const advert = route.params.data;

  function getDeal() {
    // A usable web address wins over the activity id, and an advert with neither just closes the
    // modal. One with both a ticket link and an id therefore opens the link.
    const address = linkAddress(advert.ticket_url);
    // The description is nulled after the spread, so the advert's own text does not travel on as
    // the activity's.
    if (address) openOutside(address);
    else if (advert.id) openActivity(nav, { ...advert, id: advert.id, description: null });
    else nav.goBack();
  }

  return (
    <ImageModal image={advert.image_url} testID="DealOfDay" close={nav.goBack}>
      <View style={styles.body}>
        <Text role="heading" style={styles.title}>
          {advert.title}
        </Text>
        <Text style={styles.description}>{advert.description}</Text>
        <SingleLineButton title={t('activity.get_deal')} onPress={getDeal} />
      </View>
    </ImageModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 8, padding: 20 },
  title: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.assertive, textAlign: 'center' },
  description: { marginBottom: 12, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
});
