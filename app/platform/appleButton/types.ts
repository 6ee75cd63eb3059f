import type { StyleProp, ViewStyle } from 'react-native';

export interface AppleButtonProps {
  /** The browser's text; the system writes its own. */
  label: string;
  /** Must give the size. */
  style: StyleProp<Pick<ViewStyle, 'width' | 'height' | 'marginTop' | 'marginBottom' | 'alignSelf'>>;
  onPress: () => void;
}
