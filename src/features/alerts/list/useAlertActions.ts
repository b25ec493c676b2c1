import { useState } from 'react';
import { type SwipeAction, useConfirm } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { navigate } from '@/core/navigation';
import type { AlertListItem } from '@/core/records/alert';
import { deleteAlert, switchAlert } from '../api';

export interface AlertCardEvents {
  /** The alert has been deleted. */
  onRefresh: () => unknown;
  /** Gets the row in its new state. The list must keep it: a recycled card remembers nothing. */
  onSwitched: (item: AlertListItem) => void;
}

/** What swiping an alert's card reveals. */
export function useAlertActions(item: AlertListItem, { onRefresh, onSwitched }: AlertCardEvents) {
  const { Id, IsActive, IsRealtorRegion } = item;
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const confirm = useConfirm();
  // By id, since the card may be showing another alert by the time that the answer comes.
  const [busyId, setBusyId] = useState<number>();
  const isBusy = busyId === Id;

  async function toggleAlert() {
    setBusyId(Id);
    const isSwitched = await switchAlert(Id, language).catch((error) =>
      console.error('Failed to update alarm:', error),
    );
    if (isSwitched) onSwitched({ ...item, IsActive: !IsActive });
    else showMessage({ message: t.locale.please_wait_before_change, type: 'default' });
    setBusyId(undefined);
  }

  async function remove() {
    setBusyId(Id);
    await deleteAlert(Id).then(
      () => void onRefresh(),
      (error) => console.error('Failed to delete alert:', error),
    );
    setBusyId(undefined);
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
    onPress: () => navigate('AlertEdit', { id: Id }),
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
