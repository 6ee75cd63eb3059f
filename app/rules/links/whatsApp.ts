import { isCityIn } from '../cityGroups';

export const hasContactNumber = (cityId: number | null) => isCityIn('anyContactNumber', cityId);

/** The "+" must stay as it is. */
export const chatLink = (number: string) => `whatsapp://send?phone=${number}`;

/** The link to a chat with the city's contact number; null for a city without one. */
export function whatsAppLink(cityId: number | null, numbers: { uae: string; saudi: string }): string | null {
  const number =
    (isCityIn('emiratesContactNumber', cityId) && numbers.uae) ||
    (isCityIn('saudiContactNumber', cityId) && numbers.saudi);
  return number ? chatLink(number) : null;
}
