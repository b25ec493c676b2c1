import { isIOS } from './host';
import { emit } from './runtime';
import { copy } from './stub';

export interface PushMessage {
  customParams?: { key: string; value: string }[];
  targetUrl?: string;
}

/** The message that was pressed last, until the app has taken it. */
let pressed: PushMessage | undefined;

const response = () =>
  pressed ? { notification: { request: { content: {}, trigger: { type: 'push', payload: pressed } } } } : null;

function forget() {
  pressed = undefined;
}

/** A press while the app is in memory. */
export function pressPush(message: PushMessage): void {
  pressed = copy(message);
  if (isIOS) {
    emit('onDidReceiveNotificationResponse', response());
    return;
  }
  // The SDK's own screen comes in front for a moment, and opens the link. The bridge never hears of the press.
  emit('appStateDidChange', { app_state: 'background' });
  if (message.targetUrl) emit('url', { url: message.targetUrl });
  emit('appStateDidChange', { app_state: 'active' });
}

export const notificationsEmitter = { getLastNotificationResponse: response, clearLastNotificationResponse: forget };

/** What the SDK has stored. On iOS that is only a message that launched the app. */
export async function takePayload(): Promise<string> {
  if (isIOS || !pressed) return '';
  const payload = JSON.stringify(pressed);
  forget();
  return payload;
}
