/** The provider's current access-token record. */
export interface FacebookRecord {
  accessToken: string;
  userID: string;
}

export interface AppleRecord {
  /** Empty after the first authorisation: only then does the provider tell it. */
  name: string;
  userIdentity: string;
  jwt: string;
}

/** The provider's sign-in result; `name` and `email` repeat those of `user`. */
export interface GoogleRecord {
  idToken: string;
  name: string | null;
  email: string;
  user: { id: string; name: string | null; email: string };
}

/** A sign-in answers null when the person cancels, and rejects when the provider fails or isn't part of this build. */
export interface SignIn {
  facebook(): Promise<FacebookRecord | null>;
  supportsApple: boolean;
  apple(): Promise<AppleRecord | null>;
  google(): Promise<GoogleRecord | null>;
  /** Rejects when the phone lacks Google's services. */
  checkGoogleServices(): Promise<void>;
  /** Signs out of every provider. Never fails. */
  signOut(): Promise<void>;
}
