// Browsers keep the focused field in view by themselves.
import { Fragment, type PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';

import type { KeyboardAwareScrollViewProps } from './types';

/**
 * Adds no element of its own around the app.
 */
export const KeyboardRoot = ({ children }: PropsWithChildren) => <>{children}</>;

export const AboveKeyboard = ({ children }: PropsWithChildren) => <View style={{ flex: 1 }}>{children}</View>;

/**
 * A Fragment takes no style or other view props, so callers can pass children only.
 */
export const PageAboveKeyboard = Fragment;

/**
 * The caller's props come last and may override the tap setting.
 */
export const KeyboardAwareScrollView = (props: KeyboardAwareScrollViewProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);
