import type { SavedCard } from '../../app/types/account';
import type { LoyaltyProgram } from '../../app/types/payment';
import type { Translated } from '../support/http';
import type { World } from '../world';

export type Source = 'wallet' | 'card' | 'points' | 'carrier' | 'instalments';

/** One debit of a paid payment. `paymentId` is the id that the app was given: a reservation's or a package's. */
export type LedgerEntry = { paymentId: number; userId: number | null; source: Source; amount: number };

/** A member or guest, or only a phone. */
export type Owner = { userId: number | null; deviceId: string | null };

export type IssuedTicket = { id: number; name: Translated; kind: string; code: string; used: boolean };

export type Booking = Owner & {
  id: number;
  activityId: number;
  partner: string;
  status: string;
  /** "YYYY-MM-DD". */
  date: string | null;
  time: string | null;
  createdAt: string;
  price: number;
  persons: number;
  /** The places that it takes once it is paid. */
  places: { slotId: number; persons: number }[];
  /** Shown once the booking is confirmed. */
  tickets: IssuedTicket[];
  /** The body as it was posted, without its payment keys. */
  order: Record<string, unknown>;
  shareKey?: string;
};

export type Card = Required<Omit<SavedCard, 'id' | 'customer_id'>>;

export type Payment = Owner & {
  id: number;
  purpose: 'reservation' | 'package' | 'topUp';
  /** Null until it is paid or declined. */
  status: 'paid' | 'declined' | null;
  bookingIds: number[];
  currency: string;
  wallet: number;
  points?: { transactionId: string; amount: number };
  rest: { source: Source; amount: number };
  /** The secret in the address of its page, if it has one. */
  pageKey?: string;
  cardToSave?: Card;
  /** The reward game's discount that it uses up. */
  prizeId?: number;
};

export type HeldPoints = { id: string; program: LoyaltyProgram; amount: number; status: 'held' | 'spent' | 'reversed' };

/** A programme's code that was sent and not used yet. Mobily's gets its amount with the chosen option. */
export type SentCode = { program: LoyaltyProgram; phone: string; token: string; amount?: number };

export type WalletLog = { userId: number; description: Translated; amount: number; created_at: string };

const sampleCard = (id: number, scheme: string, last4: string): SavedCard => ({
  id,
  customer_id: 'cus_501',
  type: 'card',
  scheme,
  last4,
  expiry_month: 12,
  expiry_year: new Date().getFullYear() + 3,
});

export const createPayments = () => ({
  lastId: 7000,
  all: [] as Payment[],
  /** By user id. */
  cards: { 501: [sampleCard(31, 'Visa', '4242'), sampleCard(32, 'Mastercard', '0002')] } as Record<number, SavedCard[]>,
  /** What the gateway has given out and nobody has paid with yet. */
  cardTokens: new Map<string, Card>(),
  sentCodes: [] as SentCode[],
  redemptions: [] as HeldPoints[],
  walletLogs: [
    {
      userId: 501,
      description: { en: 'Welcome gift', ar: 'هدية ترحيبية' },
      amount: 30,
      created_at: new Date(Date.now() - 12 * 86_400_000).toISOString(),
    },
  ] as WalletLog[],
  usedCoupons: [] as { userId: number; code: string }[],
  baskets: [] as unknown[],
});

export const nextId = (world: World) => ++world.payments.lastId;

export const rounded = (amount: number) => Math.round(Number((amount * 100).toFixed(6))) / 100;
