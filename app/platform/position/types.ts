export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface Position {
  /** One exact fix, at most a second old; asks for the permission if need be. Rejects on refusal and after 20 s. */
  current(): Promise<Coordinates>;
  /** For loads that shouldn't wait: a fix of the last minutes, or a quick coarse one. Nothing when there is none. */
  rough(): Promise<Coordinates | undefined>;
  /** Whether the app may read the position, once the phone has one; never prompts. */
  isAllowed(): Promise<boolean>;
}

export type Demand = { exact: boolean; timeLimitMs: number; maximumAgeMs: number };

export const EXACT: Demand = { exact: true, timeLimitMs: 20_000, maximumAgeMs: 1000 };
export const ROUGH: Demand = { exact: false, timeLimitMs: 2000, maximumAgeMs: 15 * 60_000 };
