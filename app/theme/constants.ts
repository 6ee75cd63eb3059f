/*
 * Gathers the build's settings, the window's size and the app's version into one flat table. It is
 * filled once, as the module loads, so a later change of the window doesn't reach `width` or
 * `height`.
 */
import { device } from '@/platform/device';

import { settings } from './settings';
import version from './version';

/**
 * The parameter hides the imported `version`: `root(2)` ends in "/api/v2/".
 */
const root = (version: number) => ({ url: `${settings.apiUrl}/api/v${version}/` });

export const env = settings.env;

/**
 * `currentVersion` drops the last part: "12.6.0" becomes "12.6".
 */
export const Constants = {
  currentVersion: version.split('.').slice(0, 2).join('.'),
  clevertapEventsVersion: '2.0',
  width: device.window.width,
  height: device.window.height,
  careem_token: settings.careem.token,
  checkout_token: settings.cardGateway.productionKey,
  apple_pay_merchant_id: settings.applePay.merchantId,
  api_url: settings.apiUrl,
  apiV1: root(1),
  apiV2: root(2),
  apiV3: root(3),
  apiV4: root(4),
  partnerId: settings.reserveOut.partnerId,
  partnerKey: settings.reserveOut.partnerKey,
  remoteIdentifier: settings.reserveOut.remoteIdentifier,
  segment_write_key: settings.segmentWriteKey,
  reserveOut: { url: settings.reserveOut.url },
  booking_platform: { url: settings.bookingPlatformUrl },
  raynaTours: settings.raynaTours,
  raynaToursNew: settings.raynaToursNew,
  appStorePageUrl: settings.appStorePageUrl,
  playStorePageUrl: settings.playStorePageUrl,
} as const;
