/** The system's date picker as a dialog. It shows while mounted: unmount it on either callback. */
export interface DateTimePickerProps {
  /** Android's picker has no place for it. */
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
  /** The value lies within the limits, and keeps what the mode does not ask for. */
  onConfirm(value: Date): void;
  onCancel(): void;
}
