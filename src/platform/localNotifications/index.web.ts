import { createListeners } from '../listeners';
import { simulator } from '../simulator';
import { system } from '../system';
import type { LocalNotifications, NotificationPress } from './interface';

const presses = createListeners<NotificationPress>();
const state = () => simulator.read('localNotifications');
const pendingWithout = (id: string) => state().pending.filter((notification) => notification.id !== id);

const pendingLimit = () => (system.isIOS ? 64 : 400);

function takeLaunchPress() {
  const { launchPress } = state();
  simulator.write('localNotifications', { launchPress: null });
  return launchPress;
}

simulator.on('notificationPress', ({ id, actionId }) => {
  const notification = state().pending.find((each) => each.id === id);
  if (!notification) throw new Error(`No notification "${id}" is pending`);
  const press = { data: notification.data, actionId };
  simulator.write('localNotifications', { pending: pendingWithout(id), launchPress: press });
  presses.emit(press);
});

/** Nothing fires by itself: a notification stays pending until a test presses it. */
export const localNotifications: LocalNotifications = {
  start: () => simulator.record('localNotifications.start'),
  async setChannel(channel) {
    simulator.check('localNotifications.setChannel');
    if (!system.isAndroid) return;
    simulator.write('localNotifications', { channels: { ...state().channels, [channel.id]: channel } });
  },
  async setCategory(id, actions) {
    simulator.check('localNotifications.setCategory');
    simulator.write('localNotifications', { categories: { ...state().categories, [id]: actions } });
  },
  async schedule(notification) {
    simulator.check('localNotifications.schedule');
    const others = pendingWithout(notification.id);
    if (others.length < pendingLimit()) simulator.write('localNotifications', { pending: [...others, notification] });
    else if (system.isAndroid) throw new Error('Too many alarms');
  },
  pendingLimit,
  async getPending() {
    simulator.check('localNotifications.getPending');
    return state().pending;
  },
  async cancel(id) {
    simulator.check('localNotifications.cancel');
    simulator.write('localNotifications', { pending: pendingWithout(id) });
  },
  async cancelAll() {
    simulator.perform('localNotifications.cancelAll');
    simulator.write('localNotifications', { pending: [] });
  },
  onPress: (listener) =>
    presses.add((press) => {
      takeLaunchPress();
      listener(press);
    }),
  takeLaunchPress,
  needsAlarmSetting: () => system.isAndroid && !state().maySetAlarms,
  openAlarmSetting: async () => simulator.perform('localNotifications.openAlarmSetting'),
};
