import type { Child } from '../../app/types/account';
import type { Locale } from '../support/http';

export type User = {
  id: number;
  authentication_token: string;
  email: string;
  password: string | null;
  name: string;
  phone: string | null;
  nationality: string | null;
  is_guest: boolean;
  ages: number[];
  children: Child[];
  cityId: number;
  locale: Locale;
  /** In the currency of whatever city the user is in. */
  walletBalance: number;
};

export const sampleUsers = (): User[] => [
  {
    id: 501,
    authentication_token: 'sample-token-501',
    email: 'sara@example.test',
    password: 'family123',
    name: 'Sara Ahmed',
    phone: '+971501234567',
    nationality: 'AE',
    is_guest: false,
    ages: [4, 8],
    children: [
      { id: 1, firstname: 'Adam', lastname: 'Ahmed', gender: 'male', date_of_birth: '2018-04-12' },
      { id: 2, firstname: 'Lina', lastname: 'Ahmed', gender: 'female', date_of_birth: '2022-09-03' },
    ],
    cityId: 1,
    locale: 'en',
    walletBalance: 30,
  },
];
