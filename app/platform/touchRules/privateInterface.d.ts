declare module 'react-native/react-private-interface' {
  export const ReactNativeFeatureFlags: {
    /** Throws once any flag has been read. */
    override(flags: { enableNativeEventTargetEventDispatching: () => boolean }): void;
    enableNativeEventTargetEventDispatching(): boolean;
  };
}
