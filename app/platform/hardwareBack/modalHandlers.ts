/** In the browser: what the back button does to each open modal, the topmost last. */
export const modalHandlers = new Set<() => void>();
