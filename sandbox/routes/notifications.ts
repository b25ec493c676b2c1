/*
 * Holds sample notifications for three accounts and lets a user list them and mark them as read;
 * it also switches the user's notification permissions. The samples are written as short tuples,
 * which `rowsOf` turns into full records with ids, dates and read marks. Handlers get the stored
 * rows from `ownRows` and change them in place, so a mark shows in the next listing. Permissions
 * are kept on the account instead, under `information`.
 */
import type { NotificationRecord } from '@/core/records/notification';
import { ringingAlertOf } from '../data/alerts';
import { CONTACT_NOTIFICATION_ID } from '../data/contacts';
import { FIRST_PROPERTY_ID } from '../data/properties';
import { sampleAccounts } from '../data/sampleAccounts';
import { daysAgo } from '../data/time';
import { type Call, defineStore, get, post, put, refuse } from '../server';

/**
 * The value is text whose form depends on the key: JSON with an agent's id for 70 and 90, an
 * alert's bare id for 20, and nothing for 10.
 */
type Sample = [key: number, title: string, content: string, value?: string];

const { owner, agent, turkish } = sampleAccounts;
const ofContacts = JSON.stringify({ ContactNotificationId: CONTACT_NOTIFICATION_ID });
const ofAgent = JSON.stringify({ AgentId: agent.id });

/** Its title is the alert's name, which heads the matches that it opens. */
function newMatches(userId: string, content: string): Sample {
  // The alert is looked up for the user who gets the notification, so the id in the value belongs
  // to one of their own alerts.
  const { Id, Name } = ringingAlertOf(userId);
  return [20, Name, content, String(Id)];
}

/** Newest first; the first two are unread. */
const rowsOf = (samples: Sample[]): NotificationRecord[] =>
  samples.map(([key, title, content, value], index) => ({
    id: index + 1,
    key,
    title,
    content,
    value,
    createdDate: daysAgo(0.1 + index * 2),
    isRead: index > 1,
  }));

/** By user id. */
export const notificationsStore = defineStore(
  (): Record<string, NotificationRecord[]> => ({
    [owner.id]: rowsOf([
      [70, 'Request accepted', 'Selin Karaca has accepted your request and will call you soon.', ofAgent],
      [10, 'New on the blog', '🔔 New on the blog: how to read a price trend.'],
      [90, 'Request closed', 'Your request has been closed. How was your agent?', ofAgent],
      newMatches(owner.id, 'New listings match your alarm.'),
      [130, 'New valuation', 'Moda Flat has been valued again.', JSON.stringify({ PropertyId: FIRST_PROPERTY_ID })],
    ]),
    [agent.id]: rowsOf([
      [80, 'New request', 'An owner in Kadıköy wants to sell a flat. Answer within 24 hours.', '1'],
      [40, 'New comment', 'A client has commented on your profile.', '1'],
      [110, 'Open request', 'A request has been open for 30 days. Is it still active?', '2'],
      [50, 'Your contacts are listing', 'Three of your contacts have published listings.', ofContacts],
      newMatches(agent.id, 'New listings match your alarm.'),
    ]),
    [turkish.id]: rowsOf([
      [70, 'Talep kabul edildi', 'Selin Karaca talebinizi kabul etti ve sizi yakında arayacak.', ofAgent],
      [10, 'Blogda yeni', '🔔 Blogda yeni: fiyat trendi nasıl okunur?'],
      [90, 'Talep kapatıldı', 'Talebiniz kapatıldı. Danışmanınızı değerlendirir misiniz?', ofAgent],
      newMatches(turkish.id, 'Alarmınıza uyan yeni ilanlar var.'),
    ]),
  }),
);

/**
 * Ids start at 1 for each user, so an id means something only within these rows. An account
 * without samples gets an empty list.
 */
const ownRows = ({ user, state }: Call) => state(notificationsStore)[user().id] ?? [];

export const notificationRoutes = [
  get('apiV3Url', '/usernotification/getnotifications', (call) => {
    const [page, size] = [call.query.number('page'), call.query.number('itemsPerPage')];
    // The parameter may be repeated: "keys=10&keys=20" gives [10, 20]. It is undefined when
    // absent, and then every row matches.
    const keys = call.context.req.queries('keys')?.map(Number);
    const matching = ownRows(call).filter(({ key }) => keys?.some((wanted) => wanted === key) ?? true);
    // Pages count from 1, so page 2 of size 10 is the slice from 10 to 20. The total follows the
    // key filter, but the unread count covers all the user's rows.
    return {
      mobileDeviceNotificationDtos: matching.slice((page - 1) * size, page * size),
      totalNotificationCount: matching.length,
      unReadNotificationCount: ownRows(call).filter(({ isRead }) => !isRead).length,
    };
  }),

  post('apiV3Url', '/usernotification/notificationreadstatus', (call) => {
    const id = call.body.number('notificationId');
    const row = ownRows(call).find((candidate) => candidate.id === id) ?? refuse(404, 'There is no such notification.');
    row.isRead = call.body.flag('isRead');
  }),

  get('apiV3Url', '/usernotification/notificationreadstatusforall', (call) => {
    // This changes state although it is a GET request.
    for (const row of ownRows(call)) row.isRead = true;
  }),

  put('apiV3Url', '/users/updateuserpermission', ({ user, body }) => {
    const { information } = user();
    const type = body.number('type');
    // The code is removed first and added back only when switched on, so it cannot appear twice.
    // With [1, 2], switching 2 on gives [1, 2] and switching it off gives [1].
    const others = (information.permissions ?? []).filter((code) => code !== type);
    information.permissions = body.flag('value') ? [...others, type] : others;
  }),
];
