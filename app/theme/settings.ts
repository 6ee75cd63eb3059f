// The bundler replaces each `process.env.EXPO_PUBLIC_…` where it is written out in full; `.env.example` explains them.
const apiUrl = process.env.EXPO_PUBLIC_API_URL || globalThis.location?.origin || 'http://localhost:8080';
const siteUrl = process.env.EXPO_PUBLIC_SITE_URL || apiUrl;
const partners = `${apiUrl}/partners`;

/** Everything that differs between builds. The defaults point at the local server. */
export const settings = {
  env: process.env.EXPO_PUBLIC_ENV || 'development',
  apiUrl,
  stagingSiteUrl: process.env.EXPO_PUBLIC_STAGING_SITE_URL || apiUrl,
  siteUrl,
  sitePages: { about: `${siteUrl}/about`, terms: `${siteUrl}/terms-and-conditions`, privacy: `${siteUrl}/privacy/` },
  dashboardUrl: process.env.EXPO_PUBLIC_DASHBOARD_URL || apiUrl,
  downloadUrl: process.env.EXPO_PUBLIC_DOWNLOAD_URL || `${partners}/stores/download`,
  blogFeedUrl: process.env.EXPO_PUBLIC_BLOG_FEED_URL || `${partners}/blog/feed`,
  fallbackToken: process.env.EXPO_PUBLIC_FALLBACK_TOKEN || 'demo-_-_user0000',
  appStorePageUrl: process.env.EXPO_PUBLIC_APP_STORE_PAGE_URL || `${partners}/stores/app-store`,
  playStorePageUrl: process.env.EXPO_PUBLIC_PLAY_STORE_PAGE_URL || `${partners}/stores/play-store`,
  segmentWriteKey: process.env.EXPO_PUBLIC_SEGMENT_WRITE_KEY || '',
  uaeWhatsappNumber: process.env.EXPO_PUBLIC_UAE_WHATSAPP_NUMBER || '+971500000000',
  saudiWhatsappNumber: process.env.EXPO_PUBLIC_SAUDI_WHATSAPP_NUMBER || '+966500000000',
  supportPhoneNumber: process.env.EXPO_PUBLIC_SUPPORT_PHONE_NUMBER || '+97140000000',
  bookingEmails: {
    uae: process.env.EXPO_PUBLIC_UAE_BOOKING_EMAIL || 'bookings@example.test',
    saudi: process.env.EXPO_PUBLIC_SAUDI_BOOKING_EMAIL || 'bookings.sa@example.test',
  },
  facebookPageUrl: process.env.EXPO_PUBLIC_FACEBOOK_PAGE_URL || `${partners}/pages/facebook`,
  instagramPageUrl: process.env.EXPO_PUBLIC_INSTAGRAM_PAGE_URL || `${partners}/pages/instagram`,
  referralPrivacyUrl: process.env.EXPO_PUBLIC_REFERRAL_PRIVACY_URL || `${partners}/pages/referral-privacy`,
  membershipPictureUrl: process.env.EXPO_PUBLIC_MEMBERSHIP_PICTURE_URL || `${apiUrl}/pictures/aquarium/1.svg`,
  mapsUrl: process.env.EXPO_PUBLIC_MAPS_URL || 'https://www.google.com',
  videoHostUrl: process.env.EXPO_PUBLIC_VIDEO_HOST_URL || `${partners}/youtube`,
  documentViewerUrl: process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL || `${partners}/viewer`,
  contact: {
    phone1: process.env.EXPO_PUBLIC_CONTACT_PHONE_1 || '+971 4 000 0000',
    phone2: process.env.EXPO_PUBLIC_CONTACT_PHONE_2 || '+966 11 000 0000',
    address: process.env.EXPO_PUBLIC_CONTACT_ADDRESS || 'Dubai, United Arab Emirates',
  },
  cardGateway: {
    // Only the local server plays the gateway: a real one must never be sent a card.
    url: process.env.EXPO_PUBLIC_CARD_GATEWAY_URL || (/^https:/i.test(apiUrl) ? '' : `${partners}/cards`),
    productionKey: process.env.EXPO_PUBLIC_CARD_GATEWAY_KEY || 'pk_local',
    sandboxKey: process.env.EXPO_PUBLIC_CARD_GATEWAY_SANDBOX_KEY || 'pk_sbox_local',
  },
  applePay: {
    merchantId: process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID || 'merchant.test.example.tavo',
    productionMerchantId: process.env.EXPO_PUBLIC_APPLE_PAY_PRODUCTION_MERCHANT_ID || 'merchant.example.tavo',
  },
  bookingPlatformUrl: process.env.EXPO_PUBLIC_BOOKING_PLATFORM_URL || `${partners}/platform/api/v1`,
  raynaTours: {
    url: process.env.EXPO_PUBLIC_RAYNA_URL || `${partners}/rayna/api/TourData/`,
    token: process.env.EXPO_PUBLIC_RAYNA_TOKEN || 'local',
  },
  raynaToursNew: {
    url: process.env.EXPO_PUBLIC_RAYNA_NEW_URL || `${partners}/rayna-new`,
    token: process.env.EXPO_PUBLIC_RAYNA_NEW_TOKEN || 'local',
  },
  reserveOut: {
    url: process.env.EXPO_PUBLIC_RESERVE_OUT_URL || `${partners}/reserve-out/partner/v1/reservation/`,
    partnerId: Number(process.env.EXPO_PUBLIC_RESERVE_OUT_PARTNER_ID || 116),
    partnerKey: process.env.EXPO_PUBLIC_RESERVE_OUT_PARTNER_KEY || 'local',
    remoteIdentifier: process.env.EXPO_PUBLIC_RESERVE_OUT_REMOTE_IDENTIFIER || 'local',
  },
  careem: {
    url: process.env.EXPO_PUBLIC_CAREEM_URL || `${partners}/careem`,
    token: process.env.EXPO_PUBLIC_CAREEM_TOKEN || 'local',
    appStorePageUrl: process.env.EXPO_PUBLIC_CAREEM_APP_STORE_PAGE_URL || 'itms-apps://apps.apple.com/app/id592978487',
    playStorePageUrl:
      process.env.EXPO_PUBLIC_CAREEM_PLAY_STORE_PAGE_URL ||
      'http://play.google.com/store/apps/details?id=com.careem.acma',
  },
  socialEvents: {
    url: process.env.EXPO_PUBLIC_SOCIAL_EVENTS_URL || `${partners}/social`,
    appId: process.env.EXPO_PUBLIC_SOCIAL_APP_ID || '0',
    advertiserId: process.env.EXPO_PUBLIC_SOCIAL_ADVERTISER_ID || '0',
    clientToken: process.env.EXPO_PUBLIC_SOCIAL_CLIENT_TOKEN || 'local',
  },
} as const;
