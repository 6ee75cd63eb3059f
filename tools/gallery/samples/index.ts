/*
 * Gathers the sample tables of the gallery's sections into one record keyed by component name, so
 * a sample can be looked up without knowing which section holds it.
 */
import type { Samples } from '../sample';
import { account } from './account';
import { buttons } from './buttons';
import { cards } from './cards';
import { categories } from './categories';
import { content } from './content';
import { details } from './details';
import { fields } from './fields';
import { frames } from './frames';
import { home } from './home';
import { homeScreens } from './homeScreens';
import { kit } from './kit';
import { modals } from './modals';
import { pages } from './pages';
import { promotions } from './promotions';
import { orders } from './orders';
import { purchase } from './purchase';

/**
 * Spreads apply in order: a name found in two tables silently keeps the later entry.
 */
export const samples: Samples = {
  ...kit,
  ...buttons,
  ...fields,
  ...frames,
  ...modals,
  ...purchase,
  ...orders,
  ...content,
  ...details,
  ...account,
  ...home,
  ...homeScreens,
  ...cards,
  ...categories,
  ...promotions,
  ...pages,
};
