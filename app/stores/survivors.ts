import { config } from './config/state';
import { dataState } from './data/state';
import { experiment } from './experiments/state';
import { payments } from './payments/state';
import { surviving } from './support/state';
import { user } from './user/state';

const PERSONAL_CONFIG = ['endedFor', 'loadedFor'];

/** All that outlives a sign-out. Every other field of every store goes back to its fresh value. */
export const survivors = () => [
  surviving(user, 'initialized', 'firstTime'),
  surviving(dataState, 'tenants', 'coreVersion', 'version', 'wasConnected'),
  surviving(experiment, 'experimentID'),
  surviving(payments, 'unsettled', 'knownBookings'),
  { state: config, fields: Object.keys(config).filter((field) => !PERSONAL_CONFIG.includes(field)) },
];
