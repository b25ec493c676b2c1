import type { LanguageFile } from '@/locales';
import { Countries } from '../reference';
import { optionList, type SelectOption } from './selectOption';

export const ALL_ROOMS = 5;

const roomLayoutList = optionList([
  ['value_filter_rooms_1', 1],
  ['value_filter_rooms_2', 2],
  ['value_filter_rooms_3', 3],
  ['value_filter_rooms_4', 4],
  ['value_filter_not', ALL_ROOMS],
]);

const roomCountList = optionList([
  ['one_room', 1],
  ['two_room', 2],
  ['three_room', 3],
  ['four_room', 4],
  ['value_filter_not', ALL_ROOMS],
]);

/**
 * The home sizes by which trends, alerts and valuations can be filtered. Spain and Portugal do not write sizes as
 * "2+1". There, and if the country is unknown, the options are numbers of rooms.
 */
export function roomClassList(t: LanguageFile, countryId: number | undefined): SelectOption<number>[] {
  const countsRooms = countryId === undefined || countryId === Countries.Spain || countryId === Countries.Portugal;
  return countsRooms ? roomCountList(t) : roomLayoutList(t);
}
