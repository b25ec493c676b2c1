/** The system's date picker as a dialog. It shows while mounted: unmount it on either callback. */
export interface DateTimePickerProps {
  /** Not shown on Android, whose picker has no title. */
  title?: string;
  value: Date;
  mode: 'date' | 'time' | 'datetime';
  minimumDate?: Date;
  maximumDate?: Date;
  /** Such as "tr-TR". Android's picker follows the language of the system instead. */
  locale: string;
  theme: 'light' | 'dark';
  confirmText: string;
  cancelText: string;
  /** `value` is within the limits. In the mode "date" it keeps its old time, and in the mode "time" its old day. */
  onConfirm(value: Date): void;
  onCancel(): void;
}
