import Constants from 'expo-constants';

/** The outside services that this build has settings for; `app.config.ts` fills it from `vendors.js`. */
export interface Vendors {
  firebase?: true;
  oneSignal?: { appId: string };
  sentry?: { dsn: string };
  cleverTap?: true;
  facebook?: true;
  googleSignIn?: { webClientId: string; iosClientId: string };
}

const vendors: Vendors = Constants.expoConfig?.extra?.vendors ?? {};

/**
 * Gives a function that loads a vendor's kit on first use. Without settings the kit's native part isn't linked, so it
 * must never be imported: the function then answers null.
 */
export function vendorKit<Name extends keyof Vendors, Kit>(
  name: Name,
  load: (settings: NonNullable<Vendors[Name]>) => Promise<Kit>,
): () => Promise<Kit | null> {
  let kit: Promise<Kit | null> | undefined;
  return () => (kit ??= vendors[name] ? load(vendors[name]) : Promise.resolve(reportOff(name)));
}

const reported = new Set<string>();

function reportOff(name: string): null {
  if (!reported.has(name)) console.info(`${name} is off: this build has no settings for it.`);
  reported.add(name);
  return null;
}
