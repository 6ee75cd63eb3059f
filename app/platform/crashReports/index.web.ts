/*
 * Records each call in place of reporting it. Log lines and errors lose their queries first, and
 * an error is reduced to its string form.
 */
import { record } from '../standIn';
import type { CrashReports } from './types';
import { withoutQueries } from './withoutQueries';

export const crashReports: CrashReports = {
  start: () => record('crashReports', 'start'),
  log: (text) => record('crashReports', 'log', { text: withoutQueries(text) }),
  report: (error) => record('crashReports', 'report', { text: withoutQueries(String(error)) }),
  setAttribute: (name, value) => record('crashReports', 'setAttribute', { name, value }),
};
