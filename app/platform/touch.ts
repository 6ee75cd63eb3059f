let tell = () => {};

/** For the outermost view: it hears of every touch of the app, also on disabled buttons and in modals. */
export const noteTouch = () => tell();

/** The first touch of the app that comes `ms` from now or later. */
export const touchAfter = (ms: number) => new Promise<void>((resolve) => setTimeout(() => (tell = resolve), ms));
