import type { AlertListItem } from '@/core/records/alert';
import { type RequestOptions, useRequest } from '@/core/requests';
import type { AlertCardEvents } from './useAlertActions';

type Load = (signal?: AbortSignal) => Promise<AlertListItem[] | null>;

/** A list of alerts, with what its cards need to change it. */
export function useAlertRows(load: Load, options: RequestOptions<AlertListItem[]>) {
  const request = useRequest(load, options);

  const onSwitched = (alert: AlertListItem) =>
    request.setData((held) => held?.map((row) => (row.Id === alert.Id ? alert : row)));

  /** It is gone, also when the list can't be read again. */
  function onDeleted(id: number) {
    request.setData((held) => held?.filter((row) => row.Id !== id));
    void request.reload();
  }

  async function readAlert(id: number, signal?: AbortSignal) {
    const rows = await load(signal);
    if (!rows) throw new Error('The alerts could not be read.');
    const alert = rows.find(({ Id }) => Id === id);
    if (alert) onSwitched(alert);
    else onDeleted(id);
    return alert;
  }

  const cardEvents: AlertCardEvents = { onDeleted, onSwitched, readAlert };
  return { ...request, cardEvents };
}
