/*
 * Draws the header block of a deal, from the headline with its promo code down to the action
 * buttons. Several rows appear only when their field is filled. The props are passed on whole to
 * ActionButtons, so its callbacks go through here untouched. ShareCard keeps the open state of its
 * modal to itself, and DealNotes works out the discount badge and the cashback line.
 */
import { observer } from 'mobx-react-lite';
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ActionButtons,
  Colors,
  DealsCardB,
  DownloadButton,
  Film,
  FoldedTerms,
  Fonts,
  Headline,
  Icon,
  IconLabel,
  Images,
  MEDIA_HEIGHT,
  ModernModal,
  ReadMoreText,
  ShareActivity,
  Text,
} from '@/components';
import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { wholeCashback } from '@/rules/activity/cards';
import { bestDiscountOf } from '@/rules/activity/deal';
import { listedOptions } from '@/rules/activity/details';
import { useNav } from '@/services/navigation';
import { DataStore, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { buyOption } from '../shared/booking';
import { InstalmentLine } from '../shared/ticketNotes';
import { BookButtons } from './BookButtons';

/**
 * Whatever ActionButtons takes, plus the ages text for the headline. This is what allows the props
 * to be spread on to that component.
 */
type Props = ComponentProps<typeof ActionButtons> & { ages: string };

/** The header block of a deal on our own or the supplier's tickets. It leaves room for the pictures above it. */
export const TavoDealDetail = observer(function TavoDealDetail(props: Props) {
  const { activity, ages } = props;
  const nav = useNav();
  // An empty list joins to an empty string, so it hides the description just as a missing list
  // does.
  const description = activity.description?.join('\n');
  // Only the first tour item's terms are shown. Without tour items this is undefined and the fold
  // is left out.
  const terms = activity.tour_items?.[0]?.terms_and_conditions;
  const code = activity.promo_code?.code;
  // The instalment line needs the activity's own flag and the store's setting as well. The setting
  // is compared with the text 'true', so a boolean true would not pass.
  return (
    <View style={styles.block}>
      <Icon icon={Images.deal} style={styles.corner} />
      <View style={styles.body}>
        <Headline activity={activity} ages={ages}>
          {!!code && <IconLabel title={`${t('activity.Code')}:${code}`} color={Colors.orange} />}
        </Headline>
        {activity.use_tamara && DataStore.enableTamara === 'true' && <InstalmentLine />}
        {activity.allow_sharing && <ShareCard activity={activity} />}
        <DealNotes activity={activity} />
        {!!terms && <FoldedTerms html={terms} />}
        <BookButtons
          options={listedOptions(activity)}
          onPress={(timeOption) => buyOption(nav, activity, timeOption)}
          style={styles.options}
        />
        {!!description && <ReadMoreText text={description} />}
        <DownloadButton activity={activity} />
        <Film link={activity.youtube_url} />
      </View>
      <ActionButtons {...props} />
    </View>
  );
});

/**
 * The card and the modal it opens. One close function serves the share form and both ways of
 * leaving the modal, so the state ends up false however it is left.
 */
function ShareCard({ activity }: { activity: Activity }) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <View>
      <DealsCardB onPressSeeMore={() => setOpen(true)} />
      <ModernModal
        modalVisible={isOpen}
        ContentModal={<ShareActivity activity={activity} onClose={close} />}
        onClose={close}
        onRequestClose={close}
      />
    </View>
  );
}

/**
 * Words the saving: an amount of 20 with percentage set becomes "20%", and without it the amount
 * is written as a price by UserStore.
 */
function badgeText({ amount, percentage }: { amount: number; percentage: boolean }) {
  const saving = percentage ? `${amount}%` : UserStore.priceText(amount, 'asSent');
  // Right to left, a single phrase carries the whole meaning and the saving follows it. Left to
  // right, the saving stands between two separate texts.
  if (direction.isRTL) return `${t('shared.amount.up_to_discount').toUpperCase()} ${saving} `;
  return `${t('shared.amount.up_to').toUpperCase()} ${saving} ${t('shared.amount.off').toUpperCase()}`;
}

/**
 * The badge depends on a discount being found, while the text beside it is shown either way.
 */
const DealNotes = observer(function DealNotes({ activity }: { activity: Activity }) {
  const best = bestDiscountOf(activity);
  // null stands for no cashback to show: the row below is tested against null and not for
  // truthiness.
  const cashback = wholeCashback(activity.cashback);
  return (
    <View style={styles.notes}>
      <View style={styles.offer}>
        {best && <Text style={styles.badge}>{badgeText(best)}</Text>}
        <Text style={styles.limited}>{t('tickets.limited')}</Text>
      </View>
      {cashback !== null && (
        <View style={styles.offer}>
          <Icon icon="largeWallet" size={20} />
          <Text style={styles.cashback}>{t('activity.cashback', { cashback, currency: UserStore.currency })}</Text>
        </View>
      )}
      <Text style={styles.deal}>{activity.deal_info}</Text>
    </View>
  );
});

/**
 * The top margin keeps MEDIA_HEIGHT free for the pictures. The corner icon is placed from the
 * block's upper edge: with an h of 50 its top is -40, so it rises 40 over the pictures and
 * overlaps the block by 10.
 */
const styles = StyleSheet.create({
  block: { marginTop: MEDIA_HEIGHT, backgroundColor: Colors.light },
  corner: { position: 'absolute', top: -Images.deal.h + 10, start: 10 },
  body: { gap: 12, padding: 15 },
  notes: { gap: 8 },
  offer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: Fonts.s,
    fontWeight: 'bold',
    color: Colors.light,
    backgroundColor: Colors.orange,
  },
  limited: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.orange },
  cashback: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.titleText },
  deal: { fontSize: Fonts.m, lineHeight: 22, fontWeight: 'bold', color: Colors.dark },
  options: { borderTopWidth: 1, borderColor: Colors.stable },
});
