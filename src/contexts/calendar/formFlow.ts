import { showMessage } from '@/core/messages';
import { navigateToTab } from '@/core/navigation';
import type { EventForm } from '@/core/records/calendarEvent';
import { haptics } from '@/platform/haptics';
import { completeEventForm, DEFAULT_CATEGORY, toDayText, toEventRecord } from '@/services/calendar';
import { toInstant } from '@/services/calendar/timezones';
import type { Environment } from './calendarState';

export interface EventFormOptions {
  /** The event that the form edits. Without it the form makes a new one. */
  eventId?: string;
  requireContactAssociation?: boolean;
  onSuccess?: (saved: { eventId: string; eventForm: EventForm }) => void;
}

type SaveHandler = (form: EventForm) => Promise<void>;

/** Opens the app's one event form, and writes what it hands back. */
export function createFormFlow({ get, set, surroundings, calendarAPI, announceChange }: Environment) {
  let takeForm: SaveHandler | undefined;
  /** The showing whose form is being saved. */
  let saving: EventForm | null = null;

  /** Only shows the form, which `onSave` writes and closes. What `form` lacks is filled in for the current day. */
  function openCreateEvent(form?: Partial<EventForm> | null, onSave?: SaveHandler, eventId?: string) {
    takeForm = onSave;
    const initialEventForm = completeEventForm({ ...form, id: eventId }, get().currentDate);
    set({ initialEventForm, isEditing: eventId !== undefined, isEventFormVisible: true });
  }

  /** Without the permission, leads to the agenda, which asks. */
  function createEventWithForm(form?: Partial<EventForm> | null, options: EventFormOptions = {}) {
    if (!get().isAuthorized) {
      navigateToTab('Assistant', { activeTab: 'agenda' });
      return;
    }
    openCreateEvent(form ?? { calendarCategory: DEFAULT_CATEGORY }, (saved) => save(saved, options), options.eventId);
  }

  const closeCreateEvent = () => set({ isEventFormVisible: false });

  async function save(form: EventForm, { eventId, requireContactAssociation, onSuccess }: EventFormOptions) {
    const { locale } = surroundings().t;
    const showing = get().initialEventForm;
    if (requireContactAssociation && !form.contactId) {
      showMessage({ message: locale.contact_association_required, type: 'info' });
      return;
    }

    const record = toEventRecord(form);
    const answer = await (eventId
      ? calendarAPI.updateEvent(eventId, record, form.originalCalendarId)
      : calendarAPI.createEvent(record));
    if (answer.success && get().initialEventForm === showing) closeCreateEvent();
    await announceChange();

    if (!answer.success) {
      haptics.trigger('notificationError');
      showMessage({ message: eventId ? locale.event_update_failed : locale.event_creation_failed, type: 'danger' });
      return;
    }
    haptics.trigger('notificationSuccess');
    set({ currentDate: toDayText(toInstant(form.startDate, form.timezone)) });
    if (eventId) showMessage({ message: locale.event_updated_successfully, type: 'success' });
    onSuccess?.({ eventId: answer.data, eventForm: form });
  }

  /** A form that cannot be saved stays open, with what was typed. A second press meanwhile does nothing. */
  async function handleEventSave(form: EventForm) {
    const { isEventFormVisible, initialEventForm } = get();
    if (!isEventFormVisible || saving === initialEventForm) return;
    saving = initialEventForm;
    await takeForm?.(form).catch((error) => console.error('❌ Error in event creation:', error));
    if (saving === initialEventForm) saving = null;
  }

  return { openCreateEvent, createEventWithForm, closeCreateEvent, handleEventSave };
}
