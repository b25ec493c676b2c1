export { type CalendarAnswer, type CalendarAPI, createCalendarAPI } from './calendarAPI';
export { CALENDAR_CATEGORIES, CALENDAR_TYPES, calendarCategoryOptions, DEFAULT_CATEGORY } from './categories';
export {
  completeEventForm,
  snapToNext15Minutes,
  toContactId,
  toDayText,
  toEventForm,
  toEventRecord,
  toFormTime,
} from './eventForms';
export type { EventContact } from './eventReader';
export { eventInstants } from './eventTimes';
export {
  type DetectedContactLink,
  extractEmails,
  extractPhoneNumbers,
  formatPhoneForDisplay,
  normalizeEmailForMailto,
  normalizePhoneForTel,
} from './notes/contactLinks';
export { extractContactInfoFromNotes } from './notes/eventMetadata';
export { extractUserNotes } from './notes/metadataBlock';
export { type CalendarPermissionStatus, checkCalendarPermission, requestCalendarPermission } from './permission';
export { generateCalDAVEvent } from './sharing/iCalendar';
export { handleEventShare } from './sharing/invitation';
