import { markReadOnServer } from '@/contexts';
import { onReconnect } from '@/core/device';
import { watchSignIn } from '@/core/http';
import { type NotificationRecord, NotificationTypes } from '@/core/records/notification';
import { arrayToObject } from '@/core/text';
import { system } from '@/platform/system';
import { notificationRoutes, type RouteMeans } from './notificationRoutes';

interface PushPayload {
  customParams?: { key: string; value: string }[];
  targetUrl?: string;
}

/** Marks a notification as read on the server. If that fails, it is tried once more when the network comes back. */
function markRead(id: string | undefined, onMarked?: () => void) {
  const isSameSignIn = watchSignIn();
  const mark = () => markReadOnServer(id).then(onMarked);
  const report = (error: unknown) => console.error('Failed to update notification status:', error);

  mark().catch((error) => {
    report(error);
    const stop = onReconnect(() => {
      stop();
      if (isSameSignIn()) mark().catch(report);
    });
  });
}

/**
 * Opens what a pressed push message is about. The message is also marked as read on the server, and then `onMarked` is
 * called. This never throws, because the payload comes from outside.
 */
export function navigatePushNotification(payload: string, means: RouteMeans, onMarked?: () => void): void {
  try {
    const message: PushPayload = JSON.parse(payload);
    const { customParams } = message;
    // On Android the push platform has opened the address by itself.
    const targetUrl = system.isAndroid ? undefined : message.targetUrl;
    if (!customParams?.length) {
      if (typeof targetUrl === 'string') means.openLink(targetUrl);
      return;
    }
    const { Id, Key, Value = '', Content } = arrayToObject(customParams);

    markRead(Id, onMarked);
    // Otherwise a screen would open beneath them. A web page opens above them, and iOS could not remove them beneath it.
    if (Number(Key) !== NotificationTypes.DeeplinkFromBackend) means.closePages();
    if (typeof Key === 'string')
      notificationRoutes[Number(Key)]?.push?.({ value: Value, name: Content, targetUrl }, means);
  } catch (error) {
    console.error(error);
  }
}

export function openNotificationRow({ key, value, title, smsg_id }: NotificationRecord, means: RouteMeans): void {
  try {
    const text = value ?? '';
    const subject = { value: text, name: title ?? undefined, targetUrl: smsg_id ? text : undefined };
    if (key) notificationRoutes[key]?.row?.(subject, means);
  } catch (error) {
    console.error('Navigation or read error:', error);
  }
}
