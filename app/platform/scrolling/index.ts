/** Hands on the scroll events of a view that is shown. On a phone these are all. */
export const whileShown = <Handler>(onScroll: Handler): Handler => onScroll;
