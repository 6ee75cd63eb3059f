/*
 * Keeps each user's saved cards in the world, and reads the scheme and the checksum from a card
 * number.
 */
import type { World } from '../world';
import { nextId, type Card } from './state';

/**
 * The list is made on first use and returned itself, not as a copy, so saveCard can push to it.
 */
export const cardsOf = (world: World, user: { id: number }) => (world.payments.cards[user.id] ??= []);

export function saveCard(world: World, userId: number, card: Card): void {
  const cards = cardsOf(world, { id: userId });
  // The last four digits identify a card here: a second one with the same four isn't added.
  if (cards.some(({ last4 }) => last4 === card.last4)) return;
  cards.push({ ...card, id: nextId(world), customer_id: `cus_${userId}` });
}

export const schemeOf = (number: string) => ({ 3: 'Amex', 4: 'Visa', 5: 'Mastercard' })[Number(number[0])] ?? 'mada';

/**
 * The Luhn check: from the right, every second digit is doubled and its digits summed. The table
 * holds the results, so 8 gives 16 and thus 7.
 */
export function passesChecksum(number: string): boolean {
  const doubled = [0, 2, 4, 6, 8, 1, 3, 5, 7, 9];
  const digits = [...number].map(Number).reverse();
  return digits.reduce((sum, digit, place) => sum + (place % 2 ? (doubled[digit] ?? 0) : digit), 0) % 10 === 0;
}
