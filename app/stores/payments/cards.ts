import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { cardAfter } from '@/rules/payment/card';
import { digitsOf } from '@/rules/text/digits';
import { Api } from '@/services/api';
import { tellWhy } from '@/services/tell';

import { accountSync } from '../user/account';
import { editAccount, user } from '../user/state';
import { isLocked, asValue, withLock } from './lock';
import { isNewer, payments } from './state';

const savedCards = () => user.account.payment_informations;

function removeCard(cardId: number) {
  return withLock('removingCard', async ({ wait }) => {
    const { failure } = await wait(asValue(Api.deleteSavedCardRequest(cardId, accountSync.account_essentials)));
    if (failure) return tellWhy(t('newTicketCheckout.Failed'), failure);
    if (cards.selectedCard?.id === cardId) {
      payments.set({ chosenCardId: cardAfter(savedCards(), cardId)?.id ?? null, typedCvv: null });
    }
    editAccount({ payment_informations: savedCards().filter(({ id }) => id !== cardId) });
  });
}

export const cards = {
  /** The saved cards while there are any and the form wasn't asked for. */
  get cardChoice(): 'saved' | 'new' {
    return savedCards().length > 0 && !payments.wantsNewCard ? 'saved' : 'new';
  },

  /** The newer checkout starts on the first card, the older on none. */
  get selectedCard() {
    return savedCards().find(({ id }) => id === payments.chosenCardId) ?? (isNewer() ? savedCards()[0] : undefined);
  },

  /** What the selected card's CVV field shows. It empties once it is posted, and never goes with another card. */
  get cvv(): string {
    const { typedCvv } = payments;
    return typedCvv && typedCvv.cardId === cards.selectedCard?.id ? typedCvv.text : '';
  },

  setCardChoice(choice: 'saved' | 'new') {
    if (!isLocked()) payments.set({ wantsNewCard: choice === 'new', typedCvv: null, isCardInvalid: false });
  },

  selectCard(cardId: number) {
    if (!isLocked() && cardId !== cards.selectedCard?.id) payments.set({ chosenCardId: cardId, typedCvv: null });
  },

  setCvv(text: string) {
    const card = cards.selectedCard;
    if (card && !isLocked()) payments.set({ typedCvv: { cardId: card.id, text: digitsOf(text).slice(0, 3) } });
  },

  get savesCard() {
    return !!payments.saveSwitch;
  },

  setSavesCard(saveSwitch: boolean) {
    if (!isLocked()) payments.set({ saveSwitch });
  },

  /** For the card form, as it is typed into. From then on it stays, also when saved cards arrive. */
  noteCardTyped(isCardInvalid: boolean) {
    payments.set({ isCardInvalid, wantsNewCard: true });
  },

  /** Asks first. After the selected card the next one is selected; after the last one the form shows. */
  deleteSavedCard(cardId: number) {
    if (isLocked()) return;
    const [title, question, cancel, ok] = isNewer()
      ? [
          t('newPayment.saveCard.deleteCard'),
          t('newPayment.saveCard.deleteConfirm'),
          t('shared.cancel'),
          t('shared.ok'),
        ]
      : ['Delete Card', 'Do you want to delete this card?', t('shared.cancel'), t('shared.ok').toUpperCase()];
    alert(title, question, [
      { text: cancel, style: 'cancel' },
      { text: ok, onPress: () => void removeCard(cardId) },
    ]);
  },
};
