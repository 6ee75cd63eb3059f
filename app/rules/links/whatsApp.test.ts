/*
 * Checks that the city decides which number the chat link carries, if any.
 */
import { whatsAppLink } from './whatsApp';

test.each([
  [9, 'whatsapp://send?phone=+9711'],
  [7, 'whatsapp://send?phone=+9662'],
  [5, null],
  [null, null],
])('city %s', (cityId, link) => {
  expect(whatsAppLink(cityId, { uae: '+9711', saudi: '+9662' })).toBe(link);
});
