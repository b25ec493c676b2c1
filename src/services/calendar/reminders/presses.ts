import dayjs from 'dayjs';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { inAppBrowser } from '@/platform/inAppBrowser';
import type { Unsubscribe } from '@/platform/listeners';
import { localNotifications } from '@/platform/localNotifications';
import type { NotificationPress } from '@/platform/localNotifications/interface';
import { initializeChannelsAndCategory, VIEW_ACTION } from './config';
import { completeEventOf, eventIdOf, rebuildEvent } from './payload';

interface EventSource {
  getEventsForDateRange(start: string, end: string): Promise<readonly CalendarEventItem[]>;
}

interface PressHandling {
  calendarAPI: EventSource;
  onEventPress: (event: CalendarEventItem) => void | Promise<void>;
}

/**
 * How many months before and after today to search for the event of a pressed reminder. The shortest period is searched
 * first, as most such events are close by.
 */
const SEARCH_WINDOWS = [
  [1, 3],
  [6, 12],
  [24, 24],
] as const;

async function fetchEventById(calendarAPI: EventSource, id: string): Promise<CalendarEventItem | null> {
  const inMonths = (months: number) => dayjs().add(months, 'month').toISOString();
  try {
    for (const [before, after] of SEARCH_WINDOWS) {
      const events = await calendarAPI.getEventsForDateRange(inMonths(-before), inMonths(after));
      const event = events.find((each) => each.id === id);
      if (event) return event;
    }
  } catch (error) {
    console.error('❌ Error fetching event by ID:', error);
  }
  return null;
}

async function handleNotificationEvent({ data, actionId }: NotificationPress, handling: PressHandling) {
  const eventId = eventIdOf(data);
  if (!eventId || (actionId && actionId !== VIEW_ACTION)) return;
  try {
    const event = completeEventOf(data) ?? (await fetchEventById(handling.calendarAPI, eventId));
    await inAppBrowser.close();
    await handling.onEventPress(event ?? rebuildEvent(eventId, data));
  } catch (error) {
    console.error('❌ Error handling notification event:', error);
  }
}

let isInitialized = false;

/** Whether the app has begun to handle presses. */
export const isNotificationSystemInitialized = () => isInitialized;

/**
 * Passes the event of each pressed reminder to `onEventPress`. The press that launched the app comes first: it has
 * waited for this call. Reminders can be scheduled and cancelled without this call.
 */
export function initializeNotificationSystem(handling: PressHandling): Unsubscribe {
  const handle = (press: NotificationPress) => void handleNotificationEvent(press, handling);
  void initializeChannelsAndCategory();
  const stopListening = localNotifications.onPress(handle);
  try {
    const launchPress = localNotifications.takeLaunchPress();
    if (launchPress) handle(launchPress);
  } catch (error) {
    console.error('❌ Error handling initial notification:', error);
  }
  isInitialized = true;
  return stopListening;
}
