import type { Activity } from '../activity';

export type ProfileRoutes = {
  /** A log-in that began at an activity returns to it. */
  Profile: { activity?: Activity; showback?: boolean; firstvisit?: boolean } | undefined;
  Bookings: undefined;
  Points: object | undefined;
  Explanation: object | undefined;
  Wallet: object | undefined;
  WalletScreen: ProfileRoutes['Wallet'];
  Partners: object | undefined;
  PartnersOlder: object | undefined;
  MembershipGold: object | undefined;
  ReferralHome: object | undefined;
  InviteFriend: { code?: string } | undefined;
  ContactUs: object | undefined;
  FAQScreen: undefined;
  DeleteAccount: undefined;
  WebBrowseGeneral: { source: string };
};
