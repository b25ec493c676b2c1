export interface Toast {
  /** Android's long system toast, centred. iOS has none. */
  show(message: string): void;
}
