export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** Only a button closes the dialog; without any it has "OK". Each one stays until it is answered, then comes the next. */
export type Alert = (title: string, message?: string, buttons?: AlertButton[]) => void;
