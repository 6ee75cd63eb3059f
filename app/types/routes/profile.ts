/*
 * Maps the profile area's routes to the parameters they take: plain `undefined` means a route
 * takes none, and a union with it lets the parameters be left out.
 */
import type { Activity } from '../activity';

export type ProfileRoutes = {
  /** A log-in that began at an activity returns to it. */
  Profile: { activity?: Activity; showback?: boolean; firstvisit?: boolean } | undefined;
  Bookings: undefined;
  Points: undefined;
  Explanation: undefined;
  Wallet: undefined;
  /**
   * Taken from `Wallet`, so both change together.
   */
  WalletScreen: ProfileRoutes['Wallet'];
  Partners: undefined;
  PartnersOlder: undefined;
  MembershipGold: undefined;
  ReferralHome: { campaigns: { id: string; campaignText?: string | null } };
  InviteFriend: { code?: string } | undefined;
  ContactUs: undefined;
  FAQScreen: undefined;
  DeleteAccount: undefined;
  WebBrowseGeneral: { source: string };
};
