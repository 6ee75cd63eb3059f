/*
 * Checks which of the server's two languages is shown, and what stands in for a text that is
 * empty, missing or present in one language only.
 */
import { eventDescription, stepText, transactionTime } from './texts';

test("a step's empty text stays empty; only a missing step has none", () => {
  const steps = [{ header_en: 'Hello', header_ar: 'أهلًا', desc_en: '', desc_ar: '' }];
  expect(stepText(steps, 0, 'header', true)).toBe('أهلًا');
  expect(stepText(steps, 0, 'desc', false)).toBe('');
  expect(stepText(steps, 1, 'desc', false)).toBeUndefined();
});

test('a description that one language lacks is shown in neither', () => {
  expect(eventDescription({ description_en: 'Collect coins', description_ar: null }, false)).toBeNull();
});

// The hours run to twelve and carry no half of the day, so 18:07 reads 06:07.
test.each([
  ['2024-03-05T18:07:00', '05 Mar 2024 06:07'],
  [undefined, ''],
])('coins won at %s are dated "%s"', (time, text) => expect(transactionTime(time)).toBe(text));
