import { Fragment, type PropsWithChildren, type Ref } from 'react';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView as AwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { device } from '../device';
import type { KeyboardAwareScrollViewProps } from './types';

const GAP_ABOVE_KEYBOARD = 24;

/** Mounted once, around everything. */
export const KeyboardRoot = ({ children }: PropsWithChildren) => <KeyboardProvider>{children}</KeyboardProvider>;

/** Fills its parent down to the keyboard. React Native's own view doesn't hear of a keyboard in a modal on Android. */
export const AboveKeyboard = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
    {children}
  </KeyboardAvoidingView>
);

/** Its page keeps clear of Android's buttons, which the keyboard covers: without the difference a gap would show. */
function AndroidPage({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={{ flex: 1 }}>
      {children}
    </KeyboardAvoidingView>
  );
}

/** Around a whole screen that holds a web page. On iOS the page makes the room by itself. */
export const PageAboveKeyboard = device.os === 'android' ? AndroidPage : Fragment;

/** Keeps the focused field above the keyboard; a tap on a button counts while the keyboard is open. */
export function KeyboardAwareScrollView({ ref, extraScrollHeight = 0, ...props }: KeyboardAwareScrollViewProps) {
  return (
    <AwareScrollView
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      bottomOffset={GAP_ABOVE_KEYBOARD + extraScrollHeight}
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
}
