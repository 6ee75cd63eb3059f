/*
 * Shows Apple's native button with a fixed type, white style and corner radius, while the size and
 * the press handler come from the caller. `label` isn't read here.
 */
import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
} from 'expo-apple-authentication';

import type { AppleButtonProps } from './types';

/** The system's own sign-in button; show it only where `signIn.supportsApple`. */
export function AppleButton({ style, onPress }: AppleButtonProps) {
  return (
    <AppleAuthenticationButton
      buttonType={AppleAuthenticationButtonType.SIGN_IN}
      buttonStyle={AppleAuthenticationButtonStyle.WHITE}
      cornerRadius={8}
      style={style}
      onPress={onPress}
    />
  );
}
