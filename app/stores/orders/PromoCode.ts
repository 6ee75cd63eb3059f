import { t } from '@/i18n';
import type { Nav } from '@/services/navigation';
import { wasRefused } from '@/rules/failure';
import { amountOf } from '@/rules/money';
import { latinDigits } from '@/rules/text/digits';
import { Api } from '@/services/api';
import { tell } from '@/services/tell';
import type { PromoReply } from '@/types/payment';
import type { Discount } from '@/types/ticket';

import { Latest } from '../support/Latest';
import { localState } from '../support/state';
import type { TicketsStore } from '../tickets';
import { UserStore } from '../user';

type Accepted = Discount & { code: string };

/** The promo code of one order. Only an accepted code counts, on the screen and in what is sent. */
export class PromoCode {
  readonly state = localState({
    typed: '',
    checking: false,
    plain: null as Accepted | null,
    ofPartner: null as Accepted | null,
  });
  private readonly latest = new Latest();

  /**
   * With a `cart`, as on the older ticket screen, the discount is the cart's: each code replaces the last, a refused
   * one leaves none, and a partner's lowers nothing. `leaveFor` decides when a partner's activity opens.
   */
  constructor(
    private readonly activityId: number,
    private readonly nav: Pick<Nav, 'push'>,
    private readonly cart?: TicketsStore,
    private readonly leaveFor = (elsewhere: () => void) => elsewhere(),
  ) {}

  get accepted() {
    return this.state.plain ?? this.state.ofPartner;
  }

  /** What the order names as its code. */
  get code() {
    return this.accepted?.code ?? '';
  }

  /** On the newer ticket screen only a partner's code can be replaced by another. */
  get isFinal() {
    return !this.cart && !!this.state.plain;
  }

  readonly check = (): void => {
    if (this.isFinal) return;
    const code = latinDigits(this.state.typed).trim();
    void this.latest.run({
      send: () => Api.checkPromoCode(this.activityId, UserStore.account_essentials, code),
      apply: ({ data }) => (data?.partner ? this.acceptOfPartner(code, data) : this.accept(code, data ?? {})),
      // What was accepted stands until the server refuses another code.
      failed: (failure) => (wasRefused(failure) ? this.refuse() : tell(t('reservation.oops'))),
      loading: (checking) => this.state.set({ checking }),
    });
  };

  /** A check that is under way comes to nothing. */
  drop(): void {
    this.latest.drop();
    this.state.set({ checking: false });
  }

  private accept(code: string, { discount, absolute }: PromoReply): void {
    if (discount == null || amountOf(discount) < 0) return this.refuse();
    this.state.set({ typed: code, plain: { code, discount, absolute } });
    this.cart?.set({ discount: { discount, absolute } });
    tell(t('tickets.amount_off', { amount: absolute ? UserStore.priceText(discount, 'asSent') : `${discount}%` }));
  }

  private refuse(): void {
    if (this.cart) {
      this.state.set({ plain: null, ofPartner: null });
      this.cart.set({ discount: null });
    }
    tell(t('tickets.invalid'));
  }

  private acceptOfPartner(code: string, { discount, partner, promo_code_id, activity_id }: PromoReply): void {
    UserStore.editAccount({ promo_code_id });
    void UserStore.saveQuietly();
    this.state.set({ ofPartner: { code, discount: discount ?? 0 } });
    if (activity_id == null) {
      tell(t('tickets.code.title'), t('tickets.code.deals', { partner }));
    } else if (activity_id > 0) {
      this.leaveFor(() => {
        this.nav.push('Activity', { id: activity_id, redirect_to_buy: true });
        tell(t('tickets.code.title'), t('tickets.code.subtitle'));
      });
    }
  }
}
