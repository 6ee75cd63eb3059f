/*
 * Helpers for browser tests around the activity page: they open it, alter the server's data behind
 * it, and read back what the app did. The checks of the route poll, because navigation goes on
 * after the call that starts it. What was sent to analytics and which links were opened is asked
 * of `phone`.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../../../server';
import { expect, type Phone } from '../journey';

/** Opens an activity as a link does, with nothing but its id, and waits for its page. */
export async function openActivity(phone: Phone, id: number) {
  await phone.open('ActivityFlow', { screen: 'Activity', params: { activity: { id } } });
  await expect(phone.button(/^(Call|اتصال)$/)).toBeVisible();
}

/** Lays fields over every record of one of the server's activities. */
export function changeActivity(backend: Backend, id: number, overrides: Record<string, unknown>) {
  // Replaces earlier overrides as a whole. An unknown id changes nothing and raises no error.
  Object.assign(backend.world.catalogue.activities.find((seed) => seed.id === id) ?? {}, { overrides });
}

export const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });
export const events = async (phone: Phone, name: string) =>
  (await phone.asked('analytics')).filter((entry) => entry.name === name).map((entry) => entry.properties);
export const linksOpened = async (phone: Phone) => (await phone.asked('links')).map((entry) => entry.url);

/**
 * Extra parameters are allowed, so leaving out `params` checks the route alone.
 */
export const expectOnTop = (page: Page, route: string, params: object = {}) =>
  expect
    .poll(() => page.evaluate(() => ({ route: window.app.route(), params: window.app.params() ?? {} })))
    .toMatchObject({ route, params });

export const expectRoute = (phone: Phone, route: string) => expect.poll(phone.route).toBe(route);

export async function backTo(phone: Phone, route: string) {
  await phone.pressBack();
  await expectRoute(phone, route);
}

/**
 * Keeps every key, so `{ a: 1 }` becomes `{ a: null }`, not an empty record.
 */
export const nulls = (record: object) => Object.fromEntries(Object.keys(record).map((key) => [key, null]));
