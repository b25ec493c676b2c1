import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';
import { system } from '../system';
import type { LocalNotifications, NotificationData, NotificationPress } from './interface';

type Response = Notifications.NotificationResponse;

/**
 * Notifications are scheduled at least this far ahead. iOS rounds a time down to the second and refuses one that has
 * passed, and Android drops such a notification.
 */
const SHORTEST_WAIT_MS = 2000;
/**
 * From Android 14 on, a newly installed app may not set exact alarms until the user allows it. The library cannot
 * tell whether the user has.
 */
const ALARMS_OFF_FROM_API_LEVEL = 34;

const dataOf = ({ content }: Notifications.NotificationRequest): NotificationData =>
  Object.fromEntries(Object.entries(content.data ?? {}).map(([name, value]) => [name, String(value)]));

function isLocal({ notification }: Response): boolean {
  const { trigger } = notification.request;
  return !(trigger && 'type' in trigger && trigger.type === 'push');
}

const actionOf = ({ actionIdentifier }: Response) =>
  actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER ? undefined : actionIdentifier;

let lastTaken: string | undefined;

/**
 * Returns a press unless it was returned before: the press that launched the app can arrive both as the last response
 * and as an event. Presses on push messages are left to `pushPlatform`.
 */
function take(response: Response | null): NotificationPress | null {
  if (!response || !isLocal(response)) return null;
  const { request, date } = response.notification;
  const key = `${request.identifier} ${date} ${response.actionIdentifier}`;
  if (key === lastTaken) return null;

  lastTaken = key;
  Notifications.clearLastNotificationResponse();
  return { data: dataOf(request), actionId: actionOf(response) };
}

export const localNotifications: LocalNotifications = {
  start() {
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
  },
  async setChannel({ id, name, importance, sound, vibrates, usesLights, showsBadge }) {
    if (!system.isAndroid) return;
    const { HIGH, DEFAULT } = Notifications.AndroidImportance;
    await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: importance === 'high' ? HIGH : DEFAULT,
      // `sound` is left out if it has no value: with `undefined`, the channel would be silent.
      ...(sound && { sound }),
      enableVibrate: vibrates,
      enableLights: usesLights,
      showBadge: showsBadge,
    });
  },
  async setCategory(id, actions) {
    await Notifications.setNotificationCategoryAsync(
      id,
      actions.map((action) => ({
        identifier: action.id,
        buttonTitle: action.title,
        options: { opensAppToForeground: action.opensApp, isAuthenticationRequired: false },
      })),
    );
  },
  async schedule({ id, title, body, data, fireAt, channelId, categoryId, sound }) {
    await Notifications.scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body,
        data,
        sound,
        categoryIdentifier: categoryId,
        priority: Notifications.AndroidNotificationPriority.HIGH,
      },
      trigger: {
        type: Notifications.SchedulableTriggerInputTypes.DATE,
        date: Math.max(fireAt, Date.now() + SHORTEST_WAIT_MS),
        channelId,
      },
    });
  },
  // Android allows an app 500 alarms, of which the SDKs take a few.
  pendingLimit: () => (system.isIOS ? 64 : 400),
  async getPending() {
    const requests = await Notifications.getAllScheduledNotificationsAsync();
    return requests.map((request) => ({
      id: request.identifier,
      title: request.content.title ?? '',
      body: request.content.body ?? '',
      data: dataOf(request),
    }));
  },
  async cancel(id) {
    await Notifications.cancelScheduledNotificationAsync(id);
    await Notifications.dismissNotificationAsync(id);
  },
  async cancelAll() {
    await Notifications.cancelAllScheduledNotificationsAsync();
    await Notifications.dismissAllNotificationsAsync();
  },
  onPress(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      const press = take(response);
      if (press) listener(press);
    });
    return () => subscription.remove();
  },
  takeLaunchPress: () => take(Notifications.getLastNotificationResponse()),
  needsAlarmSetting: () => system.androidApiLevel >= ALARMS_OFF_FROM_API_LEVEL,
  openAlarmSetting: () => Linking.sendIntent('android.settings.REQUEST_SCHEDULE_EXACT_ALARM'),
};
