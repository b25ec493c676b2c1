import { formatDate } from '@/core/format';
import { type NotificationRecord, NotificationTypes } from '@/core/records/notification';
import { badge } from '@/platform/badge';
import { system } from '@/platform/system';
import type { Store } from '../createStore';
import {
  fetchServerPage,
  getDengageInboxMessages,
  markAllReadOnServer,
  markInboxMessageRead,
  markReadOnServer,
  PAGE_SIZE,
} from './api';

/** What each tab reads: the inbox, and the service's rows with these keys (all of them for an empty list). */
const SOURCES = {
  all: { hasInbox: true, keys: [] },
  consultancyAgent: {
    hasInbox: false,
    keys: [
      NotificationTypes.ConsultancyAcceptedOwner,
      NotificationTypes.ConsultancyAssigned,
      NotificationTypes.ConsultancyClosed,
      NotificationTypes.ContactNotMadeOnTime,
      NotificationTypes.ConsultancyRequestNotClosed,
    ],
  },
  alert: { hasInbox: false, keys: [NotificationTypes.Alert] },
  contact: { hasInbox: false, keys: [NotificationTypes.Contact] },
  tavorinProfile: { hasInbox: false, keys: [NotificationTypes.TavorinProfile] },
  other: { hasInbox: true, keys: null },
};

export type NotificationTab = keyof typeof SOURCES;

export interface NotificationContextValue {
  /** Newest first. None while a first page is being fetched. */
  notifications: NotificationRecord[] | null;
  /** Unread notifications of the service and of the push inbox together. */
  notificationCount: number;
  isLoading: boolean;
  /** Loads a tab's first page, unless the signed-in user's rows of that tab are held already. */
  getNotifications: (tab: NotificationTab, refresh?: boolean) => Promise<void>;
  /** Loads the next page of each source that has one. */
  getMoreNotifications: () => Promise<void>;
  readNotification: (row: NotificationRecord, language: { code: string }) => Promise<void>;
  readAllNotifications: () => Promise<void>;
}

/** One tab's list, with each source's next page; none at that source's end. */
interface Listing {
  tab: NotificationTab;
  inboxPage: number | null;
  serverPage: number | null;
  isOutdated?: boolean;
}

const timeOf = (row: NotificationRecord) => formatDate(row.createdDate).getTime() || 0;
const unreadInboxIdsOf = (rows: NotificationRecord[]) =>
  rows.flatMap(({ smsg_id, isRead }) => (smsg_id && !isRead ? smsg_id : []));

/** A new notification shifts the pages, so that one row can arrive twice. */
function merge(...lists: NotificationRecord[][]): NotificationRecord[] {
  return [...new Map(lists.flat().map((row) => [row.id, row])).values()].sort((a, b) => timeOf(b) - timeOf(a));
}

/** Android launchers count the notifications themselves, so there the badge is only ever cleared. */
function setBadgeCount(count: number) {
  if (system.isIOS) badge.setCount(count);
  else if (count === 0) setTimeout(() => badge.setCount(0), 100);
}

/** The state of one user, or of the signed-out device. It changes nothing once `isCurrent` turns false. */
export function createNotificationState(
  store: Store<NotificationContextValue>,
  isLogin: boolean,
  isCurrent: () => boolean,
): NotificationContextValue {
  let tavorinUnreadCount = 0;
  /** They outlast a tab that doesn't list the inbox, so that reading all reaches whatever the badge counts. */
  let unreadInboxIds: string[] = [];
  let listing: Listing | undefined;

  function publish(changes: Partial<NotificationContextValue> = {}) {
    if (!isCurrent()) return;
    const notificationCount = Math.max(0, tavorinUnreadCount) + unreadInboxIds.length;
    store.set({ ...changes, notificationCount });
    setBadgeCount(notificationCount);
  }

  async function loadPages(wanted: Listing) {
    const { inboxPage, serverPage, tab } = wanted;
    const [inboxRows, answer] = await Promise.all([
      inboxPage ? getDengageInboxMessages((inboxPage - 1) * PAGE_SIZE, PAGE_SIZE) : [],
      serverPage ? fetchServerPage(serverPage, SOURCES[tab].keys ?? []) : null,
    ]);
    if (wanted !== listing) return;

    const serverRows = answer?.mobileDeviceNotificationDtos ?? [];
    const held = store.get().notifications;
    // A short list asks for more whenever its rows are replaced, which after a failure would never end.
    const isUnchanged = held && inboxRows.length + serverRows.length === 0;
    const notifications = isUnchanged ? held : merge(inboxRows, held ?? [], serverRows);
    if (inboxPage) {
      wanted.inboxPage = inboxRows.length < PAGE_SIZE ? null : inboxPage + 1;
      unreadInboxIds = unreadInboxIdsOf(notifications);
    }
    // Without an answer the same page is asked for again.
    if (serverPage && answer) {
      const isLast = serverRows.length === 0 || serverPage * PAGE_SIZE >= (answer.totalNotificationCount ?? 0);
      wanted.serverPage = isLast ? null : serverPage + 1;
      tavorinUnreadCount = answer.unReadNotificationCount ?? 0;
    }
    publish({ notifications, isLoading: false });
  }

  function showAsRead(isMeant: (row: NotificationRecord) => boolean) {
    const rows = store.get().notifications;
    store.set({ notifications: rows?.map((row) => (isMeant(row) ? { ...row, isRead: true } : row)) ?? null });
  }

  return {
    notifications: null,
    notificationCount: 0,
    isLoading: false,

    async getNotifications(tab, refresh = false) {
      if (
        isLogin &&
        !refresh &&
        listing?.tab === tab &&
        !listing.isOutdated &&
        (listing.serverPage !== 1 || store.get().isLoading)
      )
        return;
      const { hasInbox, keys } = SOURCES[tab];
      listing = { tab, inboxPage: hasInbox ? 1 : null, serverPage: isLogin && keys ? 1 : null };
      store.set({ notifications: null, isLoading: true });
      await loadPages(listing);
    },

    async getMoreNotifications() {
      if (store.get().isLoading || !(listing?.inboxPage || listing?.serverPage)) return;
      store.set({ isLoading: true });
      await loadPages(listing);
    },

    async readNotification({ id, isRead, smsg_id }, language) {
      if (isRead) return;
      showAsRead((row) => row.id === id);
      try {
        if (smsg_id) {
          if (await markInboxMessageRead(smsg_id)) unreadInboxIds = unreadInboxIds.filter((other) => other !== smsg_id);
        } else if (await markReadOnServer(id, language)) tavorinUnreadCount -= 1;
      } catch (error) {
        console.error('Error updating Tavorin notification status:', error);
      }
      publish();
    },

    async readAllNotifications() {
      const inboxIds = unreadInboxIds;
      unreadInboxIds = [];
      tavorinUnreadCount = 0;
      if (listing) listing.isOutdated = true;
      showAsRead(() => true);
      publish();
      await Promise.all([...inboxIds.map(markInboxMessageRead), isLogin && markAllReadOnServer()]);
    },
  };
}
