export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** Whether a tap beside the dialog closes it; false by default. */
  cancelable?: boolean;
  onDismiss?: () => void;
}

/** Without buttons the dialog has the system's own "OK". */
export type Alert = (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) => void;
