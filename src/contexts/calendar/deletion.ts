/*
 * Deletes an event after the user has confirmed it in a dialog. The write is passed in as
 * `deleteEvent`, and its result decides the haptic and whether a failure message appears.
 */
import { showMessage } from '@/core/messages';
import { ask } from '@/platform/dialogs/ask';
import { haptics } from '@/platform/haptics';
import type { Environment, Surroundings } from './calendarState';

const confirmsDeletion = ({ t: { locale }, theme }: Surroundings) =>
  ask(
    locale.delete_event,
    locale.delete_event_confirmation,
    [
      { text: locale.cancel, style: 'cancel', answer: false },
      { text: locale.delete, style: 'destructive', answer: true },
    ],
    { userInterfaceStyle: theme },
  );

export function createDeletion({ surroundings }: Environment, deleteEvent: (eventId: string) => Promise<boolean>) {
  /** Asks the user first, and returns whether the event was removed. */
  return async function handleEventDeletion(eventId: string | undefined): Promise<boolean> {
    // Without an id no dialog opens. False can mean a missing id, a cancelled dialog or a failed
    // write, but only the last gives feedback.
    if (!eventId || !(await confirmsDeletion(surroundings()))) return false;

    const success = await deleteEvent(eventId);
    haptics.trigger(success ? 'notificationSuccess' : 'notificationError');
    if (!success) showMessage({ message: surroundings().t.locale.event_deletion_failed, type: 'danger' });
    return success;
  };
}
