/*
 * Presents one deal over its picture, with a button to get it. The deal comes complete in the
 * route's params, so nothing is loaded. The button reports the press and then leads either to an
 * address outside the app or to the deal's own page inside it.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, ImageModal, SingleLineButton, Text } from '@/components';
import { t } from '@/i18n';
import { openActivity } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';
import { linkAddress } from '@/rules/links/webAddress';
import { Segment } from '@/services/analytics';
import { openOutside } from '@/services/openOutside';
import { UserStore } from '@/stores';

export default function DealModal({ route }: ScreenProps<'DealModal'>) {
  const nav = useNav();
  // Read without a fallback: the route has to be opened with a deal, or drawing fails.
  const { deal } = route.params;

  // The report goes first and isn't awaited. `||` turns a price of 0, '' or undefined into '-',
  // while 50 stays 50.
  function getDeal() {
    void Segment.track('dealOfTheDayClicked', {
      activity_name: deal.name,
      activity_id: deal.id,
      vendor_name: deal.location_name,
      price: deal.price || '-',
      currency: UserStore.currency,
    });
    // The choice rests on what `linkAddress` returns, not on `ticket_url` itself. Without an
    // address the deal is opened as an activity, so it needs the fields that `openActivity` reads.
    const address = linkAddress(deal.ticket_url);
    if (address) openOutside(address);
    else openActivity(nav, deal);
  }

  return (
    <ImageModal image={deal.attachment_large} testID="DealOfDay" close={nav.goBack}>
      <View style={styles.body}>
        <Text role="heading" style={styles.title}>
          {deal.title}
        </Text>
        <Text style={styles.subtitle}>{deal.subtitle}</Text>
        <SingleLineButton title={t('activity.get_deal')} onPress={getDeal} />
        {!!deal.footnote && <Text style={styles.footnote}>{deal.footnote}</Text>}
      </View>
    </ImageModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 8, padding: 20 },
  title: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.assertive, textAlign: 'center' },
  subtitle: { marginBottom: 12, fontSize: 20, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  footnote: { fontSize: Fonts.xs, color: Colors.dark, opacity: 0.5, textAlign: 'center' },
});
