/*
 * Posts one event to our server's log, with the device's id in the body.
 */
import { device } from '@/platform/device';
import { eventLogBody } from '@/rules/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { AccountEssentials } from '@/types/account';

import type { EventName, EventProperties } from './events';

export const Tracking = {
  /** Sends one event to our server's log. Never fails. */
  async tracker(properties: EventProperties, essentials: AccountEssentials, name: EventName): Promise<void> {
    try {
      // The id is awaited inside the `try`, so if it can't be read, that is logged and no request
      // goes out.
      await Api.track(eventLogBody(name, await device.id(), properties), essentials);
    } catch (error) {
      log('Tracking error:', error);
    }
  },
};
