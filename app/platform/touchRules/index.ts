import { ReactNativeFeatureFlags } from 'react-native/react-private-interface';

// Since 0.88, React Native hands out touches by rules that ignore `stopPropagation`: a modal would take those of the
// photos and sheets in it, and iOS would drop each tap beside a resting finger. The older rules are still there.
ReactNativeFeatureFlags.override({ enableNativeEventTargetEventDispatching: () => false });
