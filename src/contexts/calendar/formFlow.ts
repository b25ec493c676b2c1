import { showMessage } from '@/core/messages';
import { navigateToTab, watchFront } from '@/core/navigation';
import type { EventForm } from '@/core/records/calendarEvent';
import { haptics } from '@/platform/haptics';
import { completeEventForm, DEFAULT_CATEGORY, toDayText, toEventRecord, toOpenedRecord } from '@/services/calendar';
import type { Environment } from './calendarState';

export interface EventFormOptions {
  /** The event that the form edits. Without it the form makes a new one. */
  eventId?: string;
  requireContactAssociation?: boolean;
  /** Not called if the user has closed the form, or left the screen, while it was being saved. */
  onSuccess?: (saved: { eventId: string; eventForm: EventForm }) => void;
}

type SaveHandler = (form: EventForm) => Promise<void>;

/** Opens the app's only event form, and saves the event that the user has entered. */
export function createFormFlow({ get, set, surroundings, calendarAPI, announceChange }: Environment) {
  let takeForm: SaveHandler | undefined;

  /**
   * Only shows the form: `onSave` has to save the event and close the form. Fields that `form` lacks get default
   * values, for the day that the calendar shows.
   */
  function openCreateEvent(form?: Partial<EventForm> | null, onSave?: SaveHandler, eventId?: string) {
    takeForm = onSave;
    const initialEventForm = completeEventForm({ ...form, id: eventId }, get().currentDate);
    set({ initialEventForm, isEditing: eventId !== undefined, isEventFormVisible: true, showing: get().showing + 1 });
  }

  /** Opens the form. Without the calendar permission, opens the agenda instead, which asks for it. */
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
    const { initialEventForm: opened, showing } = get();
    if (requireContactAssociation && !form.contactId) {
      showMessage({ message: locale.contact_association_required, type: 'info' });
      return;
    }

    const isInFront = watchFront();
    const record = toEventRecord(form);
    const answer = await (eventId
      ? calendarAPI.updateEvent(eventId, record, opened ? toOpenedRecord(opened) : undefined)
      : calendarAPI.createEvent(record));
    void announceChange();

    if (!answer.success) {
      haptics.trigger('notificationError');
      showMessage({ message: eventId ? locale.event_update_failed : locale.event_creation_failed, type: 'danger' });
      return;
    }
    haptics.trigger('notificationSuccess');
    const { start, isMerged } = answer.data;
    if (isMerged) showMessage({ message: locale.event_merged, type: 'warning' });
    else if (eventId) showMessage({ message: locale.event_updated_successfully, type: 'success' });

    if (!get().isEventFormVisible || get().showing !== showing) return;
    closeCreateEvent();
    if (!isInFront()) return;
    // Remove a filter for another category, because it would hide the saved event.
    const { currentCategory } = get();
    const isShown = currentCategory === record.calendarCategory;
    set({ currentDate: toDayText(start), currentCategory: isShown ? currentCategory : null });
    onSuccess?.({ eventId: answer.data.eventId, eventForm: form });
  }

  /** If saving fails, the form stays open with the user's entries. A second press during a save does nothing. */
  async function handleEventSave(form: EventForm) {
    const { isEventFormVisible, showing, savedShowing } = get();
    if (!isEventFormVisible || savedShowing === showing) return;
    set({ savedShowing: showing });
    await takeForm?.(form).catch((error) => console.error('❌ Error in event creation:', error));
    if (get().savedShowing === showing) set({ savedShowing: null });
  }

  return { openCreateEvent, createEventWithForm, closeCreateEvent, handleEventSave };
}
