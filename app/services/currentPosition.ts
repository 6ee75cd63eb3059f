import { t } from '@/i18n';
import { position } from '@/platform/position';

import { Segment } from './analytics';
import { tell } from './tell';

/** The phone's exact position, which the analytics learn too. Fails when it is refused, unknown or late. */
export async function currentPosition() {
  const here = await position.current();
  Segment.setLocation(here.latitude, here.longitude);
  return here;
}

/** Why the phone gave no position. */
export async function tellNoPosition() {
  if (await position.isAllowed().catch(() => false)) tell('', t('search.android_additional'));
  else tell(t('search.no_permission_title'), t('search.no_permission_message'));
}
