import { expect } from '@playwright/test';

import type { Phone } from '../journey';

export const sara = { email: 'sara@example.test', password: 'family123' };
export const khalid = { email: 'khalid@example.test', password: 'family456' };

/** Fills in the log-in form that is on the screen, in English, and sends it. */
export async function sendLogin(phone: Phone, { email, password } = sara) {
  await phone.field('User Email').fill(email);
  await phone.field('Password').fill(password);
  await phone.button('Log in').click();
}

/** Logs in at the form that is on the screen, and waits until it has gone. */
export async function logIn(phone: Phone, member = sara) {
  await sendLogin(phone, member);
  await expect(phone.field('User Email')).toBeHidden();
}
