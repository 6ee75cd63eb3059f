export { allowsTracking, askForTrackingTransparency, startSocialKit } from './consent';
export { trackContentView } from './contentView';
export type { EventName, EventProperties } from './events';
export { logRegistrationSuccess } from './registration';
export { Segment } from './Segment';
export { sentrySwitch } from './sentrySwitch';
export { Tracking } from './Tracking';
