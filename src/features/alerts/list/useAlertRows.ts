import type { AlertListItem } from '@/core/records/alert';
import { type RequestOptions, useRequest } from '@/core/requests';
import type { AlertCardEvents } from './useAlertActions';
import { useAlertsRevision } from './useAlertsRevision';

type Load = (signal?: AbortSignal) => Promise<AlertListItem[] | null>;

/**
 * A list of alerts, with the functions by which its cards change it. `isLoading` is true only while there are no rows
 * yet, and not while they are read again.
 */
export function useAlertRows(load: Load, options: RequestOptions<AlertListItem[]>) {
  const request = useRequest(load, { ...options, revision: useAlertsRevision() });

  const onSwitched = (alert: AlertListItem) =>
    request.setData((held) => held?.map((row) => (row.Id === alert.Id ? alert : row)));

  const onDeleted = (id: number) => request.setData((held) => held?.filter((row) => row.Id !== id));

  async function readAlert(id: number, signal?: AbortSignal) {
    const rows = await load(signal);
    if (!rows) throw new Error('The alerts could not be read.');
    const alert = rows.find(({ Id }) => Id === id);
    if (alert) onSwitched(alert);
    else onDeleted(id);
    return alert;
  }

  const cardEvents: AlertCardEvents = { onDeleted, onSwitched, readAlert };
  return { ...request, isLoading: request.isLoading && request.data === undefined, cardEvents };
}
