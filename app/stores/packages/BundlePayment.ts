/*
 * Sells the steps of a bundle in one payment, partly or wholly from the wallet if the customer
 * ticks it. Totals are worked out from the steps, the package discount and the balance until a
 * press posts them. From then on, while the purchase is locked, the getters answer from the bill
 * that was agreed. The screen calls `open` first and runs the clean-up it returns.
 */
import { bundleTotals, type BundleTotals } from '@/rules/booking/packages';
import { openPaymentPage } from '@/services/destinations';
import type { Nav } from '@/services/navigation';
import type { Posting } from '@/types/purchase';
import type { RouteParams } from '@/types/routes';

import { dataState } from '../data/state';
import { Buyer, tellProblem } from '../orders';
import { Purchase } from '../payments';
import { localState } from '../support/state';
import { accountSync } from '../user/account';
import { walletBalance } from '../user/balance';
import { user } from '../user/state';
import { wallet } from '../user/wallet';

const WALLET_COUNTRIES = ['AE', 'SA'];

type Bill = { totals: BundleTotals; usesWallet: boolean };

/** One payment for all the steps of a bundle. */
export class BundlePayment {
  readonly buyer = new Buyer();
  readonly purchase: Purchase;
  readonly steps = dataState.reservations;
  readonly terms = dataState.allTerms;
  private readonly state = localState({
    isWalletTicked: false,
    /** What was posted. A balance that arrives during the payment, or after it, must not change that. */
    agreed: null as Bill | null,
  });

  constructor(
    private readonly bundle: RouteParams['SummaryPackages'],
    nav: Pick<Nav, 'open'>,
  ) {
    this.purchase = new Purchase({
      kind: 'bundle',
      // These are functions so that the purchase reads the figures of the moment it asks, not
      // those at construction.
      basket: () => ({ activityId: this.steps[0]?.activity_id ?? 0, bodies: this.steps, price: this.totals.sum }),
      total: () => this.totals.toPay,
      usesWallet: () => this.usesWallet,
      openPage: (params) => openPaymentPage(nav, params),
    });
  }

  /** For the screen's effect. Answers its clean-up. */
  readonly open = (): (() => void) => {
    // Not awaited: the purchase opens at once and the balance may arrive later.
    if (accountSync.isLoggedIn) void wallet.getPaymentInfoAndWallet();
    return this.purchase.open();
  };

  get offersWallet(): boolean {
    const hasCredit = WALLET_COUNTRIES.includes(user.account.tenant.country_code ?? '') && walletBalance() > 0;
    // A wallet that paid may now be empty, so the agreed bill keeps the option visible.
    return this.fixedBill?.usesWallet || hasCredit;
  }

  get usesWallet(): boolean {
    // An agreed `false` has to count as well, which is why this is `??` and not `||`.
    return this.fixedBill?.usesWallet ?? (this.offersWallet && this.state.isWalletTicked);
  }

  get totals(): BundleTotals {
    const credit = { balance: walletBalance(), isTicked: this.usesWallet };
    return this.fixedBill?.totals ?? bundleTotals(this.steps, this.bundle.packageDiscount, credit);
  }

  get problem() {
    return this.buyer.contactProblem('bundle') ?? this.buyer.termsProblem(true);
  }

  readonly toggleWallet = (): void => {
    if (!this.purchase.isLocked) this.state.set({ isWalletTicked: !this.state.isWalletTicked });
  };

  readonly makeReservation = async (): Promise<void> => {
    const { problem, purchase } = this;
    if (purchase.isLocked || this.steps.length === 0) return;
    if (tellProblem(problem)) return;
    // Clears the bill of an earlier attempt. Otherwise `posting` could read those old figures once
    // the purchase is locked.
    this.state.set({ agreed: null });
    return purchase.buy({ signUp: () => this.buyer.signUpGuest(), next: () => this.posting() });
  };

  private get fixedBill() {
    // Once the lock is off, for instance for another attempt, the figures are live again.
    return this.purchase.isLocked ? this.state.agreed : null;
  }

  private posting(): Posting {
    const { totals, usesWallet } = this;
    const { contact } = this.buyer;
    this.state.set({ agreed: { totals, usesWallet } });
    return {
      package: {
        reservations_list: this.steps.map((step) => ({ ...step, ...contact })),
        package_id: this.bundle.packageID,
        email: contact.email,
        phone: contact.phone,
        use_wallet: usesWallet,
      },
      fromWallet: totals.fromWallet,
      onPaid: () => this.state.set({ agreed: { totals, usesWallet } }),
    };
  }
}
