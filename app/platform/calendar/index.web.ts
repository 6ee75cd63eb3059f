/*
 * Plays the calendar dialog: it rejects if the setup denies access, else records the event and,
 * outside tests, shows it in an alert with the start in local time.
 */
import { alert } from '../alert';
import { isUnderTest, record, setup } from '../standIn';
import type { Calendar } from './types';

export const calendar: Calendar = {
  async addEvent(event) {
    if (setup().calendar === 'denied') throw new Error('The calendar was refused.');
    record('calendar', 'addEvent', event);
    if (isUnderTest) return;
    const start = new Date(event.startDate).toLocaleString();
    alert('A phone would add this to its calendar', [event.title, event.location, start].join('\n'));
  },
};
