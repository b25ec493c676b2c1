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
  /** Without `buttons`, the alert has the button "OK". Android shows at most three. */
  alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
  /** Returns the typed text, or null when the user cancels. Android needs `PlatformHost` mounted. */
  prompt(request: PromptRequest): Promise<string | null>;
}
