/*
 * Checks the older checkout's rules in tables: a row changes part of a base setting or gives one
 * form entry, and names the expected list or problem. Switches come both as booleans and as text,
 * because the rules tell the two apart.
 */
import {
  offeredMethods,
  offeredPrograms,
  pointsProblem,
  programButtons,
  stcPhoneProblem,
  tamaraPhoneProblem,
} from './olderForms';

/**
 * By itself this setting offers Tamara but not stcPay, and the rows are laid over it.
 */
const dubai = { os: 'android', cityId: 1, cityName: 'Dubai', enableTamara: 'true', useTamara: true };

// The Arabic name of Riyadh brings no stcPay, because names are compared as exact text, while
// Tamara goes by the city's id.
test.each([
  [{}, ['creditCard', 'tamara']],
  [{ enableTamara: true }, ['creditCard']],
  [{ useTamara: false }, ['creditCard']],
  [{ cityId: 4 }, ['creditCard']],
  [{ os: 'ios', cityId: 2, cityName: 'Riyadh' }, ['creditCard', 'applePay', 'tamara', 'stcPay']],
  [{ cityId: 2, cityName: 'الرياض' }, ['creditCard', 'tamara']],
])('the methods for %j', (setting, methods) => {
  expect(offeredMethods({ ...dubai, ...setting })).toEqual(methods);
});

test('Merit shows for any set value; the other switches count only as the text "true"', () => {
  const switches = { enable_merit_ui: 'false', enable_mobily_ui: true, enable_alrajhi_earn_ui: true };
  expect(offeredPrograms(switches)).toContain('Merit');
  expect(offeredPrograms({ ...switches, enable_merit_ui: '' })).not.toContain('Merit');
  expect(programButtons('Mobily', switches)).toEqual({ earns: true, pays: false });
  expect(programButtons('Alrajhi', switches)).toEqual({ earns: false, pays: true });
});

// Tamara's check counts characters with the plus sign: 12 fail and 13 pass. The one for stcPay
// counts digits: 7 and 16 fail, 8 pass.
test.each([
  [tamaraPhoneProblem, '', 'missingPhone'],
  [tamaraPhoneProblem, '+97150123456', 'invalidNumber'],
  [tamaraPhoneProblem, '+971501234567', null],
  [stcPhoneProblem, '+9661234', 'invalidNumber'],
  [stcPhoneProblem, '+96612345', null],
  [stcPhoneProblem, '+9661234567890123', 'invalidNumber'],
])('%p of "%s" is %s', (problemOf, phone, problem) => {
  expect(problemOf(phone)).toBe(problem);
});

// Rows with two faults fix which is told first: "12" is no valid phone, yet an amount of 101 is
// reported before it. Mobily passes without an amount.
test.each([
  ['Qitaf', '', '999', 'missingPhone'],
  ['Qitaf', '12', '', 'missingAmount'],
  ['Qitaf', '0512345678', '00', 'missingAmount'],
  ['Qitaf', '12', '101', 'maxAmount'],
  ['Alrajhi', '0612345678', '40', 'invalidNumber'],
  ['Alrajhi', '05123456789', '40', 'invalidNumber'],
  ['Alrajhi', '0512345678', '100', null],
  ['Mobily', '0512345678', '', null],
  ['Merit', '', '', 'missingCard'],
  ['Merit', '1'.repeat(51), '40', 'invalidCard'],
  ['Merit', '1234', '40', null],
] as const)('%s with "%s" and "%s" of 100: %s', (program, number, amount, problem) => {
  expect(pointsProblem(program, number, amount, 100)).toBe(problem);
});
