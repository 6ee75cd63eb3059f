/*
 * Shows packages as a strip of picture cards, where the `mode` of a package decides which screen
 * of the activity flow a tap opens.
 */
import { StyleSheet } from 'react-native';

import { Constants, Touchable } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import type { Package } from '@/types/home';

import { CardStrip } from '../CardStrip';
import { Cover } from '../Cover';
import { feedLook } from '../feedParts';

function PackageCard({ data }: { data: Package }) {
  const { open } = useNav();
  // Renamed to the camel-case keys that the details screen is given.
  const { id, activity_id: activityId, package_price: packagePrice } = data;

  function select() {
    // This branch passes just the package's id; the other one passes the whole record along with
    // the ids and price.
    if (data.mode === 0) {
      return open('ActivityFlow', { screen: 'PackagesScreen', params: { package: { id }, id: undefined } });
    }
    open('ActivityFlow', {
      screen: 'SimplePackageDetails',
      params: { package: { data, id, activityId, packagePrice } },
    });
  }

  // The card shows only a picture, so it needs a spoken label. An empty title falls through to the
  // name, and an empty name to the general word.
  return (
    <Touchable
      aria-label={data.title || data.name || t('home.packages')}
      onPress={select}
      style={[feedLook.card, styles.card]}
    >
      <Cover of={data} style={styles.picture} />
    </Touchable>
  );
}

export function PackageSlider({ data }: { data: readonly Package[] }) {
  return <CardStrip data={data} first={3} draw={(entry) => <PackageCard data={entry} />} />;
}

/**
 * On a screen 400 wide the card is 200 wide and its picture 160 high.
 */
const styles = StyleSheet.create({
  card: { width: 0.5 * Constants.width, margin: 5, borderRadius: 8 },
  picture: { height: (Constants.width / 1350) * 540, borderRadius: 8 },
});
