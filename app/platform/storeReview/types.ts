export interface StoreReview {
  /** Asks for the store's review sheet inside the app, where there is one; the system may decline. Never fails. */
  request(): Promise<void>;
  /** For a person who asked to rate the app: opens its page in this phone's store. */
  rate(pages: { android: string; ios: string }): Promise<void>;
}
