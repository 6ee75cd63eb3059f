/*
 * Joins the user state and the objects that read and change it into one `UserStore`. Parts that
 * need one another, as `player` needs `accountSync`, import each other directly and not through
 * this store.
 */
import { createStore } from '../support/state';
import { accountSync } from './account';
import { cancellation } from './cancellation';
import { city } from './city';
import { player } from './game';
import { preferences } from './preferences';
import { profile } from './profile';
import { reservations } from './reservations';
import { signIn } from './signIn';
import { signOut } from './signOut';
import { signUp } from './signUp';
import { start } from './start';
import { user } from './state';
import { wallet } from './wallet';

export const UserStore = createStore(
  user,
  accountSync,
  cancellation,
  city,
  player,
  preferences,
  profile,
  reservations,
  signIn,
  signOut,
  signUp,
  start,
  wallet,
);
