import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';

import { device } from '../device';
import type { Calendar } from './types';

const FIRST_IOS_WITH_FREE_DIALOG = 17;
const DURATION_MS = 60 * 60 * 1000;

export const calendar: Calendar = {
  async addEvent(event) {
    if (device.os === 'ios' && device.osVersion < FIRST_IOS_WITH_FREE_DIALOG) {
      if (!(await requestCalendarPermissionsAsync()).granted) throw new Error('The calendar was refused.');
    }
    // Without an end, the dialog would offer one that has nothing to do with the start.
    await createEventInCalendarAsync({ ...event, endDate: new Date(Date.parse(event.startDate) + DURATION_MS) });
  },
};
