import { endpoints } from '@/core/endpoints';
import { addParameters, del, type GetOptions, get, post, withQuery } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import type { AlertListItem } from '@/core/records/alert';
import type { AlertListQuery } from './list/listQuery';

/** A link or a push message gives the id as a text. */
export type AlertId = number | string;

const alertUrl = (Id: AlertId) => withQuery(endpoints.alert.add, { Id });

export function fetchAlerts(query: AlertListQuery, options?: GetOptions) {
  return get<AlertListItem[]>(addParameters(endpoints.alert.list, query), options);
}

/** Flips an alert between on and off. Answers whether the service did: it refuses for a while after a switch. */
export async function switchAlert(Id: number, language: LanguageOption): Promise<boolean> {
  const answer = await post<{ Succsessful?: boolean; success?: boolean }>(alertUrl(Id), { Id }, { language });
  return Boolean(answer?.Succsessful || answer?.success);
}

export function deleteAlert(id: number) {
  return del(alertUrl(id));
}
