import type { Redemption } from '@/types/payment';
import type { EnteredPoints, PointsProgram, Posting, PurchaseKind } from '@/types/purchase';
import type { ReservationBody } from '@/types/ticket';

import { loyaltyKeys } from '../booking/loyalty';
import { twoDecimals } from '../money';

// The requests of the screens that pay by themselves.

/** Nothing is redeemed without a phone, a code and an amount above 0. */
export const isComplete = (entered?: EnteredPoints | null): entered is EnteredPoints =>
  !!entered?.phone && !!entered.otp && Number(entered.amount) > 0;

/** Points pay no more than the total that shows. */
export const pointsWorth = ({ amount }: EnteredPoints, total: number) => Math.min(Number(amount), total);

/** Qitaf takes the number without "+966", and the amount as it was typed unless that is too much. */
export const qitafRequest = ({ phone, otp, amount }: EnteredPoints, total: number) => ({
  phoneNumber: phone.slice('+966'.length),
  otp,
  amount: Number(amount) > total ? total : amount,
});

export function mokafaaRequest(entered: EnteredPoints, total: number, kind: PurchaseKind) {
  const worth = pointsWorth(entered, total);
  return { phoneNumber: entered.phone, otp: entered.otp, amount: kind === 'package' ? twoDecimals(worth) : worth };
}

/** How the loyalty block stands at the press, and the phone that pays. */
export type Stamp = {
  deviceId: string;
  program: PointsProgram | null;
  /** The programme whose panel shows: none once the order has been emptied, although `program` stays. */
  panel: PointsProgram | null;
  earns: boolean;
  redemption: Redemption | null;
};

const keysOf = (program: PointsProgram | null, redemption: Redemption | null) =>
  redemption ? loyaltyKeys(redemption.program, redemption.transactionId, redemption.phone) : loyaltyKeys(program, null);

/** A body may have been built before its points were given back, so its own partner record counts for nothing. */
function stamped(body: ReservationBody, { deviceId, program, redemption }: Stamp): ReservationBody {
  const order = Object.fromEntries(Object.entries(body).filter(([key]) => !key.endsWith('_partner_attributes')));
  return { ...(order as ReservationBody), ...keysOf(program, redemption), device_id: deviceId };
}

export const ticketsRequest = (body: ReservationBody, stamp: Stamp): ReservationBody => ({
  ...stamped(body, stamp),
  loyalty_earn: stamp.earns,
});

/** The points stand beside the bodies. A single activity's body repeats them; a bundle's bodies stay as they are. */
export function packagesRequest(request: NonNullable<Posting['package']>, kind: PurchaseKind, stamp: Stamp) {
  const { reservations_list: bodies } = request;
  const { loyalty_program, ...partner } = keysOf(stamp.panel, stamp.redemption);
  return {
    ...request,
    reservations_list: kind === 'bundle' ? bodies : bodies.map((body) => stamped(body, stamp)),
    loyalty_earn: stamp.earns,
    ...(loyalty_program && { loyalty_program }),
    ...partner,
    device_id: stamp.deviceId,
  };
}
