/*
 * Holds the experiment id, which is null until `init` sets it.
 */
import { createState } from '../support/state';

export const experiment = createState(() => ({ experimentID: null as number | null }));
