/*
 * Checks the typed promo code of one activity through the API and keeps the outcome in state. A
 * reply that names a partner goes to acceptOfPartner, any other to accept, and both fill accepted.
 * That field then decides, through isFinal, whether check may run again.
 */
import { t } from '@/i18n';
import type { Nav } from '@/services/navigation';
import { alert } from '@/platform/alert';
import { amountOf } from '@/rules/money';
import { Api } from '@/services/api';
import { UserStore } from '@/stores';
import { Latest } from '@/stores/support/Latest';
import { localState } from '@/stores/support/state';
import type { PromoReply } from '@/types/payment';
import type { Discount } from '@/types/ticket';

type Accepted = Discount & { code: string; ofPartner: boolean };

/** The promo code of one order. Only an accepted code counts, on the screen and in what is sent. */
export class PromoCode {
  readonly state = localState({ typed: '', checking: false, accepted: null as Accepted | null });
  private readonly latest = new Latest();

  constructor(
    private readonly activityId: number,
    private readonly nav: Nav,
  ) {}

  /** A partner's code can still be replaced by another; any other stays until the screen closes. */
  get isFinal() {
    // Before a code is accepted the left side is undefined, which is not false, so check stays
    // open.
    return this.state.accepted?.ofPartner === false;
  }

  readonly check = (): void => {
    if (this.isFinal) return;
    // Read once, so that typing during the request can't change which code is recorded as
    // accepted.
    const code = this.state.typed;
    void this.latest.run({
      send: () => Api.checkPromoCode(this.activityId, UserStore.account_essentials, code),
      apply: ({ data }) => (data.partner ? this.acceptOfPartner(code, data) : this.accept(code, data)),
      failed: () => alert(t('tickets.invalid')),
      loading: (checking) => this.state.set({ checking }),
    });
  };

  /** A check that is under way comes to nothing. */
  drop(): void {
    this.latest.drop();
    this.state.set({ checking: false });
  }

  private accept(code: string, { discount, absolute }: PromoReply): void {
    // Throws before anything is written, so a code without a discount leaves the state as it was.
    if (!discount || amountOf(discount) <= 0) throw new Error('The code gives no discount');
    this.state.set({ typed: code, accepted: { code, discount, absolute, ofPartner: false } });
    // With a discount of 10 the text gets 10 and the currency if absolute is set, otherwise 10%.
    alert(t('tickets.amount_off', { amount: absolute ? `${discount} ${UserStore.currency}` : `${discount}%` }));
  }

  private acceptOfPartner(code: string, { discount, partner, promo_code_id, activity_id }: PromoReply): void {
    UserStore.editAccount({ promo_code_id });
    this.state.set({ accepted: { code, discount: discount ?? 0, ofPartner: true } });
    // Null and undefined both land here. An id of 0 or less matches neither branch, so the code is
    // accepted without a message.
    if (activity_id == null) {
      alert(t('tickets.code.title'), t('tickets.code.deals', { partner }));
    } else if (activity_id > 0) {
      this.nav.push('Activity', { id: activity_id, redirect_to_buy: true });
      alert(t('tickets.code.title'), t('tickets.code.subtitle'));
    }
  }
}
