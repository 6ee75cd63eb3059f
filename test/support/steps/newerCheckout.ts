/*
 * Brings a member in city 2 to the checkout with two adult tickets, and finds that screen's check
 * boxes and radio buttons by name.
 */
import type { Page } from '@playwright/test';

import type { Phone } from '../journey';
import { orderTwoAdults } from './tickets';

export const row = (page: Page, title: string) => page.getByRole('checkbox', { name: new RegExp(`^${title}`) });
export const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

export async function openCheckout(phone: Phone, os: 'android' | 'ios' = 'android') {
  await phone.start({ city: 2, member: true }, { os });
  await orderTwoAdults(phone);
}
