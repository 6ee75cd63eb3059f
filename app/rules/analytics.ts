export type HomeType = 'Original' | 'Vertical' | 'Horizontal' | 'N/A';

const HOME_TYPES = new Map<unknown, HomeType>([
  [1, 'Original'],
  [2, 'Vertical'],
  [3, 'Horizontal'],
]);

/** What events call the home that the configuration's `home_screen` chooses. */
export const homeType = (homeScreen: unknown): HomeType => HOME_TYPES.get(homeScreen) ?? 'N/A';

const NAMING = ['Name', 'Phone', 'Email', 'FBID', 'profile_image'];

/** An event for Google's analytics, whose terms forbid what names people. Our own number for a family may stay. */
export const withoutNames = (properties: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(properties).filter(([key]) => !NAMING.includes(key)));

const asText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

/** The body under which our server logs an event. */
export function eventLogBody(name: string, deviceId: string, properties: Record<string, unknown>) {
  const attributes = Object.entries(properties).map(([key, value]) => ({ key, value: asText(value ?? '') }));
  return { clevertap_events_log: { name, device_id: deviceId, clevertap_events_params_logs_attributes: attributes } };
}

/** The parameters of the social network's viewed-content event, which wants all of its keys every time. */
export const facebookViewedContentParams = (params: Record<string, unknown>): Record<string, unknown> => ({
  activity_id: '',
  activity_name: '',
  ages: '',
  bucket_name: '',
  categories: '',
  city: '',
  deal: '',
  fb_currency: '',
  isSubbucket: '',
  related_activity: '',
  source: '',
  src: '',
  vendor_name: '',
  ...params,
});
