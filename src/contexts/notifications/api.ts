import { endpoints } from '@/core/endpoints';
import { get, getSuccess, post, withQuery } from '@/core/http';
import { type NotificationPage, type NotificationRecord, NotificationTypes } from '@/core/records/notification';
import type { Page } from '@/core/requests';
import { pushPlatform } from '@/platform/pushPlatform';

const PAGE_SIZE = 20;

export async function fetchServerPage(page: number, keys: readonly number[]) {
  const address = withQuery(endpoints.notifications.list, { page, itemsPerPage: PAGE_SIZE });
  const filter = keys.map((key) => `&keys=${key}`).join('');
  const answer = await get<NotificationPage>(address + filter, { silent: true, whenEmpty: {} });
  if (!answer) return null;

  const sent = answer.mobileDeviceNotificationDtos ?? [];
  const total = answer.totalNotificationCount;
  return {
    // A row without an id could never be marked as read, so it is left out.
    rows: sent.flatMap((row): NotificationRecord[] => (row?.id == null ? [] : [{ ...row, id: row.id }])),
    hasMore: total == null ? sent.length >= PAGE_SIZE : sent.length > 0 && page * PAGE_SIZE < total,
    unreadCount: answer.unReadNotificationCount ?? 0,
  };
}

/** Returns null if the inbox can't be read. */
export async function fetchInboxPage(page: number): Promise<Page<NotificationRecord> | null> {
  const rows = await getDengageInboxMessages((page - 1) * PAGE_SIZE, PAGE_SIZE);
  return rows && { rows, hasMore: rows.length >= PAGE_SIZE };
}

async function getDengageInboxMessages(offset: number, count: number): Promise<NotificationRecord[] | null> {
  try {
    const messages = await pushPlatform.getInboxMessages(offset, count);
    return messages.map(({ smsg_id, is_clicked, message_json: { title, message, receiveDate, targetUrl } }) => ({
      id: `inbox-${smsg_id}`,
      key: NotificationTypes.DeeplinkFromDengage,
      title,
      content: [title, message].filter(Boolean).join('\n'),
      value: targetUrl,
      createdDate: receiveDate,
      isRead: is_clicked,
      smsg_id,
    }));
  } catch {
    return null;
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
