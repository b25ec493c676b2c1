import { createListeners } from '@/platform/listeners';
import { system } from '@/platform/system';
import { toast } from '@/platform/toast';

export interface MessageOptions {
  message: string | null | undefined;
  /** Says what kind of message it is. Every kind looks the same. */
  type?: 'danger' | 'warning' | 'success' | 'info' | 'default';
  /** Shown when `message` is missing or blank. */
  fallbackMessage?: string;
}

export interface FlashMessage {
  /** Differs between two showings of the same text. */
  id: number;
  message: string;
  /** How long it is shown, in milliseconds. */
  duration: number;
}

const changes = createListeners<void>();
let current: FlashMessage | null = null;
let lastId = 0;

function show(message: FlashMessage | null) {
  current = message;
  changes.emit();
}

/**
 * The message on screen on iOS, in the shape that `useSyncExternalStore` takes. `FlashMessageHost` hides it when its
 * time is up.
 */
export const flashMessages = {
  subscribe: changes.add,
  getCurrent: () => current,
  hide(id: number) {
    if (current?.id === id) show(null);
  },
};

const readingTime = (text: string) => Math.min(Math.max(text.length * 70, 2000), 7000);

export function showMessage({ message, fallbackMessage }: MessageOptions): void {
  // `message` is often an unchecked field of a server's answer, so it can be something else than a string.
  const text = typeof message === 'string' && message.trim() ? message : fallbackMessage;
  if (!text) return;
  if (system.isAndroid) toast.show(text);
  else show({ id: ++lastId, message: text, duration: readingTime(text) });
}

export function showSafeMessage(
  message: MessageOptions['message'],
  options: Pick<MessageOptions, 'type'> = {},
  fallbackMessage = 'An error occurred',
): void {
  showMessage({ ...options, message, fallbackMessage });
}
