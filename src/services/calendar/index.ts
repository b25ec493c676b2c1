export { type CalendarAPI, createCalendarAPI } from './calendarAPI';
export { CALENDAR_CATEGORIES, CALENDAR_TYPES, calendarCategoryOptions, DEFAULT_CATEGORY } from './categories';
export {
  completeEventForm,
  toContactId,
  toDayText,
  toEventForm,
  toEventRecord,
  toOpenedRecord,
} from './eventForms';
export { itemOfCopy } from './eventItems';
export type { EventContact } from './eventReader';
export { eventInstants, toFormTime } from './eventTimes';
export {
  type DetectedContactLink,
  extractEmails,
  extractPhoneNumbers,
  formatPhoneForDisplay,
  normalizePhoneForTel,
} from './notes/contactLinks';
export { extractContactInfoFromNotes } from './notes/eventMetadata';
export { extractUserNotes } from './notes/metadataBlock';
export { type CalendarPermissionStatus, checkCalendarPermission, requestCalendarPermission } from './permission';
export { handleEventShare } from './sharing/invitation';
export { scheduleUpcomingReminders } from './store/eventReminders';
export { findCopy } from './store/eventStore';
export type { EventRecord } from './store/records';
export { getCalendarsFromStorage } from './storedCalendars';
