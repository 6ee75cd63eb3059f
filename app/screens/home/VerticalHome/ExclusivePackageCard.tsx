/*
 * Draws a package from the feed as a wide band: the pictures of its activities, then a tile with
 * the price. A press anywhere on the band opens the Package screen, which is given only the
 * package's id. It observes UserStore, through which the price is formatted.
 */
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, Images, RemoteImage, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { listOf } from '@/rules/records';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { PackageItem } from '@/types/feed';

import { GAP, item } from './look';

export const ExclusivePackageCard = observer(function ExclusivePackageCard({ data }: { data: PackageItem }) {
  const { open } = useNav();
  const offer = data.item_data;
  // A package without item_data has no id to open, so nothing is drawn. The price is no part of
  // this check, as it sits on data itself, beside item_data.
  if (!offer) return null;
  return (
    <Touchable
      onPress={() => open('ActivityFlow', { screen: 'Package', params: { package: { id: offer.id } } })}
      style={styles.band}
    >
      <Image aria-hidden source={Images.yellowBubbleEffect.src} resizeMode="cover" style={styles.background} />
      <View style={styles.content}>
        <Text style={item.title}>{t('home.exclusivePackages')}</Text>
        <View style={styles.tiles}>
          {listOf(offer.activities).map((picture, index) => (
            <RemoteImage key={index} uri={picture} style={styles.tile} />
          ))}
          <View style={[styles.tile, styles.offer]}>
            <Text style={styles.onlyFor}>{t('shared.onlyFor')}</Text>
            <Text style={styles.price}>{UserStore.priceText(data.package_new_price, 'asSentTight')}</Text>
          </View>
        </View>
        <Text style={styles.terms}>{t('home.termsApplied')}</Text>
      </View>
    </Touchable>
  );
});

/**
 * Two tiles fit in a row while the gap of 10 stays within the 4% left over. At a window width of
 * 400 the content is 360 wide, and two tiles of 172.8 plus the gap take 355.6. Three pictures and
 * the price tile thus make two rows of two.
 */
const styles = StyleSheet.create({
  band: { marginTop: GAP },
  background: { position: 'absolute', width: '100%', height: '100%' },
  content: { padding: 0.05 * Constants.width },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10, marginBottom: GAP },
  tile: { width: '48%', height: 150, borderRadius: 15, overflow: 'hidden' },
  offer: { alignItems: 'center', justifyContent: 'center', gap: 4, backgroundColor: Colors.light },
  onlyFor: { fontSize: 20, fontWeight: 'bold', color: Colors.dark },
  price: { fontSize: 25, fontWeight: '800', color: Colors.assertive, textAlign: 'center' },
  terms: { fontSize: Fonts.s, color: Colors.dark, textAlign: 'center' },
});
