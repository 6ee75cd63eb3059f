/**
 * Tells whether a city belongs to a named group, by looking its id up in that group's list. The
 * names that callers may pass are the keys of `GROUPS`, so a new key is all that a new group
 * needs.
 */
const EMIRATES = [1, 9];
/**
 * A change here reaches both `saudiContactNumber` and `anyContactNumber`.
 */
const SAUDI_CONTACT = [2, 3, 4, 6, 7, 11, 12, 13];

/** What depends on the city, by the server's ids. The Saudi lists differ: not every city has everything. */
const GROUPS = {
  emiratesPhoneAtSignUp: EMIRATES,
  emiratesContactNumber: EMIRATES,
  emiratesPhoneAtTamara: EMIRATES,
  newYearDecoration: EMIRATES,
  blogOnHome: EMIRATES,
  walletInHeader: [1],
  walletInGreeting: [1],
  noForcedSignUp: [1],
  saudiContactNumber: SAUDI_CONTACT,
  anyContactNumber: [...EMIRATES, ...SAUDI_CONTACT],
  saudiPayments: [2, 3, 6, 12, 14, 15],
  olderCheckoutLoyalty: [2, 3, 6, 12],
  olderCheckoutStcPay: [2, 3, 6, 12, 13],
  olderCheckoutTamara: [1, 2, 3, 6, 9, 12, 13],
  chatOnActivity: [1, 2, 3, 6, 7, 9, 12, 13],
  chatOnNewerTickets: [1, 2, 3, 6, 7, 9, 12, 13],
  chatOnOlderTickets: [1, 2, 3, 6, 9, 12],
  chatOnOlderHome: [1, 2, 3, 6, 9, 12, 13],
  chatOnPackages: [1, 2, 3, 6, 9, 12, 13],
  aliasesOnTwoLines: [2, 3, 6, 12, 13],
};

export type CityGroup = keyof typeof GROUPS;

/**
 * A missing id equals no entry, so it is in no group.
 */
export const isCityIn = (group: CityGroup, cityId: number | null | undefined): boolean =>
  GROUPS[group].some((id) => id === cityId);
