import { type SwipeAction, useConfirm } from '@/components';
import { useContactsContext, useLanguageContext, useThemeContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { navigateOverWizard } from '@/core/navigation';
import type { AlertListItem } from '@/core/records/alert';
import { type Step, useWrite } from '@/core/requests';
import { deleteAlert, switchAlert } from '../api';

export interface AlertCardEvents {
  onDeleted: (id: number) => void;
  /** Called with the alert in its new state. The list has to keep it, because a recycled card remembers nothing. */
  onSwitched: (item: AlertListItem) => void;
  /** Reads the alert again, brings the list up to date with it and returns it; `undefined` if the alert is gone. */
  readAlert: (id: number, signal?: AbortSignal) => Promise<AlertListItem | undefined>;
}

/** The actions that appear when the user swipes an alert's card. */
export function useAlertActions(item: AlertListItem, { onDeleted, onSwitched, readAlert }: AlertCardEvents) {
  const { Id, IsActive, IsRealtorRegion } = item;
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { refreshServerContacts } = useContactsContext();
  const confirm = useConfirm();
  // The writes are told apart by the alert's id, since the card may show another alert by the time the answer comes.
  const write = useWrite<number>('runsAlongside');
  const isBusy = write.isRunning(Id);

  /**
   * Switches the alert on or off. The service can only reverse the present state, so nothing is sent if another device
   * has already switched the alert.
   */
  async function flip(signal: AbortSignal, step: Step): Promise<boolean> {
    const present = await readAlert(Id, signal);
    if (!present || Boolean(present.IsActive) !== Boolean(IsActive)) return true;
    const isSwitched = await step(() => switchAlert(Id, language));
    if (isSwitched) onSwitched({ ...item, IsActive: !IsActive });
    return isSwitched;
  }

  const refuse = () => showMessage({ message: t.locale.please_wait_before_change, type: 'default' });

  const toggleAlert = () =>
    write.run(flip, {
      name: Id,
      logLine: 'Failed to update alarm:',
      onDone: (isSwitched) => isSwitched || refuse(),
      onError: refuse,
    });

  async function remove() {
    const outcome = await write.run(() => deleteAlert(Id), { name: Id, logLine: 'Failed to delete alert:' });
    // If the service does not confirm the deletion, the alert may be gone all the same. The list shows whether it is,
    // because it is loaded again after every attempt to delete.
    if (outcome?.isDone && outcome.answer) onDeleted(Id);
    // Loads the contacts again, because each one holds the number of its alerts.
    if (outcome?.isDone) void refreshServerContacts();
  }

  const { alarm_disable_action: disable, alarm_enable_action: enable } = t.locale;
  const askFirst = () => confirm(t.locale.p_contiuneDelete_1, t.locale.alarm_disable, disable);
  const switchAction: SwipeAction = {
    ...(IsActive
      ? { label: disable, icon: 'close', color: colors.red, confirm: askFirst }
      : { label: enable, icon: 'check', color: colors.green }),
    isBusy,
    onPress: toggleAlert,
  };
  const editAction: SwipeAction = {
    label: t.locale.edit,
    icon: 'pencil',
    color: colors.tavorinBlue,
    isDisabled: isBusy,
    onPress: () => navigateOverWizard('AlertEdit', { id: Id }),
  };
  const deleteAction: SwipeAction = {
    label: t.locale.delete,
    icon: 'trash',
    color: colors.red,
    isBusy,
    onPress: remove,
  };

  return {
    isBusy,
    leftActions: IsRealtorRegion ? [] : [deleteAction],
    rightActions: IsRealtorRegion ? [switchAction] : [switchAction, editAction],
  };
}
