import { createStore } from '../support/state';
import { account } from './account';
import { city } from './city';
import { signIn } from './signIn';
import { signOut } from './signOut';
import { start } from './start';
import { user } from './state';

export const UserStore = createStore(user, account, city, signIn, signOut, start);
