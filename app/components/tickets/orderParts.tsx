/*
 * Holds the pieces that booking screens are put together from: a titled section, the card of the
 * booked activity and the footer's row of buttons. They take their content from props; the footer
 * also reads the account's city to decide on the chat.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { isCityIn, type CityGroup } from '@/rules/cityGroups';
import { UserStore, type Order, type Purchase } from '@/stores';

import { WhatsappIcon } from '../buttons/WhatsappIcon';
import { ActivityResult } from '../cards/ActivityResult';
import { Text } from '../kit/Text';
import { orderLook as look } from './orderLook';

/**
 * The double negation matters for an empty title: it gives false, where a bare empty string would
 * land in the View outside a Text.
 */
export function OrderSection({ title, children }: PropsWithChildren<{ title?: string }>) {
  return (
    <View style={look.section}>
      {!!title && (
        <Text role="heading" style={look.title}>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

type ActivityProps = { order: Pick<Order, 'activity'>; leaveFor?: Purchase['leaveFor'] };

/** The activity that is being booked, without labels or a button to buy. */
export const OrderActivity = observer(function OrderActivity({ order, leaveFor }: ActivityProps) {
  // The overrides come after the spread, so they win in the copy while the order's own activity
  // stays unchanged.
  return (
    <ActivityResult
      activity={{ ...order.activity, book_now: null, categories: [], ages: [] }}
      mode="packages"
      leaveFor={leaveFor}
      last
    />
  );
});

type BuyRowProps = PropsWithChildren<{ chatIn: CityGroup }>;

/** A footer's buttons, with the chat beside them: floating over the list, it would hide the steppers and the total. */
export const BuyRow = observer(function BuyRow({ chatIn, children }: BuyRowProps) {
  const { tenant } = UserStore.account;
  return (
    <View style={look.row}>
      <View style={styles.buttons}>{children}</View>
      {isCityIn(chatIn, tenant.id) && <WhatsappIcon tenant={tenant} style={styles.chat} />}
    </View>
  );
});

/**
 * Scaling doesn't alter the layout: the icon is drawn at about 43 by 38 but still takes 52 by 46
 * in the row.
 */
const styles = StyleSheet.create({
  buttons: { flex: 1 },
  chat: { position: 'relative', bottom: 0, end: 0, width: 52, height: 46, transform: [{ scale: 0.82 }] },
});
