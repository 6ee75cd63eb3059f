/** The dialog is open for as long as it is mounted. */
export interface DatePickerProps {
  /** The day on which it opens. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** "en" or "ar"; Android follows the phone's language. */
  locale: string;
  texts: { title: string; confirm: string; cancel: string };
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
