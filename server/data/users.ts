/*
 * Describes a user as the server keeps it in memory, and supplies a blank record and two sample
 * members. Both come from functions, so each call makes new arrays and objects, and a change to
 * one user can't show up in another. The samples spread the blank record first and override it, so
 * the order of the two matters.
 */
import type { Child } from '../../app/types/account';
import type { Locale } from '../support/http';

export type PointsKind = 'review' | 'suggestion_add' | 'suggestion_edit' | 'share' | 'reservation';

export type User = {
  id: number;
  authentication_token: string;
  /** In lower case. No two members share one; guests may. */
  email: string;
  /** Null for a guest, and for somebody who came through a provider. */
  password: string | null;
  name: string;
  phone: string | null;
  /** A code was sent to the phone, and hasn't been used. */
  hasPhoneCode: boolean;
  nationality: string | null;
  is_guest: boolean;
  ages: number[];
  children: Child[];
  cityId: number;
  locale: Locale;
  /** In the currency of whatever city the user is in. */
  walletBalance: number;
  deviceIds: string[];
  favoriteIds: number[];
  categoryIds: number[];
  areaIds: number[];
  sharedActivityIds: number[];
  /** Newest first. */
  pointsHistory: { points: number; kind: PointsKind; created_at: string }[];
  referralCode: string | null;
  picture: { file: string; base64: string } | null;
};

/**
 * The four omitted fields have no default: whoever builds a user must supply them, and the type
 * check insists on it.
 */
export const blankUser = (): Omit<User, 'id' | 'authentication_token' | 'email' | 'name'> => ({
  password: null,
  phone: null,
  hasPhoneCode: false,
  nationality: null,
  is_guest: false,
  ages: [],
  children: [],
  cityId: 1,
  locale: 'en',
  walletBalance: 0,
  deviceIds: [],
  favoriteIds: [],
  categoryIds: [],
  areaIds: [],
  sharedActivityIds: [],
  pointsHistory: [],
  referralCode: null,
  picture: null,
});

/**
 * A day has 86,400,000 milliseconds. The count goes back from the moment of the call, so the
 * sample points stay recent whenever the data is made.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

/**
 * The first member has children, a balance and points, listed newest first at 3, 9 and 12 days
 * ago. The second keeps the blank values for these and lives in another city.
 */
export const sampleUsers = (): User[] => [
  {
    ...blankUser(),
    id: 501,
    authentication_token: 'sample-token-501',
    email: 'sara@example.test',
    password: 'family123',
    name: 'Sara Ahmed',
    phone: '+971501234567',
    nationality: 'AE',
    ages: [4, 8],
    children: [
      { id: 1, firstname: 'Adam', lastname: 'Ahmed', gender: 'male', date_of_birth: '2018-04-12' },
      { id: 2, firstname: 'Lina', lastname: 'Ahmed', gender: 'female', date_of_birth: '2022-09-03' },
    ],
    walletBalance: 30,
    pointsHistory: [
      { points: 50, kind: 'review', created_at: daysAgo(3) },
      { points: 10, kind: 'share', created_at: daysAgo(9) },
      { points: 100, kind: 'reservation', created_at: daysAgo(12) },
    ],
    referralCode: 'SARA501',
  },
  {
    ...blankUser(),
    id: 502,
    authentication_token: 'sample-token-502',
    email: 'khalid@example.test',
    password: 'family456',
    name: 'Khalid Nasser',
    phone: '+966551234567',
    nationality: 'SA',
    cityId: 2,
  },
];
