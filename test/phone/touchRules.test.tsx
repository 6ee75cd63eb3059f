test("React Native still has the rules for touches that the app's modals, photos and sheets rest on", () => {
  jest.isolateModules(() => {
    jest.requireActual('@/platform/touchRules');
    const { ReactNativeFeatureFlags } = jest.requireActual<typeof import('react-native/react-private-interface')>(
      'react-native/react-private-interface',
    );
    expect(ReactNativeFeatureFlags.enableNativeEventTargetEventDispatching()).toBe(false);
  });
});
