/*
 * Sets `app` on the browser's window; a later call replaces the value.
 */
import type { OfferForInspection } from './types';

export const offerForInspection: OfferForInspection = (app) => void Object.assign(window, { app });
