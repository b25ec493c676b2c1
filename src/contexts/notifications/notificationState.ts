import { type NotificationRecord, NotificationTypes } from '@/core/records/notification';
import { badge } from '@/platform/badge';
import type { Unsubscribe } from '@/platform/listeners';
import { system } from '@/platform/system';
import type { Store } from '../createStore';
import { fetchInboxPage, fetchServerPage, markAllReadOnServer, markInboxMessageRead, markReadOnServer } from './api';
import { EMPTY_SOURCE, mergeSources, type Source, withPage } from './sources';

/**
 * What each tab lists: the push inbox if `hasInbox` is true, and the service's notifications of the types in `keys`. An
 * empty `keys` stands for all types, null for none.
 */
const TABS = {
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
  blog: { hasInbox: false, keys: [NotificationTypes.Blog] },
  other: { hasInbox: true, keys: null },
};

export type NotificationTab = keyof typeof TABS;

export interface NotificationContextValue {
  /** Newest first. Null while a tab's first page is being fetched. */
  notifications: NotificationRecord[] | null;
  /** Unread notifications of the service and of the push inbox together. */
  notificationCount: number;
  isLoading: boolean;
  /** The first page is being fetched again, while the held rows stay. */
  isRefreshing: boolean;
  /** The service's first page could not be read. The rows are then the inbox's, and the service's earlier ones. */
  hasFailed: boolean;
  hasNextPageFailed: boolean;
  /** Loads a tab's first page, unless the signed-in user's rows of that tab are held already. */
  getNotifications: (tab: NotificationTab) => Promise<void>;
  /** Loads the first page of the present tab again. */
  reloadNotifications: () => Promise<void>;
  /** Loads the next page of each source that has one. */
  getMoreNotifications: () => Promise<void>;
  readNotification: (row: NotificationRecord, language: { code: string }) => Promise<void>;
  readAllNotifications: () => Promise<void>;
  /**
   * Reads the present tab's first page and the count again, without a loading indicator. Returns whether that
   * succeeded. A failure changes nothing.
   */
  followComeback: () => Promise<boolean>;
  /** While `isReadingOn()` is true, `followComeback` adds no rows: they would push down what the user is reading. */
  keepRowsWhile: (isReadingOn: () => boolean) => Unsubscribe;
}

/** One tab's list. Each load of a first page starts a new `Listing`, and late answers for the old one are dropped. */
interface Listing {
  tab: NotificationTab;
  inbox: Source;
  server: Source;
  isOutdated?: boolean;
}

/** Rows that the user has read. Pages requested before the service recorded this still list them as unread. */
interface Reading {
  isMeant: (row: NotificationRecord) => boolean;
  isKnown: boolean;
}

function markIn(listing: Listing, { isMeant }: Reading) {
  const asRead = (source: Source) => ({
    ...source,
    rows: source.rows.map((row) => (isMeant(row) ? { ...row, isRead: true } : row)),
  });
  listing.inbox = asRead(listing.inbox);
  listing.server = asRead(listing.server);
}

const unreadInboxIdsOf = ({ rows }: Pick<Source, 'rows'>) =>
  rows.flatMap(({ smsg_id, isRead }) => (smsg_id && !isRead ? smsg_id : []));

const NO_PAGE = { rows: [], hasMore: false };
const NO_FAILURE = { hasFailed: false, hasNextPageFailed: false };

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
  /**
   * The unread messages of the inbox. They are kept while a tab without the inbox shows, so that marking all as read
   * covers everything the badge counts.
   */
  let unreadInboxIds: string[] = [];
  let listing: Listing | undefined;
  let readings: Reading[] = [];
  let loadCount = 0;
  let isReadingOn = () => false;

  function publish(changes: Partial<NotificationContextValue> = {}, { hasRead = false } = {}) {
    if (!isCurrent()) return;
    const notificationCount = Math.max(0, tavorinUnreadCount) + unreadInboxIds.length;
    store.set({ ...changes, notificationCount });
    // On Android, clearing the badge also removes the messages from the tray. Before the user has read anything, a new
    // one may be waiting there.
    if (system.isIOS || hasRead) setBadgeCount(notificationCount);
  }

  const rowsOf = ({ inbox, server }: Listing) => mergeSources(inbox, server);

  function beginLoad() {
    readings = readings.filter(({ isKnown }) => !isKnown);
    return ++loadCount;
  }

  /** A source's first page replaces all rows held from that source. An inbox that cannot be read counts as empty. */
  async function loadPages(wanted: Listing, inboxPage: number | null, serverPage: number | null) {
    beginLoad();
    const [inbox, server] = await Promise.all([
      inboxPage ? fetchInboxPage(inboxPage).then((page) => page ?? NO_PAGE) : null,
      serverPage ? fetchServerPage(serverPage, TABS[wanted.tab].keys ?? []) : null,
    ]);
    if (wanted !== listing) return;

    if (inboxPage && inbox) {
      wanted.inbox = withPage(inboxPage > 1 ? wanted.inbox : EMPTY_SOURCE, inboxPage, inbox);
    }
    if (serverPage && server) {
      wanted.server = withPage(serverPage > 1 ? wanted.server : EMPTY_SOURCE, serverPage, server);
    }
    if (readings.length === 0) {
      if (inbox) unreadInboxIds = unreadInboxIdsOf(wanted.inbox);
      if (server) tavorinUnreadCount = server.unreadCount;
    }
    for (const reading of readings) markIn(wanted, reading);
    const failure = serverPage && !server && (serverPage > 1 ? { hasNextPageFailed: true } : { hasFailed: true });
    publish({ notifications: rowsOf(wanted), isLoading: false, isRefreshing: false, ...failure });
  }

  function loadFirstPages(wanted: Pick<Listing, 'tab' | 'inbox' | 'server'>) {
    const { hasInbox, keys } = TABS[wanted.tab];
    listing = { ...wanted, isOutdated: false };
    return loadPages(listing, hasInbox ? 1 : null, isLogin && keys ? 1 : null);
  }

  async function readAgain() {
    if (!listing) return;
    store.set({ isLoading: true, isRefreshing: true, ...NO_FAILURE });
    await loadFirstPages(listing);
  }

  /** Shows the rows as read at once. Returns whether the service or the inbox has accepted the change. */
  async function markAsRead(isMeant: Reading['isMeant'], tell: () => Promise<unknown>): Promise<boolean> {
    const reading = { isMeant, isKnown: false };
    const shown = listing;
    readings.push(reading);
    if (shown) markIn(shown, reading);
    if (shown && store.get().notifications) store.set({ notifications: rowsOf(shown) });

    try {
      reading.isKnown = Boolean(await tell());
    } catch (error) {
      console.error('Error updating Tavorin notification status:', error);
    }
    if (reading.isKnown) return true;

    readings = readings.filter((other) => other !== reading);
    // The write failed, but a list loaded meanwhile already shows these rows as read. Loading further pages would not
    // correct them, so read the list again from its first page.
    if (isCurrent() && listing !== shown) void readAgain();
    return false;
  }

  return {
    notifications: null,
    notificationCount: 0,
    isLoading: false,
    isRefreshing: false,
    ...NO_FAILURE,

    async getNotifications(tab) {
      if (isLogin && listing?.tab === tab && !listing.isOutdated && !store.get().hasFailed) return;
      store.set({ notifications: null, isLoading: true, isRefreshing: false, ...NO_FAILURE });
      await loadFirstPages({ tab, inbox: EMPTY_SOURCE, server: EMPTY_SOURCE });
    },

    async reloadNotifications() {
      if (!store.get().isLoading) await readAgain();
    },

    async getMoreNotifications() {
      if (store.get().isLoading || !(listing?.inbox.nextPage || listing?.server.nextPage)) return;
      store.set({ isLoading: true, hasNextPageFailed: false });
      await loadPages(listing, listing.inbox.nextPage, listing.server.nextPage);
    },

    async readNotification({ id, isRead, smsg_id }, language) {
      if (isRead) return;
      const isKnown = await markAsRead(
        (row) => row.id === id,
        () => (smsg_id ? markInboxMessageRead(smsg_id) : markReadOnServer(id, language)),
      );
      if (isKnown && smsg_id) unreadInboxIds = unreadInboxIds.filter((other) => other !== smsg_id);
      else if (isKnown) tavorinUnreadCount -= 1;
      publish({}, { hasRead: true });
    },

    async readAllNotifications() {
      const inboxIds = unreadInboxIds;
      unreadInboxIds = [];
      tavorinUnreadCount = 0;
      if (listing) listing.isOutdated = true;
      publish({}, { hasRead: true });
      await markAsRead(
        () => true,
        async () => {
          const told = await Promise.all([
            isLogin ? markAllReadOnServer() : true,
            ...inboxIds.map(markInboxMessageRead),
          ]);
          return told.every(Boolean);
        },
      );
    },

    async followComeback() {
      const held = listing;
      if (!held || store.get().isLoading) return false;
      const load = beginLoad();
      const { hasInbox, keys } = TABS[held.tab];
      // Reads both sources, whatever the tab lists, because the count includes both.
      const [inbox, server] = await Promise.all([fetchInboxPage(1), fetchServerPage(1, keys ?? [])]);
      // If the user has loaded or read rows meanwhile, these answers are out of date.
      if (!server || load !== loadCount || readings.length > 0) return false;

      tavorinUnreadCount = server.unreadCount;
      if (inbox) unreadInboxIds = unreadInboxIdsOf(inbox);
      if (isReadingOn()) {
        held.isOutdated = true;
        publish();
        return true;
      }
      listing = {
        tab: held.tab,
        inbox: hasInbox && inbox ? withPage(EMPTY_SOURCE, 1, inbox) : held.inbox,
        server: keys ? withPage(EMPTY_SOURCE, 1, server) : held.server,
      };
      publish({ notifications: rowsOf(listing), ...NO_FAILURE });
      return true;
    },

    keepRowsWhile(isReading) {
      isReadingOn = isReading;
      return () => {
        isReadingOn = () => false;
      };
    },
  };
}
