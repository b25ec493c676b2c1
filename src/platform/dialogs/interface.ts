export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?(): void;
}

export interface AlertOptions {
  userInterfaceStyle?: 'light' | 'dark';
  /** Android: a tap outside or the back button closes the alert. */
  cancelable?: boolean;
  onDismiss?(): void;
}

export interface PromptRequest {
  title: string;
  message?: string;
  /** The hint in the empty input. The system's prompt on iOS shows none. */
  placeholder?: string;
  confirmText: string;
  cancelText: string;
  isDestructive?: boolean;
  userInterfaceStyle?: 'light' | 'dark';
}

export interface Dialogs {
  /** Without buttons there is one, "OK". Android shows at most three. */
  alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
  /** The typed text, or null when cancelled. Android needs `PlatformHost` mounted. */
  prompt(request: PromptRequest): Promise<string | null>;
}
