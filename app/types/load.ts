/** How the wait for some data stands: what `useLoad` gives, what a store's flags map to, what `StatusView` shows. */
export type Load = {
  /** There is nothing to show yet, and a request is under way. */
  loading: boolean;
  failed: boolean;
  reload: () => unknown;
};
