import type { Activity } from '../activity';

export type AccountRoutes = {
  CitySettings: { disableClose?: boolean; welcome?: boolean } | undefined;
  City: undefined;
  Ages: undefined;
  /** Only `activity` counts: the log-in form returns to it. Closing goes by the store's `forceSignup`. */
  LoginModal: { activity?: Activity; forceSignup?: boolean; showback?: boolean } | undefined;
  NewLogin: undefined;
  /** `email` is what was typed into the log-in form. */
  NewForgot: { email?: string } | undefined;
  /** `showback` is an arrow in place of the cross on iOS; `firstvisit` hides the link to the sign-up. */
  Login: { showback?: boolean; firstvisit?: boolean } | undefined;
  Forgot: AccountRoutes['NewForgot'];
  GetAccessModal: { activity: Activity };
  Register: undefined;
  RegisterPersonal: undefined;
  /** Without `profile` it is the last step of a sign-up. */
  RegisterKids: { profile?: boolean } | undefined;
  ProfileKids: AccountRoutes['RegisterKids'];
  RegisterKidsOlder: AccountRoutes['RegisterKids'];
  /** `welcome` makes it a step of the sign-up. */
  Nationalities: { welcome?: boolean; profile?: boolean } | undefined;
  RegisterNationalities: AccountRoutes['Nationalities'];
  RegisterCategories: undefined;
  RegisterFinish: { hideBack?: boolean } | undefined;
  GuestRegisteration: undefined;
  EditProfile: undefined;
  First: undefined;
  Second: { hideBack?: boolean } | undefined;
  Third: undefined;
  Fourth: undefined;
  Promo: undefined;
  Cone: undefined;
  Ctwo: undefined;
  Cthree: undefined;
  Done: undefined;
};
