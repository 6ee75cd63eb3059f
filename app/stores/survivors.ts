import { config } from './config';
import { data } from './data/state';
import { experiment } from './experiments/state';
import { surviving } from './support/state';
import { user } from './user/state';

/** All that outlives a sign-out. Every other field of every store goes back to its fresh value. */
export const survivors = () => [
  surviving(user, 'initialized', 'firstTime'),
  surviving(data, 'tenants', 'coreVersion', 'version', 'wasConnected'),
  surviving(experiment, 'experimentID'),
  { state: config, fields: Object.keys(config).filter((field) => field !== 'wallet_balance') },
];
