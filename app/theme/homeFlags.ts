// The home's header shows one of these at every start, so they don't wait for the whole table of `flags.ts`.
import AE from 'country-flag-icons/string/3x2/AE';
import SA from 'country-flag-icons/string/3x2/SA';

export const homeFlags: Partial<Record<string, string>> = { AE, SA };
