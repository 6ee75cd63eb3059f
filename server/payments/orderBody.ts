import { isDeepStrictEqual } from 'node:util';

import { z } from 'zod';

const id = z.union([z.number(), z.string()]).nullish();
const text = z.string().nullish();
const count = z.number().int().min(0);

const line = z.looseObject({
  total_adults: count,
  total_childs: count,
  price_group_row_id: id,
  rayna_id: id,
  tickable_id: id,
  tickable_type: text,
  rayna_time_slot_id: id,
});

const partnerRecord = z.object({ transaction_id: z.string(), user_phone_number: text }).optional();

/** They stand in a reservation's body, and beside the list of a package's bodies. */
const paymentKeys = z.object({
  email: text,
  device_id: text,
  use_wallet: z.boolean().optional(),
  payment_gateway: z.union([z.literal(1), z.literal('tamara')]).nullish(),
  checkout_payment_token: text,
  checkout_save_payment: z.union([z.boolean(), z.enum(['true', 'false'])]).optional(),
  checkout_customer_id: text,
  checkout_last4: text,
  checkout_cvv: text,
  checkout_payment_channel: z.literal('stcpay').optional(),
  checkout_stc_number: text,
  tamara_phone: text,
  tamara_instalments: z.number().nullish(),
  apple_pay_token_data: z.looseObject({ data: z.string(), signature: z.string() }).nullish(),
  qitaf_partner_attributes: partnerRecord,
  alrajhi_partner_attributes: partnerRecord,
  mobily_partner_attributes: partnerRecord,
  merit_partner_attributes: partnerRecord,
});

export const ticketOrder = z.looseObject({
  ...paymentKeys.shape,
  activity_id: z.number(),
  partner: z.enum(['tavo', 'rayna', 'booking_platform']),
  status: z.literal('to_be_defined'),
  reservation_date: z
    .string()
    .regex(/^\d\d-\d\d-\d{4}$/)
    .nullable(),
  time: text,
  slot_id: id,
  persons: count,
  comment: text,
  tavo_details_attributes: z.array(line).optional(),
  rayna_details_attributes: z.array(line).optional(),
  booking_platform_details_attributes: z.array(line).optional(),
});

export const tableOrder = z.looseObject({
  activity_id: z.number(),
  partner: z.literal('reserve_out'),
  status: text,
  reservation_date: text,
  time: text,
  persons: z.coerce.number(),
});

/** They name the card that pays. For a package only its own count; the other ways may stand in its bodies alone. */
const cardKeys = [
  'checkout_payment_token',
  'checkout_customer_id',
  'checkout_last4',
  'checkout_cvv',
  'apple_pay_token_data',
] as const;

export const packageOrder = z
  .looseObject({
    ...paymentKeys.shape,
    package_id: z.number(),
    package_quantities: count.nullish(),
    reservations_list: z.array(ticketOrder).min(1),
  })
  .refine(
    (offer) =>
      offer.reservations_list.every((body) =>
        cardKeys.every((key) => !body[key] || isDeepStrictEqual(body[key], offer[key])),
      ),
    'A body names a card that its package doesn’t',
  );

export type PaymentKeys = z.output<typeof paymentKeys>;
export type TicketOrder = z.output<typeof ticketOrder>;
export type TableOrder = z.output<typeof tableOrder>;

// A device's id is sixteen hexadecimal figures, and now and then all of them are digits.
const butDeviceId = (key: string, value: unknown) => (key === 'device_id' ? undefined : value);

/** Card numbers go to the gateway; one that reaches this server is a leak. */
export const holdsCardNumber = (body: unknown) => /[":]\d(?: ?\d){14,18}[",}]/.test(JSON.stringify(body, butDeviceId));
