import type { Activity } from '../activity';

export type AccountRoutes = {
  CitySettings: { disableClose?: boolean; welcome?: boolean } | undefined;
  City: object | undefined;
  Ages: undefined;
  /** Only `activity` counts: the log-in form returns to it. Closing goes by the store's `forceSignup`. */
  LoginModal: { activity?: Activity; forceSignup?: boolean; showback?: boolean } | undefined;
  NewLogin: undefined;
  /** `email` is what was typed into the log-in form. */
  NewForgot: { email?: string } | undefined;
  Login: object | undefined;
  Forgot: object | undefined;
  GetAccessModal: object | undefined;
  Register: undefined;
  RegisterPersonal: undefined;
  /** Without `profile` it is the last step of a sign-up. */
  RegisterKids: { profile?: boolean } | undefined;
  ProfileKids: AccountRoutes['RegisterKids'];
  RegisterKidsOlder: object | undefined;
  /** `welcome` makes it a step of the sign-up. */
  Nationalities: { welcome?: boolean; profile?: boolean } | undefined;
  RegisterNationalities: AccountRoutes['Nationalities'];
  RegisterCategories: object | undefined;
  RegisterFinish: object | undefined;
  GuestRegisteration: undefined;
  EditProfile: undefined;
  First: object | undefined;
  Second: object | undefined;
  Third: object | undefined;
  Fourth: object | undefined;
  Promo: object | undefined;
  Cone: object | undefined;
  Ctwo: object | undefined;
  Cthree: object | undefined;
  Done: object | undefined;
};
