/*
 * Runs the two form checks through a family's typing, step by step, and compares three phone tests
 * on the same numbers. The forms differ on purpose in these tables: the completion accepts an
 * address ending in ".t" that the sign-up refuses, and has one message for either password left
 * empty.
 */
import { completionFault, hasPhoneLength, isSignUpPhone, signUpFault, startsWithPhoneNumber } from './forms';

const empty = { name: '', email: '', phone: '', password: '', repeatPassword: '' };

// Each line mends the fault of the line before it.
test.each([
  [
    'the sign-up',
    signUpFault,
    [
      [{}, 'reservation.validation.name'],
      [{ name: 'Huda' }, 'reservation.validation.address'],
      [{ email: 'huda@example.t' }, 'reservation.validation.wrong_email'],
      [{ email: 'huda@example.test' }, 'reservation.validation.phone'],
      [{ phone: '+971507654321' }, 'register.new.step1.password_placeholder'],
      [{ password: 'secret12' }, 'reservation.validation.repeat_required'],
      [{ repeatPassword: 'secret12 ' }, 'reservation.validation.repeat_match'],
      [{ repeatPassword: 'secret12' }, undefined],
    ],
  ],
  [
    "a guest's completion",
    completionFault,
    [
      [{}, 'reservation.validation.name'],
      [{ name: 'Huda', email: 'huda@example' }, 'reservation.validation.address'],
      [{ email: 'huda+kids@example.t' }, 'reservation.validation.phone'],
      [{ phone: '+447700900123' }, 'register.new.step1.password_placeholder'],
      [{ password: 'secret12' }, 'register.new.step1.password_placeholder'],
      [{ repeatPassword: 'secret13' }, 'register.password_message'],
      [{ repeatPassword: 'secret12' }, undefined],
    ],
  ],
] as const)('%s reports its faults one at a time, in order', (_, faultOf, steps) => {
  // Each step is written into this one copy, so a fault depends on all that was typed before it.
  // `empty` itself must stay blank for the other form.
  const form = { ...empty };
  expect(steps.map(([typed]) => faultOf(Object.assign(form, typed)))).toEqual(steps.map(([, fault]) => fault));
});

// "(050) 123-4567" fits the 3-3-4 grouping but has 14 characters, one over the limit of 13, and
// its bracket hides the leading digit. "00123456" is long enough with 8 characters, yet only six
// digits remain after its zeros.
test.each([
  ['+971501234567', true, true, true],
  ['966501234567', true, true, true],
  ['0501234567', true, true, true],
  ['(050) 123-4567', true, false, false],
  ['+9715012345678', false, false, true],
  ['+447700900123', false, true, true],
  ['+8801712345678', false, true, true],
  ['+1234567890123456', false, false, true],
  ['01712345678901', false, false, true],
  ['+1234567', false, true, true],
  ['+123456', false, false, false],
  ['00123456', false, true, false],
  ['+971', false, false, false],
])('%s: sign-up %p, personal step %p, completion %p', (phone, ...verdicts) => {
  expect([isSignUpPhone(phone), hasPhoneLength(phone), startsWithPhoneNumber(phone)]).toEqual(verdicts);
});
