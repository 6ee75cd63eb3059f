import { storage } from '@/platform/storage';

/** Notes on the device whether the server wants crash reports. */
export const sentrySwitch = (enabled?: boolean | null) => storage.set('SentryEnabled', String(enabled === true));
