import type { Package } from '@/types/home';
import type { BundleEntry } from '@/types/purchase';
import type { Amount, ReservationBody } from '@/types/ticket';

import { amountOf, roundMoney } from '../money';
import { splitPrice } from '../money/splitPrice';

/** Bought by a number of packages at one price. Any other package of one activity is bought option by option. */
export const hasOnePrice = ({ mode }: Pick<Package, 'mode'>) => mode === 1;

/** A bundle names no activity of its own; its first one tells its city. */
export const leadingActivityId = ({ activity_id, activities, original_activities }: Package) =>
  activity_id ?? activities?.[0]?.id ?? original_activities?.[0]?.id;

/** "Family - two adults" is a title and a line under it; a name without a dash is the line alone. */
export function splitOptionName(name?: string | null) {
  const whole = name ?? '';
  const dash = whole.indexOf('-');
  return { title: whole.slice(0, Math.max(0, dash)).trim(), detail: whole.slice(dash + 1).trim() };
}

/** A step that is done again keeps its place, and its terms aren't added twice. */
export function withStep(before: { reservations: BundleEntry[]; allTerms: string }, step: BundleEntry, terms: string) {
  const { reservations, allTerms } = before;
  const isRedone = (entry: BundleEntry) => entry.activity_id === step.activity_id;
  return reservations.some(isRedone)
    ? { reservations: reservations.map((entry) => (isRedone(entry) ? step : entry)), allTerms }
    : { reservations: [...reservations, step], allTerms: `${allTerms}-${step.activityName}${terms}` };
}

type Wallet = { balance: number; isTicked: boolean };

/** The tickets of all steps, without their delivery. `toPay` is after the wallet and before points. */
export function bundleTotals(steps: Pick<ReservationBody, 'price_total_sell'>[], discount: Amount, wallet: Wallet) {
  const sum = roundMoney(steps.reduce((total, step) => total + step.price_total_sell, 0));
  const split = splitPrice((sum * (100 - amountOf(discount))) / 100, wallet.balance, wallet.isTicked, 0);
  return { sum, fromWallet: split.wallet, toPay: split.rest };
}

export type BundleTotals = ReturnType<typeof bundleTotals>;

/** What the summary lists of a step: adults and children apart, each with the price of one ticket. */
export const summaryLines = (step: Pick<ReservationBody, 'tavo_details_attributes' | 'rayna_details_attributes'>) =>
  (step.tavo_details_attributes ?? step.rayna_details_attributes ?? [])
    .flatMap(({ activityOptionsName: name, ...line }) => [
      { name: name ?? '', count: line.total_adults, price: line.price_adult, forChildren: false },
      { name: name ?? '', count: line.total_childs, price: line.price_child, forChildren: true },
    ])
    .filter(({ count }) => count > 0);
