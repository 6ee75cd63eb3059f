const EMIRATI_CITIES = [1, 9];
const SAUDI_CITIES = [2, 3, 4, 6, 7, 11, 12, 13];

export const hasContactNumber = (cityId: number | null) =>
  [...EMIRATI_CITIES, ...SAUDI_CITIES].some((id) => id === cityId);

/** The link to a chat with the city's contact number; null for a city without one. The "+" must stay as it is. */
export function whatsAppLink(cityId: number | null, numbers: { uae: string; saudi: string }): string | null {
  if (cityId === null) return null;
  const number = (EMIRATI_CITIES.includes(cityId) && numbers.uae) || (SAUDI_CITIES.includes(cityId) && numbers.saudi);
  return number ? `whatsapp://send?phone=${number}` : null;
}
