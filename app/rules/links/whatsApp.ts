import { isCityIn } from '../cityGroups';

export const hasContactNumber = (cityId: number | null) => isCityIn('anyContactNumber', cityId);

/** The link to a chat with the city's contact number; null for a city without one. The "+" must stay as it is. */
export function whatsAppLink(cityId: number | null, numbers: { uae: string; saudi: string }): string | null {
  const number =
    (isCityIn('emiratesContactNumber', cityId) && numbers.uae) ||
    (isCityIn('saudiContactNumber', cityId) && numbers.saudi);
  return number ? `whatsapp://send?phone=${number}` : null;
}
