/*
 * Takes the value and ignores it, so callers needn't ask for the platform.
 */
import type { OfferForInspection } from './types';

export const offerForInspection: OfferForInspection = () => {};
