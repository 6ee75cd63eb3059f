import { socialKit } from '@/platform/socialKit';
import { registrationRecord, type Registration } from '@/rules/account/registration';
import { Api } from '@/services/api';
import { log } from '@/services/log';

import { askForTrackingTransparency } from './consent';

const EVENT = 'fb_mobile_complete_registration';

const failed = (error: unknown) => log('Registration event error:', error);

/** Both events hold the e-mail, the phone and the children's ages, so neither goes unless tracking is allowed. */
export function logRegistrationSuccess(registration: Registration): void {
  const record = registrationRecord(registration);
  const custom = { fb_content: [record], fb_registration_method: record.fb_registration_method };
  askForTrackingTransparency(() => {
    Api.fbTrackCustomEvents(custom, EVENT).catch(failed);
    socialKit.logEvent(EVENT, record).catch(failed);
  }).catch(failed);
}
