/*
 * Draws the upper part of a package's page when its activity is a deal: name, prices, deal text,
 * terms, options, description and film. The activity supplies the texts and options, the package
 * the prices and the mode. Options pass through `listedOptions`, which gives each its key and
 * discount. Nothing here changes a store or opens a screen.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  Colors,
  Film,
  FoldedTerms,
  Fonts,
  Icon,
  Images,
  MEDIA_HEIGHT,
  OptionPrice,
  ReadMoreText,
  Text,
} from '@/components';
import { t } from '@/i18n';
import { listedOptions, type ListedOption } from '@/rules/activity/details';
import { termsOf } from '@/rules/booking/options';
import { hasOnePrice } from '@/rules/booking/packages';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';
import type { Package } from '@/types/home';

import { PricePair } from '../shared/PricePair';

/**
 * Despite its name it has no press handler: it shows an option's name, its description if there is
 * one, and its price when the package's mode is 2.
 */
function PackageBookButton({ option, packageData }: { option: ListedOption; packageData: Package }) {
  const { entry, percentOff } = option;
  // Tested against undefined and not for truth, so a discount of 0 still gives a text. A
  // `percentOff` of 25 gives "25%" followed by the translated word.
  const sale = percentOff === undefined ? undefined : `${percentOff}% ${t('shared.amount.off')}`;
  return (
    <View style={styles.option}>
      <View style={styles.row}>
        <Text style={[styles.wide, styles.bold]}>{entry.name}</Text>
        {packageData.mode === 2 && <OptionPrice item={entry} sale={sale} />}
      </View>
      {!!entry.description && <Text style={styles.small}>{entry.description}</Text>}
    </View>
  );
}

type Props = { activity: Activity; packageData: Package };

/** The top of a package whose activity is a deal on our own or the supplier's tickets. It only informs. */
export const PackageTavoDealDetail = observer(function PackageTavoDealDetail({ activity, packageData }: Props) {
  const terms = termsOf(activity);
  // The description comes as a list of paragraphs. A missing list gives undefined and an empty one
  // gives '', and both leave the block below out.
  const description = activity.description?.join('\n');
  // The two package prices appear only if `hasOnePrice` holds for the package. They are stacked,
  // which leaves the flexible "limited" text beside them more width.
  return (
    <View style={styles.block}>
      <Icon icon={Images.deal} style={styles.ribbon} />
      <View style={styles.row}>
        <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={[styles.wide, styles.name]}>
          {activity.name}
        </Text>
        <Icon icon={Images.logo} style={styles.logo} />
      </View>
      <View style={styles.row}>
        <Text style={[styles.wide, styles.limited]}>{t('tickets.limited')}</Text>
        {hasOnePrice(packageData) && (
          <PricePair
            stacked
            before={UserStore.priceText(packageData.old_price, 'asSent')}
            now={UserStore.priceText(packageData.package_price, 'asSent')}
          />
        )}
      </View>
      <Text style={styles.bold}>{activity.deal_info}</Text>
      {!!terms && <FoldedTerms html={terms} />}
      <View style={styles.options}>
        {listedOptions(activity).map((option) => (
          <PackageBookButton key={option.key} option={option} packageData={packageData} />
        ))}
      </View>
      {!!description && <ReadMoreText text={description} />}
      <Film link={activity.youtube_url} />
    </View>
  );
});

/**
 * The ribbon hangs over the pictures: with an image 50 high its top is -50 + 10 = -40, so the last
 * 10 reach into the block. The list draws the top line and each option the line below itself, so
 * two options show three lines, and an empty list still shows one.
 */
const styles = StyleSheet.create({
  block: { gap: 12, marginTop: MEDIA_HEIGHT, padding: 15, backgroundColor: Colors.light },
  ribbon: { position: 'absolute', top: -Images.deal.h + 10, start: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  wide: { flex: 1 },
  name: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  logo: { width: 58, height: 24 },
  limited: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.orange },
  bold: { fontSize: Fonts.m, lineHeight: 22, fontWeight: 'bold', color: Colors.dark },
  small: { fontSize: Fonts.xs, color: Colors.royal },
  options: { borderTopWidth: 1, borderColor: Colors.stable },
  option: { gap: 6, paddingVertical: 12, borderBottomWidth: 1, borderColor: Colors.stable },
});
