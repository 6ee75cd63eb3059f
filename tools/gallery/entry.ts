// Takes the place of the app's entry in a build with GALLERY set (see metro.config.js).
import { registerRootComponent } from 'expo';

import * as catalogue from '@/components';
import { i18n } from '@/i18n';
import { direction } from '@/platform/direction';
import { UserStore } from '@/stores';
import * as theme from '@/theme';

import { tenantOf } from '../../server/data/cities';
import { Gallery } from './Gallery';
import { samples } from './samples';

declare global {
  interface Window {
    gallery: { names: string[]; missing: string[] };
  }
}

const locale = direction.isRTL ? 'ar' : 'en';
i18n.locale = locale;
// Has to come before the component is registered below, so that the first render finds this
// tenant. The spread keeps the account's other fields.
UserStore.set({ account: { ...UserStore.account, tenant: tenantOf(1, locale) } });

// The pattern keeps names like CellRow, and drops constants like CARD_WIDTH, which have no small
// letter, and hooks like useCard, which start with one.
window.gallery = {
  names: Object.keys(samples),
  missing: Object.keys(catalogue).filter(
    (name) => /^[A-Z].*[a-z]/.test(name) && !(name in theme) && !(name in samples),
  ),
};

registerRootComponent(Gallery);
