export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface Position {
  /** One exact fix, at most a second old; asks for the permission if need be. Rejects on refusal and after 20 s. */
  current(): Promise<Coordinates>;
  /** Whether the app may read the position; never prompts. */
  isAllowed(): Promise<boolean>;
}

export const TIME_LIMIT_MS = 20_000;
export const MAXIMUM_AGE_MS = 1000;
