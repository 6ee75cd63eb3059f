export interface StoreReview {
  /** Asks for the store's review sheet inside the app, and answers whether there is one; the system may still decline. */
  request(): Promise<boolean>;
  /** For a person who asked to rate the app: opens its page in this phone's store. */
  rate(pages: { android: string; ios: string }): Promise<void>;
}
