/**
 * Changes nothing in the browser; the empty export makes this a module.
 */
export {};
