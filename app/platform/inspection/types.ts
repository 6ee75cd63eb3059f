/** Puts a value on the page as `window.app`; does nothing on a phone. */
export type OfferForInspection = (value: object) => void;
