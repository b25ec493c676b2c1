import { endpoints } from '@/core/endpoints';
import { get, getSuccess, post, withQuery } from '@/core/http';
import { type NotificationPage, type NotificationRecord, NotificationTypes } from '@/core/records/notification';
import { pushPlatform } from '@/platform/pushPlatform';

export const PAGE_SIZE = 20;

export function fetchServerPage(page: number, keys: readonly number[]) {
  const address = withQuery(endpoints.notifications.list, { page, itemsPerPage: PAGE_SIZE });
  return get<NotificationPage>(address + keys.map((key) => `&keys=${key}`).join(''), { silent: true });
}

/** An inbox that cannot be read counts as empty. */
export async function getDengageInboxMessages(offset: number, count: number): Promise<NotificationRecord[]> {
  try {
    const messages = await pushPlatform.getInboxMessages(offset, count);
    return messages.map(({ smsg_id, is_clicked, message_json: { title, message, receiveDate, targetUrl } }) => ({
      id: `inbox-${smsg_id}`,
      key: NotificationTypes.DeeplinkFromDengage,
      title,
      content: `${title}\n${message}`,
      value: targetUrl,
      createdDate: receiveDate,
      isRead: is_clicked,
      smsg_id,
    }));
  } catch {
    return [];
  }
}

export function markReadOnServer(notificationId: number | string | undefined, language?: { code: string }) {
  return post(endpoints.notifications.statusNotification, { isRead: true, notificationId }, { language });
}

export const markAllReadOnServer = () => getSuccess(endpoints.notifications.readAll, { silent: true });

export const markInboxMessageRead = (id: string): Promise<boolean> =>
  pushPlatform.setInboxMessageAsClicked(id).then(
    () => true,
    () => false,
  );
