import { Fragment, type PropsWithChildren, type Ref } from 'react';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView as AwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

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

/** The same around a whole screen that holds a web page. On iOS the page makes the room by itself. */
export const PageAboveKeyboard = device.os === 'android' ? AboveKeyboard : Fragment;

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
