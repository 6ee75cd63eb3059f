/** Starts the app anew: all that isn't stored on the device is gone. */
export type Restart = () => void;
