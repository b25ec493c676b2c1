import { sampleAccounts } from '@sandbox/index';
import { notificationsStore } from '@sandbox/routes/notifications';
import { sandbox } from '@testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import { setStorageItem } from '@/core/storage';
import { simulator } from '@/platform/simulator';
import { createStore } from '../createStore';
import { createNotificationState, type NotificationContextValue } from './notificationState';

const LIST = '/usernotification/getnotifications';
const english = { code: 'en' };
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

async function setUp(serverRows: number, inboxRows: number, inboxGap = 2) {
  simulator.reset();
  await setStorageItem('token', JSON.stringify(sandbox().signIn(sampleAccounts.owner)));
  sandbox().state(notificationsStore)[sampleAccounts.owner.id] = Array.from({ length: serverRows }, (_, id) => ({
    id,
    key: 20,
    title: '',
    content: '',
    createdDate: minutesAgo(2 * id),
    isRead: false,
  }));
  simulator.write('push', {
    inbox: Array.from({ length: inboxRows }, (_, id) => ({
      smsg_id: String(id),
      is_clicked: false,
      message_json: { title: '', message: '', receiveDate: minutesAgo(inboxGap * id + 1) },
    })),
  });
  const store = createStore<NotificationContextValue>((own) => createNotificationState(own, true, () => true));
  await store.get().getNotifications('all');
  return store.get;
}

test('each source is paged to its own end, and a failed page is asked for again', async () => {
  const state = await setUp(25, 45);
  sandbox().fail(LIST, 500, { times: 1 });
  for (let turn = 0; turn < 4; turn++) await state().getMoreNotifications();

  expect(
    sandbox()
      .requestsTo(LIST)
      .map(({ query }) => query.page),
  ).toEqual(['1', '2', '2']);
  expect(state().notifications).toHaveLength(70);
  expect(state().notificationCount).toBe(70);
});

test('a later page only ever adds rows below those that are shown', async () => {
  const state = await setUp(45, 25, 600);
  while ((state().notifications?.length ?? 0) < 70) {
    const before = state().notifications ?? [];
    await state().getMoreNotifications();
    expect(state().notifications?.length).toBeGreaterThan(before.length);
    expect(state().notifications?.slice(0, before.length)).toEqual(before);
  }
});

test('a failed reload says so and keeps the rows and the count, but not for another tab', async () => {
  const state = await setUp(3, 1);
  const mend = sandbox().fail(LIST, 502);
  await state().reloadNotifications();
  expect([state().hasFailed, state().notifications?.length, state().notificationCount]).toEqual([true, 4, 4]);

  await state().getNotifications('alert');
  expect(state()).toMatchObject({ hasFailed: true, notifications: [], isLoading: false });
  mend();
  await state().reloadNotifications();
  expect([state().hasFailed, state().notifications?.length]).toEqual([false, 3]);
});

test('a row without a date goes last, and one without an id is left out', async () => {
  const state = await setUp(0, 0);
  const rows = [{ id: 1, createdDate: null }, { id: null }, null, { id: 2, createdDate: minutesAgo(1) }];
  sandbox().answer(LIST, { mobileDeviceNotificationDtos: rows });
  await state().reloadNotifications();
  expect(state().notifications?.map(({ id }) => id)).toEqual([2, 1]);
});

test('reading a row marks only that row, and lowers the count only once the write is confirmed', async () => {
  const state = await setUp(2, 2);
  const [first, inboxRow, second] = state().notifications ?? [];
  if (!first || !inboxRow || !second) throw new Error('The rows are missing.');

  await state().readNotification(inboxRow, english);
  expect(state().notifications?.map(({ isRead }) => isRead)).toEqual([false, true, false, false]);
  await state().readNotification(first, english);
  sandbox().fail('/usernotification/notificationreadstatus', 502);
  await state().readNotification(second, english);
  expect([state().notificationCount, simulator.read('badge').count]).toEqual([2, 2]);
});

test("a tab keeps the other source's count, and an overtaken load changes nothing", async () => {
  const state = await setUp(3, 2);
  sandbox().fail(LIST, { delay: 100 });
  await Promise.all([state().getNotifications('alert'), state().getNotifications('other')]);

  expect(state().notifications?.map(({ smsg_id }) => smsg_id)).toEqual(['0', '1']);
  expect(state().notificationCount).toBe(5);
});

test('reading all from a tab without the inbox still reads the inbox messages that the badge counted', async () => {
  const state = await setUp(1, 2);
  await state().getNotifications('alert');
  await state().readAllNotifications();
  await state().getNotifications('all');

  expect(state().notificationCount).toBe(0);
});

test('what is read while the list is being read again stays read', async () => {
  const state = await setUp(2, 0);
  const [row] = state().notifications ?? [];
  if (!row) throw new Error('The row is missing.');
  sandbox().answer(LIST, { mobileDeviceNotificationDtos: [row], unReadNotificationCount: 2 });

  const reload = state().reloadNotifications();
  await state().readNotification(row, english);
  await reload;
  expect([state().notifications?.[0]?.isRead, state().notificationCount]).toEqual([true, 1]);
});

test('a list that is opened before the service has heard of a reading shows it, unless it fails', async () => {
  const state = await setUp(3, 0);
  const [row] = state().notifications ?? [];
  if (!row) throw new Error('The row is missing.');
  const areRead = () => state().notifications?.map(({ isRead }) => isRead);

  sandbox().fail('/usernotification/notificationreadstatus', { delay: 300 }, { times: 1 });
  const readingOne = state().readNotification(row, english);
  await state().reloadNotifications();
  expect(areRead()).toEqual([true, false, false]);
  await readingOne;
  expect(state().notificationCount).toBe(2);

  const answer = sandbox().fail('/usernotification/notificationreadstatusforall', 'stall');
  sandbox().fail('/usernotification/notificationreadstatusforall', 502);
  const readingAll = state().readAllNotifications();
  await state().getNotifications('all');
  expect([areRead(), state().notificationCount]).toEqual([[true, true, true], 0]);
  answer();
  await readingAll;
  await waitFor(() => expect([areRead(), state().notificationCount]).toEqual([[true, false, false], 2]));
});

test('a reading that fails while the next page is loading leaves no row wrongly read', async () => {
  const state = await setUp(25, 0);
  const answer = sandbox().fail('/usernotification/notificationreadstatusforall', 'stall');
  sandbox().fail('/usernotification/notificationreadstatusforall', 502);
  const readingAll = state().readAllNotifications();
  await state().getNotifications('all');

  sandbox().fail(LIST, { delay: 500 }, { times: 1 });
  const nextPage = state().getMoreNotifications();
  answer();
  await Promise.all([readingAll, nextPage]);
  await waitFor(() => expect(state().isLoading).toBe(false));
  expect(state().notifications?.filter(({ isRead }) => isRead)).toEqual([]);
});

const arrive = (id: number) =>
  sandbox()
    .state(notificationsStore)
    [sampleAccounts.owner.id]?.unshift({
      ...{ id, key: 20, title: '', content: '', createdDate: new Date().toISOString(), isRead: false },
    });

test('a comeback brings new rows and the count without a loader, and a failed one changes nothing', async () => {
  const state = await setUp(2, 1);
  arrive(7);
  const mend = sandbox().fail(LIST, 502);
  const before = state();
  expect(await state().followComeback()).toBe(false);
  expect(state()).toBe(before);

  mend();
  const reading = state().followComeback();
  expect(state()).toBe(before);
  expect(await reading).toBe(true);
  expect([state().notifications?.length, state().notifications?.[0]?.id, state().notificationCount]).toEqual([4, 7, 4]);

  await state().getNotifications('other');
  arrive(8);
  await state().followComeback();
  expect([state().notifications?.length, state().notificationCount]).toEqual([1, 5]);
});

test('a comeback leaves the rows to a user who reads further down, until they open the list again', async () => {
  const state = await setUp(2, 0);
  const stop = state().keepRowsWhile(() => true);
  const { notifications } = state();
  arrive(7);
  await state().followComeback();
  expect([state().notifications, state().notificationCount]).toEqual([notifications, 3]);

  stop();
  await state().getNotifications('all');
  expect(state().notifications).toHaveLength(3);
});

test('what is read during a comeback stays read', async () => {
  const state = await setUp(2, 0);
  const [row] = state().notifications ?? [];
  if (!row) throw new Error('The row is missing.');
  const answer = sandbox().fail('/usernotification/notificationreadstatus', 'stall');
  const marking = state().readNotification(row, english);
  await state().followComeback();
  expect(state().notifications?.map(({ isRead }) => isRead)).toEqual([true, false]);
  answer();
  await marking;
  expect(state().notificationCount).toBe(1);
});

test.each([
  ['ios', 0],
  ['android', 5],
] as const)(
  'on %s a list without unread notifications leaves a badge of 5 at %d, until all is read',
  async (os, count) => {
    const state = await setUp(0, 0);
    simulator.write('device', { os });
    simulator.write('badge', { count: 5 });
    await state().reloadNotifications();
    expect(await state().followComeback()).toBe(true);
    await new Promise((resolve) => setTimeout(resolve, 150));
    expect(simulator.read('badge').count).toBe(count);

    await state().readAllNotifications();
    await waitFor(() => expect(simulator.read('badge').count).toBe(0));
  },
);
