import dayjs from 'dayjs';
import { withDeadline } from '@/core/http';
import { createTaskQueue } from '@/platform/taskQueue';
import { type ReminderRequest, syncNotificationsWithEvents } from '../reminders';
import { changeStore, getStorageEvents } from './eventStore';
import type { StoredCalendarEvent } from './records';

/**
 * How many days ahead a repeated event gets reminders. The systems limit the number of pending notifications, and one
 * daily event would use them all up.
 */
const OCCURRENCE_REMINDER_DAYS = 14;

const inTurn = createTaskQueue();

function toRequest(copy: StoredCalendarEvent): ReminderRequest {
  const { eventId, title, startDate, alarms, location, timezone, contactId } = copy;
  const contactInfo = contactId ? { id: String(contactId) } : undefined;
  return { eventId, title, startDate, alarms, location, timezone, contactInfo };
}

/**
 * The copies that may still have reminders ahead, soonest first. Their dates are compared as texts, which ignores time
 * zones, so copies of the past day are included too.
 */
function upcomingCopies(): StoredCalendarEvent[] {
  const earliest = dayjs().subtract(1, 'day').toISOString();
  const horizon = dayjs().add(OCCURRENCE_REMINDER_DAYS, 'day').toISOString();
  return getStorageEvents()
    .filter(({ alarms, startDate }) => alarms.length > 0 && startDate > earliest)
    .filter(({ isOccurrence, startDate }) => !isOccurrence || startDate < horizon)
    .sort((a, b) => Number(a.startDate > b.startDate) - Number(a.startDate < b.startDate));
}

/**
 * Brings the reminders into line with the store. `changeEvents` calls this after each change; call it also when the
 * user may have enabled reminders. `earlier` are the copies before a change. Never fails.
 */
export function scheduleUpcomingReminders(earlier: readonly StoredCalendarEvent[] = []): Promise<void> {
  return inTurn(async () => {
    const kept = new Set(getStorageEvents());
    const replaced = earlier.filter((copy) => !kept.has(copy));
    await withDeadline(syncNotificationsWithEvents(upcomingCopies().map(toRequest), replaced));
  }).catch((error) => console.error('❌ Error in comprehensive notification sync:', error));
}

/** Changes the store and then the reminders, even if the change of the store fails half-way. */
export async function changeEvents<Result>(change: Parameters<typeof changeStore<Result>>[0]): Promise<Result> {
  let earlier: readonly StoredCalendarEvent[] = [];
  try {
    return await changeStore((save, copies) => {
      earlier = copies;
      return change(save, copies);
    });
  } finally {
    await scheduleUpcomingReminders(earlier);
  }
}
