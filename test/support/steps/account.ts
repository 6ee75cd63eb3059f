import { expect, type Page } from '@playwright/test';

import type { Account } from '../../../app/types/account';
import type { Phone } from '../journey';

export const sara = { email: 'sara@example.test', password: 'family123' };
export const khalid = { email: 'khalid@example.test', password: 'family456' };

const EMAIL = /^(User Email|البريد الإلكتروني)$/;

export const accountOn = (page: Page) =>
  page.evaluate(() => JSON.parse(JSON.stringify(window.app.stores.UserStore.account)) as Account);
export const storedAccount = async (phone: Phone) => JSON.parse((await phone.stored('@Tavo:account')) ?? '{}');

export const openLoginModal = (phone: Phone, params?: object) =>
  phone.open('LoginNavigator', { screen: 'LoginModal', params });

/** From the modal that offers the ways in. */
export const openLoginForm = (phone: Phone) => phone.button(/^(Already have an account\?|لديك حساب؟)/).click();

/** Fills in the log-in form that is on the screen, and sends it. */
export async function sendLogin(phone: Phone, { email, password } = sara) {
  await phone.field(EMAIL).fill(email);
  await phone.field(/^(Password|كلمة المرور)$/).fill(password);
  await phone.button(/^(Log in|تسجيل الدخول)$/).click();
}

/** Logs in at the form that is on the screen, and waits until it has gone. */
export async function logIn(phone: Phone, member = sara) {
  await sendLogin(phone, member);
  await expect(phone.field(EMAIL)).toBeHidden();
}

/** Signs up Huda Ali as a booking would. */
export const becomeGuest = (page: Page) =>
  page.evaluate(async () => {
    const { UserStore } = window.app.stores;
    localStorage.setItem('device:id', 'phone-1');
    const { data } = await UserStore.guest_register({
      name: 'Huda Ali',
      email: 'huda@example.test',
      phone: '+971507654321',
      platform: 'android',
      version: '12.6',
      registered_devices_attributes: [{ device_id: 'phone-1' }],
    });
    UserStore.mergeAccount({ ...data });
  });

export async function chooseCity(phone: Phone, city: RegExp, language?: string) {
  await phone.button(/Choose city/).click();
  await phone.button(city).first().click();
  if (language) await phone.text(language).click();
  await phone.button(/Continue/).click();
}

export async function pickDate(page: Page, day: string) {
  await page.getByRole('dialog').locator('input').fill(day);
  await page.getByRole('dialog').getByRole('button').last().click();
}
