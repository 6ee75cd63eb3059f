/** A city as the server lists it. */
export type City = {
  id: number;
  name: string;
  names?: Record<string, string> | null;
  country_code?: string | null;
  /** The first one is the city's default language. */
  available_locales?: string[] | null;
  currency?: string | null;
  aliases?: Record<string, string> | null;
  /** Families may suggest activities there. */
  add_activities?: boolean | null;
};

/** The account's copy of its city, in the chosen language. Empty until a city is chosen. */
export type Tenant = {
  id: number | null;
  name: string | null;
  country_code: string | null;
  locale: string | null;
  currency?: string | null;
  aliases?: Record<string, string> | null;
};

export type MapCoords = { min_latitude: number; max_latitude: number; min_longitude: number; max_longitude: number };
