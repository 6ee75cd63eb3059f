import { socialKit } from '@/platform/socialKit';
import { customViewOf, type Viewed, type ViewForm } from '@/rules/activity/contentView';
import { facebookViewedContentParams } from '@/rules/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';

import { askForTrackingTransparency } from './consent';

const EVENT = 'fb_mobile_content_view';

const failed = (error: unknown) => log('Viewed content event error:', error);

/** Tells the social network of a tapped card, if tracking is allowed: its standard event, and with `form` the custom one. */
export function trackContentView(viewed: Viewed, form?: ViewForm): void {
  askForTrackingTransparency(() => {
    if (form) Api.fbTrackCustomEvents(customViewOf(viewed, form), EVENT).catch(failed);
    socialKit.logEvent(EVENT, facebookViewedContentParams(viewed)).catch(failed);
  }).catch(failed);
}
