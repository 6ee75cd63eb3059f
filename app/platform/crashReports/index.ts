/*
 * Spreads crash reporting over two kits: caught errors go to Sentry, log lines and attributes to
 * Crashlytics, and `start` sets off both. Each call waits for its kit by itself and does nothing
 * if there is none.
 */
import { updates } from '../updates';
import { vendorKit } from '../vendors';
import type { CrashReports } from './types';
import { withoutQueries } from './withoutQueries';

const APP_HANG_SECONDS = 5;

const sentry = vendorKit('sentry', async ({ dsn }) => {
  const Sentry = await import('@sentry/react-native');
  // With app version 2.3.0 and label v7 the release is "2.3.0+codepush:v7". Without a running
  // update the option is left out altogether, and the kit's own default applies.
  const update = updates.running();
  Sentry.init({
    dsn,
    appHangTimeoutInterval: APP_HANG_SECONDS,
    ...(update && { release: `${update.appVersion}+codepush:${update.label}` }),
    // On iOS the native part notes requests by itself, queries included, past the two filters below.
    ...{ enableNetworkBreadcrumbs: false, enableCaptureFailedRequests: false },
    beforeBreadcrumb: withoutQueries,
    beforeSend: withoutQueries,
  });
  return Sentry;
});
const crashlytics = vendorKit('firebase', () => import('@react-native-firebase/crashlytics'));

/**
 * Callers don't wait for these promises, so a failure has to end here, or it would surface as an
 * unhandled rejection.
 */
const quietly = (work: Promise<unknown>) => void work.catch(() => console.warn('Crash reporting failed.'));

export const crashReports: CrashReports = {
  start() {
    quietly(sentry());
    quietly(crashlytics().then((kit) => kit?.setCrashlyticsCollectionEnabled(kit.getCrashlytics(), true)));
  },
  log: (text) => quietly(crashlytics().then((kit) => kit?.log(kit.getCrashlytics(), withoutQueries(text)))),
  report: (error) => quietly(sentry().then((kit) => kit?.captureException(error))),
  setAttribute: (name, value) =>
    quietly(crashlytics().then((kit) => kit?.setAttribute(kit.getCrashlytics(), name, value))),
};
