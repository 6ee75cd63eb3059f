import type { Backend } from '../../../server';
import { expect, type Phone } from '../journey';

/** Opens an activity as a link does, with nothing but its id, and waits for its page. */
export async function openActivity(phone: Phone, id: number) {
  await phone.open('ActivityFlow', { screen: 'Activity', params: { activity: { id } } });
  await expect(phone.button(/^(Call|اتصال)$/)).toBeVisible();
}

/** Lays fields over every record of one of the server's activities. */
export function changeActivity(backend: Backend, id: number, overrides: Record<string, unknown>) {
  Object.assign(backend.world.catalogue.activities.find((seed) => seed.id === id) ?? {}, { overrides });
}
