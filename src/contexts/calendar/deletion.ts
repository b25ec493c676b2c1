import { showMessage } from '@/core/messages';
import { dialogs } from '@/platform/dialogs';
import { haptics } from '@/platform/haptics';
import type { Environment, Surroundings } from './calendarState';

function confirmsDeletion({ t: { locale }, theme }: Surroundings) {
  return new Promise<boolean>((resolve) => {
    dialogs.alert(
      locale.delete_event,
      locale.delete_event_confirmation,
      [
        { text: locale.cancel, style: 'cancel', onPress: () => resolve(false) },
        { text: locale.delete, style: 'destructive', onPress: () => resolve(true) },
      ],
      { userInterfaceStyle: theme },
    );
  });
}

export function createDeletion({ surroundings }: Environment, deleteEvent: (eventId: string) => Promise<boolean>) {
  /** Asks the user first, and answers whether the event was removed. */
  return async function handleEventDeletion(eventId: string | undefined): Promise<boolean> {
    if (!eventId || !(await confirmsDeletion(surroundings()))) return false;

    const success = await deleteEvent(eventId);
    haptics.trigger(success ? 'notificationSuccess' : 'notificationError');
    if (!success) showMessage({ message: surroundings().t.locale.event_deletion_failed, type: 'danger' });
    return success;
  };
}
